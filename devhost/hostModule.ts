import type { System } from './parameters';

/** The way in which a method returns its answer. Most return a promise. */
type Manner = 'promise' | 'unread' | 'sync' | 'errorFirstCallback' | 'valueCallback' | 'outcomeCallback';

interface CallbackForm {
  answer(value: unknown): unknown[];
  refusal(error: unknown): unknown[];
}

const callbackForms: Partial<Record<Manner, CallbackForm>> = {
  errorFirstCallback: { answer: value => [null, value], refusal: error => [error] },
  valueCallback: { answer: value => [value], refusal: error => [error] },
  outcomeCallback: { answer: value => [true, value], refusal: error => [false, error] },
};

type AnyMethod = (...args: never[]) => unknown;

const manners = new WeakMap<AnyMethod, Manner>();

/**
 * Makes methods that return their answer in this way. `count` is the number of arguments, which real phones check and
 * JavaScript doesn't.
 */
const answering =
  (manner: Manner) =>
  <Count extends number, Args extends unknown[], Answer>(
    count: Count,
    answer: (...args: Args) => Answer,
  ): Counted<Count, Args, Answer> => {
    const method = (...args: Args) => answer(...args);
    manners.set(method, manner);
    return Object.defineProperty(method, 'length', { value: count }) as Counted<Count, Args, Answer>;
  };

type Counted<Count, Args extends unknown[], Answer> = ((...args: Args) => Answer) & { length: Count };

export const takes = answering('promise');
/**
 * For methods that only device plug-ins call. These get the host's answer without any conversion, so a record is always
 * returned as an object.
 */
export const unread = answering('unread');
/** The method returns its answer directly. */
export const sync = answering('sync');
/** The last argument is a function that takes an error and the answer. */
export const errorFirstCallback = answering('errorFirstCallback');
/** The last argument is a function that takes the answer. */
export const valueCallback = answering('valueCallback');
/** The last argument is a function that gets two values: whether the call succeeded, and the answer or the error. */
export const outcomeCallback = answering('outcomeCallback');

/**
 * The type for implementing a host module here, or `Partial` of it where this phone lacks some of the methods. Methods
 * may return their answer directly. One with arguments has to state their number, which the compiler checks.
 */
export type Implementation<Spec> = {
  [Member in keyof Spec]-?: NonNullable<Spec[Member]> extends (...args: infer Args) => infer Answer
    ? Method<Args, Answer | Awaited<Answer> | Promise<Awaited<Answer>>>
    : Spec[Member];
};

type Method<Args extends unknown[], Answer> = Args extends []
  ? () => Answer
  : Counted<Args['length'], Args, Answer>;

/** An error of the host. It is thrown in the form that the chosen system uses. */
export class HostRefusal {
  constructor(
    readonly code: string | number,
    readonly message: string,
  ) {}
}

export interface HostCall {
  module: string;
  method: string;
  args: unknown[];
  /** True when the call was rejected. */
  isRefused?: true;
}

export type Reply = unknown | ((...args: unknown[]) => unknown);

interface ModuleSurroundings {
  system: System;
  lacks(module: string, method: string): boolean;
  record(call: HostCall): void;
  /** Follows an answer that is still to come. What this returns goes to the caller, who alone handles a refusal. */
  follow(outcome: Promise<unknown>): Promise<unknown>;
  /** How long answers take, in milliseconds. */
  delay(): number;
  /** The answer that a test or a person has chosen, if there is one. */
  chosenReply(module: string, method: string): { reply: Reply } | undefined;
}

/**
 * Turns an implementation into a module as plug-ins see it. Calls are recorded, answers can be replaced, and records
 * are returned as an object and as JSON text in turn, since real hosts do either.
 */
export function hostModule(name: string, implementation: object, surroundings: ModuleSurroundings): object {
  const asText = new Map<PropertyKey, boolean>();
  const inTurn = (method: PropertyKey, answer: unknown) => {
    if (typeof answer !== 'object' || answer === null) return answer;
    const text = asText.get(method) ?? false;
    asText.set(method, !text);
    return text ? JSON.stringify(answer) : structuredClone(answer);
  };

  return new Proxy(implementation, {
    get(target, member) {
      if (typeof member === 'symbol' || member === 'then') return undefined;
      if (surroundings.lacks(name, member)) return undefined;
      const own: unknown = Reflect.get(target, member);
      const chosen = () => surroundings.chosenReply(name, member);
      if (own !== undefined && typeof own !== 'function') return (chosen() ?? { reply: own }).reply;
      if (!own && !chosen()) return undefined;

      const manner = (own && manners.get(own as AnyMethod)) ?? 'promise';
      const answer = (args: unknown[]) => {
        const choice = chosen();
        if (!choice) return (own as (...args: unknown[]) => unknown).apply(target, args);
        return typeof choice.reply === 'function' ? choice.reply(...args) : choice.reply;
      };

      return (...args: unknown[]) => {
        const call: HostCall = { module: name, method: member, args };
        surroundings.record(call);
        if (own) checkCount(member, (own as AnyMethod).length, args.length, surroundings.system);
        if (manner === 'sync') return answer(args);
        const form = callbackForms[manner];
        const callback = form && (args.pop() as (...answers: unknown[]) => void);
        const answered = (async () => {
          const value = await answer(args);
          const delay = surroundings.delay();
          if (delay) await new Promise(resolve => setTimeout(resolve, delay));
          return manner === 'promise' ? inTurn(member, value) : value;
        })().catch(error => {
          call.isRefused = true;
          throw refusal(error, surroundings.system);
        });
        const outcome = surroundings.follow(answered);
        if (!callback) return outcome;
        outcome.then(
          value => callback(...form.answer(value)),
          error => callback(...form.refusal(error)),
        );
      };
    },
  });
}

/**
 * Android throws at once when the number of arguments is wrong. Other systems accept it, so they only get a warning.
 */
function checkCount(method: string, expected: number, given: number, system: System): void {
  if (given === expected) return;
  const counts = `called with ${given} arguments (expected argument count: ${expected})`;
  const complaint = `TurboModule method "${method}" ${counts}.`;
  if (system === 'android') throw new Error(complaint);
  console.warn(complaint);
}

function refusal(error: unknown, system: System): unknown {
  const isCoded = typeof error === 'object' && error !== null && 'code' in error && 'message' in error;
  if (!isCoded) return error;
  const record = { code: error.code, message: error.message };
  return system === 'harmony' ? new Error(JSON.stringify(record)) : record;
}
