/**
 * An answer that some phone apps give at once, and others with a promise. Only `await` reads both: so the compiler refuses
 * it as a condition, and a call of `then`.
 */
export interface HostAnswer<Answer> {
  then(onAnswer: (answer: Answer) => unknown, onlyForAwait: never): unknown;
}
