import { ErrorCode } from '../errors/ErrorCode';
import { createApiErrorByMessage } from '../errors/QXApiExecption';
import type { ApiSecretLocalSource, ApiSign } from './ApiSecretLocalSource';
import type { ApiSecretRemoteSource } from './ApiSecretRemoteSource';
import { generateRandomLetterString } from './generateRandomLetterString';

/**
 * Sign keys for requests that carry passwords. Key and seed belong together: take both from one `ApiSign`. A key serves
 * only at the data centre that issued it.
 */
export class ApiSecretRepository {
  private resets = 0;
  private address = '';

  constructor(
    private readonly localSource: ApiSecretLocalSource,
    private readonly remoteSource: Pick<ApiSecretRemoteSource, 'requestSignKey'>,
  ) {}

  /** For the data centre at the address: without one, for that which was chosen last. */
  async getSerial(address = this.address): Promise<ApiSign> {
    const isCurrent = address === this.address;
    if (isCurrent && this.localSource.isApiSignValid()) return this.localSource.getSerial();
    const resets = this.resets;
    const ks = generateRandomLetterString(16);
    const k = (await this.remoteSource.requestSignKey(ks, address))?.k;
    if (!k) throw createApiErrorByMessage('The server issued no sign key', ErrorCode.UNKNOWN_ERROR);
    // A key of a data centre that was left goes to its caller and to nobody else.
    if (!isCurrent || resets !== this.resets) return { k, ks, ts: Date.now() };
    this.localSource.setSerial({ k, ks });
    return this.localSource.getSerial();
  }

  resetSerial(address = ''): void {
    this.resets += 1;
    this.address = address;
    this.localSource.resetSerial();
  }
}
