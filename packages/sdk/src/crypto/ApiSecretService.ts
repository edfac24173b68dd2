import { transformResponsePromise } from '../cloud/serviceReplies';
import type { AuthApi } from '../cloud/user/AuthApi';
import { AppSysBridge } from '../host/AppSysBridge';
import { QXHostLog } from '../log/QXHostLog';
import { ApiSecretLocalSource } from './ApiSecretLocalSource';
import { ApiSecretRepository } from './ApiSecretRepository';

export const CAPTCHA_KEY_PLATFORM_WEB = 'WEB';

/** The sign keys of the services. They fail with a `ServiceError`. */
export class ApiSecretService extends ApiSecretRepository {
  constructor(private readonly authApi: AuthApi) {
    super(new ApiSecretLocalSource(), {
      requestSignKey: ks => transformResponsePromise(authApi.requestSignKey(ks)),
    });
  }

  /** What a captcha page needs. Only the host can read the key that the cloud sends. */
  async getCaptchaKey(platform = CAPTCHA_KEY_PLATFORM_WEB): Promise<{ type: string; token: string }> {
    return this.withSerial(async ({ k, ks }) => {
      try {
        const { type, content } = await transformResponsePromise<{ type: string; content: string }>(
          this.authApi.captcha(k, ks, platform),
        );
        const decoded = await AppSysBridge?.apiCodecString(content, k, false);
        return { type, token: decoded?.split(':')[0] ?? '' };
      } catch (error) {
        QXHostLog.error('getCaptchaKey error', error);
        throw error;
      }
    });
  }
}
