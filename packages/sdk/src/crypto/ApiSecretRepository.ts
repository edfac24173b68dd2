import { codeOfError } from '../errors/codeOfError';
import { ErrorCode } from '../errors/ErrorCode';
import { incompleteAnswer } from '../errors/incompleteAnswer';
import type { ApiSecretLocalSource, ApiSign } from './ApiSecretLocalSource';
import type { ApiSecretRemoteSource } from './ApiSecretRemoteSource';

/**
 * Sign keys for requests that carry passwords. A key only works with its own seed, so take both from one `ApiSign`, and
 * only at the data centre that issued it.
 */
export class ApiSecretRepository {
  private resets = 0;
  /** The address of the data centre that was chosen last. */
  private address = '';
  /** The address of the data centre that issued the stored key. */
  private issuer = '';

  constructor(
    protected readonly localSource: ApiSecretLocalSource,
    private readonly remoteSource: Pick<ApiSecretRemoteSource, 'requestSignKey'>,
  ) {}

  /** A valid key for the data centre at this address. */
  async getSerial(address = this.address): Promise<ApiSign> {
    if (address === this.issuer && this.localSource.isApiSignValid()) return this.localSource.getSerial();
    const resets = this.resets;
    const ks = this.localSource.generateRandomLetterString(16);
    const k = (await this.remoteSource.requestSignKey(ks, address))?.k;
    if (!k) throw incompleteAnswer('a sign key');
    // After a reset meanwhile, the key may be from the former data centre: it is returned but not stored.
    if (resets !== this.resets) return { k, ks, ts: Date.now() };
    this.issuer = address;
    this.localSource.setSerial({ k, ks });
    return this.localSource.getSerial();
  }

  /**
   * Sends a request with a sign key. If the server refuses the key, it is dropped and the next request gets a new one.
   */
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
