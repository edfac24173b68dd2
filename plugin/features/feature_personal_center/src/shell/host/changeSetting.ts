import { attempt } from '@norvane/sdk/src/log/attempt';

interface Setting<Value> {
  write(value: Value): Promise<unknown> | undefined;
  read(): Promise<Value> | undefined;
}

/** Has the phone app take a setting. Where only its answer was lost, the setting is taken all the same. */
export async function changeSetting<Value>(setting: Setting<Value>, value: Value): Promise<void> {
  try {
    await setting.write(value);
  } catch (error) {
    const held = await attempt('changeSetting', Promise.resolve(setting.read()));
    if (held !== value) throw error;
  }
}
