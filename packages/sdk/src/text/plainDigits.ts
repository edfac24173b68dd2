/**
 * The zero of each script in which phones write digits: Arabic, Persian, the Indian ones, Thai, Lao, Tibetan, Burmese,
 * Khmer, and the full-width one of East Asia.
 */
const zeros = Array.from('٠۰०০੦૦୦௦౦೦൦๐໐༠၀០０', zero => zero.charCodeAt(0));

/**
 * Turns the digits of other scripts into 0 to 9. On a phone that is set to such a script, the number pad may have no
 * others. Never use it for passwords.
 */
export const plainDigits = (text: string): string =>
  text.replace(/[\u0660-\uff19]/g, character => {
    const code = character.charCodeAt(0);
    const itsZero = zeros.find(zero => code >= zero && code < zero + 10);
    return itsZero === undefined ? character : String(code - itsZero);
  });
