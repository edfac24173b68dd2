import { aesEncryptString, getOriginalKey } from './aes';

export interface Passwords {
  encrypt(password: string): string;
  /** For an optional password: undefined when there is none. */
  encryptIfAny(password: string | undefined): string | undefined;
}

/** Encrypts passwords under a sign key. */
export function passwordsUnder(signKey: string): Passwords {
  const encrypt = (password: string) => aesEncryptString(password, getOriginalKey(signKey));
  return { encrypt, encryptIfAny: password => (password ? encrypt(password) : undefined) };
}
