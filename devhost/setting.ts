import { memory } from './memory';
import { hasBegun } from './parameters';

export interface Setting<Value> {
  get(): Value;
  set(value: Value): void;
}

interface Options<Value> {
  usual: Value;
  /** The value from the page's address. */
  given?: Value;
  /**
   * Called after each change, so that the plug-in gets to know it. The change can come from another page of the phone.
   */
  tell(): void;
}

/** A setting of the phone. All plug-ins share it, and the open ones are told of changes. */
export function setting<Value>(name: string, { usual, given, tell }: Options<Value>): Setting<Value> {
  if (given !== undefined && !(hasBegun && memory.get(name))) memory.set(name, given);
  memory.onChange(name, tell);
  return {
    get: () => memory.get<Value>(name) ?? usual,
    set(value) {
      memory.set(name, value);
      tell();
    },
  };
}
