import type { SpecQXPluginHttpTurboModule } from '../host/QXPluginHttpTurboModule';
import { QXSecretTurboModule } from '../host/QXSecretTurboModule';
import type { Headers } from '../http/IHttpClient';
import type { VerifyCodePlatform } from './VerifyCodePlatform';

/** A request body, its digest, and the time in seconds that was digested with it. */
export type SignedCodeRequest = [body: object | string, sign: string, timestamp: number];

/**
 * Signs a request for a verification code. Only the host knows the key: without its module the digest stays empty, and
 * the server decides whether to accept that.
 */
export async function signedCodeRequest(
  path: string,
  request: { platform: VerifyCodePlatform },
  host: Pick<SpecQXPluginHttpTurboModule, 'getTimestamp'> | undefined,
): Promise<SignedCodeRequest> {
  const body = JSON.stringify({ ...request, platform: request.platform || null });
  const timestamp = (await host?.getTimestamp()) || Math.floor(Date.now() / 1000);
  const digest = await QXSecretTurboModule?.apiDigestBase64(`${path}::${body}`, timestamp);
  return [body, digest ?? '', timestamp];
}

export const digestHeaders = (sign: string, timestamp: number): Headers => ({
  'X-Sign': sign,
  'X-Sign-Timestamp': String(timestamp),
});
