/** Writes these members out where they came as numbers: phone apps differ in what they make of a text of digits. */
export function withTexts<Entry extends object>(entry: Entry, ...names: (keyof Entry)[]): Entry {
  const told = names.filter(name => name in entry).map(name => [name, String(entry[name])]);
  return { ...entry, ...Object.fromEntries(told) };
}
