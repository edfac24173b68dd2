import type { Limit } from '../limits/limits';

/** On that phone, whoever waits up to the limit gives up at once. All others keep their time. */
export function hurry(phone: Window, { within }: Limit): void {
  const wait = phone.setTimeout.bind(phone);
  const shortened = (work: () => void, ms?: number) => wait(work, ms === within ? 20 : ms);
  phone.setTimeout = shortened as typeof phone.setTimeout;
}
