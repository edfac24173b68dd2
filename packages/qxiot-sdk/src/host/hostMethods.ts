import { tellHost } from '@norvane/sdk/src/host/tellHost';
import type { HostAnswer } from './HostAnswer';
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
  type AnswerIfAny<Name extends MethodName<Spec>> = HostAnswer<Awaited<Answer<Name>> | undefined>;

  const call = <Name extends MethodName<Spec>>(name: Name, count: number, args: unknown[]) => {
    const given = Array.from({ length: count }, (_, at) => args[at]);
    return Reflect.apply(required(module?.[name]) as () => Answer<Name>, module, given) as Answer<Name>;
  };

  return {
    /** For calls without an answer. If the host lacks the method, nothing happens. */
    tell:
      <Name extends MethodName<Spec>>(name: Name, count: Count<Name>) =>
      (...args: Args<Name>): void => {
        if (module?.[name]) tellHost(() => call(name, count, args));
      },
    /** Returns the host's answer, or undefined if the host lacks the method. */
    get:
      <Name extends MethodName<Spec>>(name: Name, count: Count<Name>) =>
      (...args: Args<Name>) =>
        (module?.[name] ? call(name, count, args) : undefined) as AnswerIfAny<Name>,
    /** For callers that wait for the answer. If the host lacks the method, the promise fails at once. */
    ask:
      <Name extends MethodName<Spec>>(name: Name, count: Count<Name>) =>
      async (...args: Args<Name>): Promise<Awaited<Answer<Name>>> =>
        await call(name, count, args),
  };
}
