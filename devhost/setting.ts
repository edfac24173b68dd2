import { memory } from './memory';
import { hasBegun } from './parameters';

export interface Setting<Value> {
  get(): Value;
  set(value: Value): void;
}

interface Options<Value> {
  usual: Value;
  /** What the address says. */
  given?: Value;
  /** Tells the plug-in of a change, also of one that was made elsewhere on the phone. */
  tell(): void;
}

/** What a person sets on the phone. It holds for all plug-ins, and the open ones hear of a change. */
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
