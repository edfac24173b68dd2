const letters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/**
 * Random letters and digits, each equally likely, but no secret: others could guess them. They only tell requests apart,
 * and are sent in the clear beside what they belong to.
 */
export const generateRandomLetterString = (length: number): string =>
  Array.from({ length }, () => letters[Math.floor(Math.random() * letters.length)]).join('');
