import { codeOfError } from '../errors/codeOfError';
import { ErrorCode } from '../errors/ErrorCode';
import { incompleteAnswer } from '../errors/incompleteAnswer';
import type { ApiSecretLocalSource, ApiSign } from './ApiSecretLocalSource';
import type { ApiSecretRemoteSource } from './ApiSecretRemoteSource';
import { generateRandomLetterString } from './generateRandomLetterString';

/**
 * Sign keys for requests that carry passwords. Key and seed belong together: take both from one `ApiSign`. A key serves
 * only at the data centre that issued it.
 */
export class ApiSecretRepository {
  private resets = 0;
  /** The data centre that was chosen last. */
  private address = '';
  /** Where the key at hand is from. */
  private issuer = '';

  constructor(
    private readonly localSource: ApiSecretLocalSource,
    private readonly remoteSource: Pick<ApiSecretRemoteSource, 'requestSignKey'>,
  ) {}

  /** For the data centre at the address: without one, for that which was chosen last. */
  async getSerial(address = this.address): Promise<ApiSign> {
    if (address === this.issuer && this.localSource.isApiSignValid()) return this.localSource.getSerial();
    const resets = this.resets;
    const ks = generateRandomLetterString(16);
    const k = (await this.remoteSource.requestSignKey(ks, address))?.k;
    if (!k) throw incompleteAnswer('a sign key');
    // A key that was asked for before a reset goes to its caller and to nobody else.
    if (resets !== this.resets) return { k, ks, ts: Date.now() };
    this.issuer = address;
    this.localSource.setSerial({ k, ks });
    return this.localSource.getSerial();
  }

  /** Sends a request under a key. One that the server refuses serves nobody any more. */
  async withSerial<Answer>(send: (sign: ApiSign) => Promise<Answer>, address?: string): Promise<Answer> {
    const sign = await this.getSerial(address);
    try {
      return await send(sign);
    } catch (error) {
      const isRefused = codeOfError(error) === ErrorCode.WRONG_SIG;
      if (isRefused && sign === this.localSource.getSerial()) this.localSource.resetSerial();
      throw error;
    }
  }

  resetSerial(address = ''): void {
    this.resets += 1;
    this.address = address;
    this.localSource.resetSerial();
  }
}
