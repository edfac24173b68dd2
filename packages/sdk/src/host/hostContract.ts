import type { Limit } from '../limits/limits';
import { withinLimit } from '../limits/withinLimit';
import { getObjectFromJson } from '../text/getObjectFromJson';
import { withoutNulls } from '../text/withoutNulls';

/** What may be expected of a method's answer. */
interface Answer<Value> extends Limit {
  /**
   * It is a record, which hosts hand over as an object or as its JSON text, and with nulls for what they don't know. An
   * exact one keeps those. A user id "123" must stay a text.
   */
  isRecord?: true | 'exact';
  /** It is a text: anything else says nothing, nor does the JSON text of a record. */
  isText?: true;
  /** Stands in when the method fails, knows or says nothing, or answers another type. Null stands in for any. */
  fallback?: Value;
}

type Method = (...args: never[]) => unknown;
type Reply<Member> = Extract<Member extends Method ? ReturnType<Member> : never, Promise<unknown>>;

/**
 * An entry for each method that answers with a promise: so nobody can add one that may be waited for for ever. It
 * depends on the arguments where a function stands, and is false where this system lacks the method.
 */
type Answers<Spec> = {
  [Name in keyof Spec as [Reply<Spec[Name]>] extends [never] ? never : Name]-?:
    | Answer<Awaited<Reply<Spec[Name]>>>
    | ((...args: Parameters<Extract<Spec[Name], Method>>) => Answer<Awaited<Reply<Spec[Name]>>>)
    | false;
};

const contracts = new WeakMap<object, { module: object; answers: object }>();

/** The host's module, of which every question ends: with an answer, its fallback, or as a lost connection does. */
export function hostContract<Spec extends object>(module: Spec, answers: Answers<Spec>): Spec;
export function hostContract<Spec extends object>(
  module: Spec | undefined,
  answers: Answers<Spec>,
): Spec | undefined;
export function hostContract(module: object | undefined, answers: object): object | undefined {
  if (!module) return undefined;
  const host = underContract(module, answers, withinLimit);
  contracts.set(host, { module, answers });
  return host;
}

/**
 * The same module for whoever has something to show meanwhile: an answer counts however late it comes. Who asks so
 * drops what a newer answer, or a choice of the user, has overtaken.
 */
export function patiently<Host extends object | undefined>(host: Host): Host {
  const contract = host && contracts.get(host);
  return contract ? (underContract(contract.module, contract.answers, waitForever) as Host) : host;
}

type Wait = typeof withinLimit;
const waitForever: Wait = answer => answer;

function underContract(module: object, answers: object, wait: Wait): object {
  const expected = new Map<PropertyKey, Answer<unknown> | ((...args: never[]) => Answer<unknown>) | false>(
    Object.entries(answers),
  );
  return new Proxy(module, {
    get(target, name) {
      const answer = expected.get(name);
      if (answer === false) return undefined;
      const member: unknown = Reflect.get(target, name);
      if (!answer || typeof member !== 'function') return member;
      return (...args: never[]) =>
        ask(
          async () => (member as Method).apply(target, args),
          typeof answer === 'function' ? answer(...args) : answer,
          wait,
        );
    },
  });
}

async function ask(question: () => Promise<unknown>, answer: Answer<unknown>, wait: Wait): Promise<unknown> {
  const { isRecord, isText, fallback } = answer;
  try {
    const reply = await wait(question(), answer);
    if (isText && !isPlainText(reply)) return fallback;
    // An empty text is no record: the host knows nothing.
    const told = isRecord ? getObjectFromJson(reply || null) : reply;
    if (told === null || told === undefined) return fallback === undefined ? told : fallback;
    const type = isRecord ? 'object' : typeof (fallback ?? told);
    if (typeof told !== type) throw new Error(`The host answered a ${typeof told} for a ${type}`);
    return isRecord === true ? withoutNulls(told) : told;
  } catch (error) {
    if (fallback === undefined) throw error;
    console.warn('The host is taken to answer', fallback, error);
    return fallback;
  }
}

export const isPlainText = (reply: unknown) => typeof reply === 'string' && !/^\s*[{[]/.test(reply);
