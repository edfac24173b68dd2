import { online, quick } from '@norvane/sdk/src/limits/limits';
import { withinLimit } from '@norvane/sdk/src/limits/withinLimit';
import { attempt } from '@norvane/sdk/src/log/attempt';

interface Setting<Value> {
  /** Has to wait `patiently`: the limits are set below. */
  write(value: Value): Promise<unknown> | undefined;
  read(): Promise<Value> | undefined;
}

/**
 * Writes a setting of the phone app. After a failure or a long silence, reads it back: the write may have worked without
 * an answer. An app that is only slow gets more time, since it would still apply what was reported as refused.
 */
export async function changeSetting<Value>(setting: Setting<Value>, value: Value): Promise<void> {
  const change = Promise.resolve(setting.write(value));
  let failure: unknown;
  for (const limit of [quick, online]) {
    try {
      await withinLimit(change, limit);
      return;
    } catch (error) {
      failure = error;
    }
    const held = await attempt('changeSetting', Promise.resolve(setting.read()));
    if (held === value) return;
  }
  throw failure;
}
