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
  const isHeld = async () => (await attempt('changeSetting', Promise.resolve(setting.read()))) === value;
  // A refusal is an answer too. It is dealt with below, so that the setting is read back only once.
  const answered = change.catch(() => undefined);
  try {
    await withinLimit(answered, quick);
  } catch {
    if (await isHeld()) return;
  }
  try {
    await withinLimit(change, online);
  } catch (error) {
    if (!(await isHeld())) throw error;
  }
}
