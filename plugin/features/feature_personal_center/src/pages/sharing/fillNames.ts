/** Puts each name in the place of one "%@", as it is: a name can hold any character. */
export function fillNames(text: string, ...names: string[]): string {
  const left = names.values();
  return text.replace(/%@/g, placeholder => left.next().value ?? placeholder);
}
