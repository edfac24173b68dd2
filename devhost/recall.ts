import { type Memory, memory } from './memory';

/** What a person sets on the phone or beside it, as it is until then. */
export const usual = {
  language: 'en',
  colorMode: 'default',
  /** The phone app may post notifications. */
  mayNotify: true,
  isDealer: false,
  logsGetLost: false,
  isChatClosed: false,
};

type Remembered = typeof usual;

export const recall = <Name extends keyof Remembered>(name: Name, from: Memory = memory) =>
  from.get<Remembered[Name]>(name) ?? usual[name];
