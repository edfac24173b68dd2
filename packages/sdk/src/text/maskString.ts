/** Replaces `count` characters at the start or at the end. */
export function maskString(text: string, position: 'start' | 'end', count: number, maskChar = '*'): string {
  if (!text || count <= 0) return text;
  const covered = Math.min(count, text.length);
  const mask = maskChar.repeat(covered);
  return position === 'start' ? mask + text.slice(covered) : text.slice(0, text.length - covered) + mask;
}
