import { getObjectFromJson } from '../text/getObjectFromJson';

type Method = (...args: never[]) => unknown;

/**
 * The same module, but the named methods always answer records. Only methods whose answer is a record belong here:
 * a user id "123" must stay a text.
 */
export function recordAnswers<Module extends object | undefined>(
  module: Module,
  methods: (keyof NonNullable<Module> & string)[],
): Module {
  if (!module) return module;
  const answersRecord = new Set<PropertyKey>(methods);
  return new Proxy(module, {
    get(target, name) {
      const member: unknown = Reflect.get(target, name);
      if (!answersRecord.has(name) || typeof member !== 'function') return member;
      return async (...args: never[]) => getObjectFromJson(await (member as Method).apply(target, args));
    },
  });
}
