import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { required } from './required';

type AnyMethod = (...args: never[]) => unknown;
type MethodOf<Spec, Name extends keyof Spec> = Extract<Spec[Name], AnyMethod>;
type MethodName<Spec> = {
  [Name in keyof Spec]-?: NonNullable<Spec[Name]> extends AnyMethod ? Name : never;
}[keyof Spec];

/**
 * A host module's methods as functions of their own. Phones refuse a wrong number of arguments, and device plug-ins pass
 * such functions on to buttons, which call them with an event: so each is given the count that its method takes.
 */
export function hostMethods<Spec extends object>(module: Spec | undefined) {
  type Count<Name extends MethodName<Spec>> = Parameters<MethodOf<Spec, Name>>['length'];
  type Args<Name extends MethodName<Spec>> = Parameters<MethodOf<Spec, Name>>;
  type Answer<Name extends MethodName<Spec>> = ReturnType<MethodOf<Spec, Name>>;

  const call = <Name extends MethodName<Spec>>(name: Name, count: number, args: unknown[]) => {
    const given = Array.from({ length: count }, (_, at) => args[at]);
    return Reflect.apply(required(module?.[name]) as () => Answer<Name>, module, given) as Answer<Name>;
  };

  return {
    /** Nobody waits for an answer. A host without the method does nothing. */
    tell:
      <Name extends MethodName<Spec>>(name: Name, count: Count<Name>) =>
      (...args: Args<Name>): void => {
        if (module?.[name]) tellHost(() => call(name, count, args));
      },
    /** Gives what the host returns, and nothing where it lacks the method. */
    get:
      <Name extends MethodName<Spec>>(name: Name, count: Count<Name>) =>
      (...args: Args<Name>): Answer<Name> | undefined =>
        module?.[name] ? call(name, count, args) : undefined,
    /** Callers wait: where the host lacks the method, they learn it at once. */
    ask:
      <Name extends MethodName<Spec>>(name: Name, count: Count<Name>) =>
      async (...args: Args<Name>): Promise<Awaited<Answer<Name>>> =>
        await call(name, count, args),
  };
}
