import { QXPluginSDK } from '@norvane/sdk/src/host/QXPluginSDK';

type AnyMethod = (...args: never[]) => unknown;
/** What a member does in the maker's own app, and in that of another maker: there it does nothing unless told. */
type Roads = readonly [own: AnyMethod, foreign?: AnyMethod];

type Member<Row extends Roads> = Row extends readonly [infer Own extends AnyMethod, infer Foreign]
  ? (...args: Parameters<Own>) => ReturnType<Own> | ReturnType<Extract<Foreign, AnyMethod>>
  : (...args: Parameters<Row[0]>) => ReturnType<Row[0]> | undefined;

/** The plug-in runs in the app of another maker. */
export const isMiApp = !QXPluginSDK;

/** Chooses the road of each member, once: a plug-in never changes its host. */
export const byHost = <const Table extends Record<string, Roads>>(table: Table) =>
  Object.fromEntries(
    Object.entries(table).map(([name, [own, foreign = () => undefined]]) => [name, isMiApp ? foreign : own]),
  ) as { [Name in keyof Table]: Member<Table[Name]> };
