import { utf8 } from '@scure/base';
import { bytesOfBase64 } from '../crypto/bytesOfBase64';
import { QXSecretTurboModule } from '../host/QXSecretTurboModule';

/** The token in a captcha key's content, which only the host can decode. Empty when it can't. */
export async function decodeToken(content: string, signKey: string): Promise<string> {
  const encoded = await QXSecretTurboModule?.apiCodecBase64(content, signKey, false);
  if (!encoded) return '';
  const [token = ''] = utf8.encode(bytesOfBase64(encoded)).split(':');
  return token;
}
