/** The day as "2024/3/1". A date without a time is the same day in every time zone. Other texts stay as they are. */
export function warrantyDay(text: string): string {
  const plain = /^(\d{4})-(\d{2})-(\d{2})$/.exec(text);
  if (plain) return plain.slice(1).map(Number).join('/');
  const date = new Date(text);
  if (Number.isNaN(date.getTime())) return text;
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()].join('/');
}
