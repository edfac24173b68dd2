import { aesEncryptString, getOriginalKey } from './aes';

export interface Passwords {
  encrypt(password: string): string;
  /** For a password that is only set along with something else: none stays none. */
  encryptIfAny(password: string | undefined): string | undefined;
}

/** Passwords leave encrypted under a sign key of the server. */
export function passwordsUnder(signKey: string): Passwords {
  const encrypt = (password: string) => aesEncryptString(password, getOriginalKey(signKey));
  return { encrypt, encryptIfAny: password => (password ? encrypt(password) : undefined) };
}
