/** Puts each value in the place of one "%@" or "%i", as it is: a name can hold any character. */
export function fillIn(text: string, ...values: (string | number)[]): string {
  const left = values.values();
  return text.replace(/%[@i]/g, placeholder => String(left.next().value ?? placeholder));
}
