import { bindings } from './container';
import { messageCenterBindings } from './messageCenterDi';

const all = { ...bindings, ...messageCenterBindings };

/** The keys of all containers. A key is its own name, so the same name means the same thing in each. */
export const TYPES = Object.fromEntries(Object.keys(all).map(name => [name, name])) as {
  readonly [Key in keyof typeof all]: Key;
};
