import type { SpecQXPluginHttpTurboModule } from '../host/QXPluginHttpTurboModule';
import { QXSecretTurboModule } from '../host/QXSecretTurboModule';
import type { Headers } from '../http/IHttpClient';
import type { VerifyCodePlatform } from './enums';

/** A request with its digest, and the time in seconds that went into that. */
export type SignedCodeRequest = [body: object | string, sign: string, timestamp: number];

/** Signs a request for a verification code. The key stays in the host; without its module the server decides. */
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
