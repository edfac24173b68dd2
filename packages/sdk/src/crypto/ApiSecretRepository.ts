import { ErrorCode } from '../errors/ErrorCode';
import { createApiErrorByMessage } from '../errors/QXApiExecption';
import type { ApiSecretLocalSource, ApiSign } from './ApiSecretLocalSource';
import type { ApiSecretRemoteSource } from './ApiSecretRemoteSource';
import { generateRandomLetterString } from './generateRandomLetterString';

/** Sign keys for requests that carry passwords. Key and seed belong together: take both from one `ApiSign`. */
export class ApiSecretRepository {
  private resets = 0;

  constructor(
    private readonly localSource: ApiSecretLocalSource,
    private readonly remoteSource: Pick<ApiSecretRemoteSource, 'requestSignKey'>,
  ) {}

  async getSerial(): Promise<ApiSign> {
    if (this.localSource.isApiSignValid()) return this.localSource.getSerial();
    const resets = this.resets;
    const ks = generateRandomLetterString(16);
    const k = (await this.remoteSource.requestSignKey(ks))?.k;
    if (!k) throw createApiErrorByMessage('The server issued no sign key', ErrorCode.UNKNOWN_ERROR);
    // After a reset this key belongs to the data centre that was left: its caller gets it, nobody else.
    if (resets !== this.resets) return { k, ks, ts: Date.now() };
    this.localSource.setSerial({ k, ks });
    return this.localSource.getSerial();
  }

  resetSerial(): void {
    this.resets += 1;
    this.localSource.resetSerial();
  }
}
