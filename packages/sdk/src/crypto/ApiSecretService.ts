import { transformResponsePromise } from '../cloud/serviceReplies';
import type { AuthApi } from '../cloud/user/AuthApi';
import { AppSysBridge } from '../host/AppSysBridge';
import { QXLog } from '../log/QXLog';
import { ApiSecretLocalSource } from './ApiSecretLocalSource';
import { ApiSecretRepository } from './ApiSecretRepository';

export const CAPTCHA_KEY_PLATFORM_WEB = 'WEB';

/** Provides the services with sign keys. Failures are `ServiceError`s. */
export class ApiSecretService extends ApiSecretRepository {
  constructor(private readonly authApi: AuthApi) {
    super(new ApiSecretLocalSource(), { requestSignKey: ks => this.requestSignKey(ks) });
  }

  generateRandomLetterString(length: number): string {
    return this.localSource.generateRandomLetterString(length);
  }

  isApiSignValid(): boolean {
    return this.localSource.isApiSignValid();
  }

  /** Requests a new key for this seed. It isn't kept. */
  requestSignKey(ks: string): Promise<{ k?: string }> {
    return transformResponsePromise(this.authApi.requestSignKey(ks));
  }

  /** The captcha's type and token. The host decodes the token, since only it has the key for that. */
  async getCaptchaKey(platform = CAPTCHA_KEY_PLATFORM_WEB): Promise<{ type: string; token: string }> {
    return this.withSerial(async ({ k, ks }) => {
      try {
        const { type, content } = await transformResponsePromise<{ type: string; content: string }>(
          this.authApi.captcha(k, ks, platform),
        );
        const decoded = await AppSysBridge?.apiCodecString(content, k, false);
        return { type, token: decoded?.split(':')[0] ?? '' };
      } catch (error) {
        QXLog.error('getCaptchaKey error', error);
        throw error;
      }
    });
  }
}
