/**
 * The records of a list that came from outside. Entries that aren't records are left out; an answer that isn't a list
 * fails.
 */
export function recordsIn<Entry extends object>(answer: unknown): Entry[] {
  if (!Array.isArray(answer)) throw new Error('The answer is no list');
  return answer.filter(entry => typeof entry === 'object' && entry !== null && !Array.isArray(entry));
}
