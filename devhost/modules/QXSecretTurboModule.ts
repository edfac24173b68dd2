import { base64, utf8 } from '@scure/base';
import type { QXSecretTurboModuleSpec } from '../../packages/sdk/src/host/QXSecretTurboModule';
import { type Implementation, takes } from '../hostModule';
import { apiDigestBase64, decodeContent } from './secrets';

export const QXSecretTurboModule: Implementation<QXSecretTurboModuleSpec> = {
  apiDigestBase64: takes(2, apiDigestBase64),
  apiCodecBase64: takes(3, async (content, signKey) =>
    base64.encode(utf8.decode(await decodeContent(content, signKey))),
  ),
};
