import type { Limit } from '../limits/limits';
import { withinLimit } from '../limits/withinLimit';
import { getObjectFromJson } from '../text/getObjectFromJson';
import { withoutNulls } from '../text/withoutNulls';

/** How long a method may take, and what its answer looks like. */
interface Answer<Value> extends Limit {
  /**
   * The answer is a record. Hosts send it as an object or as JSON text, with nulls for missing values. These are
   * removed, unless the record is 'exact'. Without this mark an answer is never parsed: a user id "123" has to stay a
   * text.
   */
  isRecord?: true | 'exact';
  /** The answer is a plain text. Other types and the JSON text of a record count as no answer. */
  isText?: true;
  /**
   * Returned when the method fails or answers with nothing or with the wrong type. The expected type is that of the
   * fallback; with null, any type is accepted.
   */
  fallback?: Value;
}

type Method = (...args: never[]) => unknown;
type Reply<Member> = Extract<Member extends Method ? ReturnType<Member> : never, Promise<unknown>>;

/**
 * One entry for each method that returns a promise, so that none can be added without a time limit. An entry can be a
 * function of the method's arguments, and is false when this system lacks the method.
 */
type Answers<Spec> = {
  [Name in keyof Spec as [Reply<Spec[Name]>] extends [never] ? never : Name]-?:
    | Answer<Awaited<Reply<Spec[Name]>>>
    | ((...args: Parameters<Extract<Spec[Name], Method>>) => Answer<Awaited<Reply<Spec[Name]>>>)
    | false;
};

const contracts = new WeakMap<object, { module: object; answers: object }>();

/**
 * Wraps a host module so that every promise that it returns ends: with an answer, with its fallback, or with the error
 * for a lost connection.
 */
export function hostContract<Host extends object | undefined>(
  module: Host,
  answers: Answers<NonNullable<Host>>,
): Host {
  if (!module) return module;
  const host = underContract(module, answers, withinLimit);
  contracts.set(host, { module, answers });
  return host as Host;
}

/**
 * The same module without time limits, for pages that have something to show while they wait. Such a page has to drop
 * an answer that a newer one, or a choice of the user, has overtaken.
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
    // For a record, an empty text means that the host has none.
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
