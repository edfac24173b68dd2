import type { LocalizedStringSet, Texts } from './LocalizedStringSet';

/**
 * A message that isn't a text yet. Keep this instead of a text wherever the language may change before the message is
 * shown, or while it is: in dialogs, toasts and titles. Components turn it into text with `useWords`.
 */
export interface Wording {
  read(): string;
}

/**
 * Makes a function that returns a `Wording` for the key of a text, or for a function that builds one of several texts.
 */
export const wordingsOf =
  <Key extends string>(set: LocalizedStringSet<Key>) =>
  (text: Key | ((texts: Texts<Key>) => string)): Wording => ({
    read: () => (typeof text === 'function' ? text(set) : set[text]),
  });
