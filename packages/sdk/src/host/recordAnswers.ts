type Method = (...args: never[]) => unknown;

/** Hosts answer a record either as an object or as its JSON text; null stands for "nothing kept". */
export function parseRecord(answer: unknown): unknown {
  return typeof answer === 'string' ? JSON.parse(answer) : answer;
}

/**
 * The same module, but the named methods always answer records. Only methods whose answer is a record belong here:
 * a user id "123" must stay a text.
 */
export function recordAnswers<Spec extends object>(
  module: Spec | undefined,
  methods: (keyof Spec & string)[],
): Spec | undefined {
  if (!module) return undefined;
  const answersRecord = new Set<PropertyKey>(methods);
  return new Proxy(module, {
    get(target, name) {
      const member: unknown = Reflect.get(target, name);
      if (!answersRecord.has(name) || typeof member !== 'function') return member;
      return async (...args: never[]) => parseRecord(await (member as Method).apply(target, args));
    },
  });
}
