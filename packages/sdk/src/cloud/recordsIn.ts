/** The records of a list that came from outside. Whatever is none costs only itself; an answer without a list fails. */
export function recordsIn<Entry extends object>(answer: unknown): Entry[] {
  if (!Array.isArray(answer)) throw new Error('The answer is no list');
  return answer.filter(entry => typeof entry === 'object' && entry !== null && !Array.isArray(entry));
}
