import { isFresh } from '../storage/isFresh';
import { generateRandomLetterString } from './generateRandomLetterString';

/** A sign key of the server, with the seed that it was issued for. */
export interface ApiSign {
  k: string;
  ks: string;
  /** When it was stored, in milliseconds; 0 when there is none. */
  ts: number;
}

const lifetimeMs = 300_000;
const none: ApiSign = { k: '', ks: '', ts: 0 };

/** Holds one sign key for as long as the server honours it. */
export class ApiSecretLocalSource {
  readonly generateRandomLetterString = generateRandomLetterString;
  private sign = none;

  isApiSignValid(): boolean {
    const { k, ks, ts } = this.sign;
    return k !== '' && ks !== '' && isFresh(ts, lifetimeMs);
  }

  getSerial(): ApiSign {
    return this.sign;
  }

  setSerial({ k, ks }: Pick<ApiSign, 'k' | 'ks'>): void {
    this.sign = { k, ks, ts: Date.now() };
  }

  resetSerial(): void {
    this.sign = none;
  }
}
