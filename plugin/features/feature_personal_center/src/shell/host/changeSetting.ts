import { attempt } from '@norvane/sdk/src/log/attempt';

interface Setting<Value> {
  write(value: Value): Promise<unknown> | undefined;
  read(): Promise<Value> | undefined;
}

/** Writes a setting of the phone app. After a failure, reads it back: the write may have worked without an answer. */
export async function changeSetting<Value>(setting: Setting<Value>, value: Value): Promise<void> {
  try {
    await setting.write(value);
  } catch (error) {
    const held = await attempt('changeSetting', Promise.resolve(setting.read()));
    if (held !== value) throw error;
  }
}
