import type { LocalizedStringSet, Texts } from './LocalizedStringSet';

/**
 * What there is to say, before it is put into words. Whatever stays open or tells the end of a request keeps this in
 * place of a text, and whoever draws it reads the words in the language of that moment, with `useWords`.
 */
export interface Wording {
  read(): string;
}

/** Names what to say by the key of its text. What is made up of several texts is told as a function of them. */
export const wordingsOf =
  <Key extends string>(set: LocalizedStringSet<Key>) =>
  (text: Key | ((texts: Texts<Key>) => string)): Wording => ({
    read: () => (typeof text === 'function' ? text(set) : set[text]),
  });
