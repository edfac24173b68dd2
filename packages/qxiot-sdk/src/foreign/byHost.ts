import { QXPluginSDK } from '@norvane/sdk/src/host/QXPluginSDK';
import type { HostAnswer } from '../host/HostAnswer';

type AnyMethod = (...args: never[]) => unknown;
/** A member of the facade in the maker's own app, and in those of other makers, where it does nothing by default. */
type Variants = readonly [own: AnyMethod, foreign?: AnyMethod];

/** Where only one of the variants answers with a promise, callers have to wait as well. */
type AnswerOf<Reply> = [Reply] extends [Promise<unknown>]
  ? Reply
  : [Extract<Reply, HostAnswer<unknown>>] extends [never]
    ? Reply
    : HostAnswer<Awaited<Reply>>;

type Member<Row extends Variants> = Row extends readonly [infer Own extends AnyMethod, infer Foreign]
  ? (...args: Parameters<Own>) => AnswerOf<ReturnType<Own> | ReturnType<Extract<Foreign, AnyMethod>>>
  : (...args: Parameters<Row[0]>) => AnswerOf<ReturnType<Row[0]> | undefined>;

/** Whether the plug-in runs in the app of another maker. */
export const isMiApp = !QXPluginSDK;

/** Chooses the variant of each member for the app in which the plug-in runs. */
export const byHost = <const Table extends Record<string, Variants>>(table: Table) =>
  Object.fromEntries(
    Object.entries(table).map(([name, [own, foreign = () => undefined]]) => [name, isMiApp ? foreign : own]),
  ) as { [Name in keyof Table]: Member<Table[Name]> };
