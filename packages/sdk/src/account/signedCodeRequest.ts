import type { SpecQXPluginHttpTurboModule } from '../host/QXPluginHttpTurboModule';
import { QXSecretTurboModule } from '../host/QXSecretTurboModule';
import type { Headers } from '../http/IHttpClient';
import type { VerifyCodePlatform } from './enums';

/** A request whose body has to leave as the very text that was digested. */
export interface SignedCodeRequest {
  body: string;
  headers: Headers;
}

/** Signs a request for a verification code. The key stays in the host; without its module the server decides. */
export async function signedCodeRequest(
  path: string,
  request: { platform: VerifyCodePlatform },
  host: Pick<SpecQXPluginHttpTurboModule, 'getTimestamp'> | undefined,
): Promise<SignedCodeRequest> {
  const body = JSON.stringify({ ...request, platform: request.platform || null });
  const timestamp = (await host?.getTimestamp()) || Math.floor(Date.now() / 1000);
  const digest = await QXSecretTurboModule?.apiDigestBase64(`${path}::${body}`, timestamp);
  return { body, headers: { 'X-Sign': digest ?? '', 'X-Sign-Timestamp': String(timestamp) } };
}
