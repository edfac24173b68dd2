/** The digits in the first characters of a typed or pasted text. */
export const codeDigits = (text: string, length: number) => text.slice(0, length).replace(/\D/g, '');
