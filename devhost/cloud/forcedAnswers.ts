import { once } from 'node:events';
import { setTimeout as wait } from 'node:timers/promises';
import { account, apis } from './apis';
import { type CloudRequest, text } from './CloudRequest';
import { Refusal } from './Refusal';
import type { ForcedAnswer } from './World';

export function forceAnswer({ world, fields }: CloudRequest): void {
  const { path, ...answer }: Partial<ForcedAnswer> = fields;
  if (!path) throw new Refusal(1001, 'Name the path whose answer you choose');
  world.forced.push({ ...answer, path: path.replace(/^\/?/, '/') });
}

/** The answer that was chosen for this request, if there is one. Each call uses it up once. */
export function takeForcedAnswer({ world, api, path }: CloudRequest): ForcedAnswer | undefined {
  const { forced } = world;
  const isFor = (candidate: ForcedAnswer) =>
    candidate.path === path &&
    (!candidate.api || candidate.api === api || (candidate.api === 'account' && apis[api] === account));
  const at = forced.findIndex(isFor);
  const taken = forced[at];
  if (!taken) return undefined;
  taken.times = (taken.times ?? 1) - 1;
  if (taken.times <= 0) forced.splice(at, 1);
  return taken;
}

/** Waits for this time, or until the answer is released. */
export async function holdAnswer({ world, path }: CloudRequest, ms: number): Promise<void> {
  // Without a reference, this timer doesn't keep the process alive when the tests are over.
  await Promise.race([wait(ms, undefined, { ref: false }), once(world.releases, path)]);
}

/** Sends the delayed answers for a path at once, also if they are still to be asked for. */
export function releaseAnswers({ world, fields }: CloudRequest): void {
  const path = text(fields.path);
  for (const chosen of world.forced) if (chosen.path === path) delete chosen.delay;
  world.releases.emit(path);
}
