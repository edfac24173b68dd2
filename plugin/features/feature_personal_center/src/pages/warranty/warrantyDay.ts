/** The day as year, month and day. A plain date is that date wherever it is read; what is none stays as it is. */
export function warrantyDay(text: string): string {
  const plain = /^(\d{4})-(\d{2})-(\d{2})$/.exec(text);
  if (plain) return plain.slice(1).map(Number).join('/');
  const date = new Date(text);
  if (Number.isNaN(date.getTime())) return text;
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()].join('/');
}
