import type { Limit } from '../limits/limits';

/** Makes everything on that phone time out at once that would wait for `within`. Other timers keep their time. */
export function hurry(phone: Window, { within }: Limit): void {
  const wait = phone.setTimeout.bind(phone);
  const shortened = (work: () => void, ms?: number) => wait(work, ms === within ? 20 : ms);
  phone.setTimeout = shortened as typeof phone.setTimeout;
}
