import { bindings } from './container';
import { messageCenterBindings } from './messageCenterDi';

const all = { ...bindings, ...messageCenterBindings };

/** The keys of all containers. Each key is its own name, so a name means the same in each container. */
export const TYPES = Object.fromEntries(Object.keys(all).map(name => [name, name])) as {
  readonly [Key in keyof typeof all]: Key;
};
