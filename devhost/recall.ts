import { type Memory, memory } from './memory';

/** The settings that a person can change on the phone page, with their initial values. */
export const usual = {
  language: 'en',
  colorMode: 'default',
  /** Whether the phone app may show notifications. */
  mayNotify: true,
  isDealer: false,
  logsGetLost: false,
  isChatClosed: false,
};

type Remembered = typeof usual;

export const recall = <Name extends keyof Remembered>(name: Name, from: Memory = memory) =>
  from.get<Remembered[Name]>(name) ?? usual[name];
