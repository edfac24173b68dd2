import { base64 } from '@scure/base';
import { strToU8 } from 'fflate';
import type { QXSecretTurboModuleSpec } from '../../packages/sdk/src/host/QXSecretTurboModule';
import { apiDigestBase64, decodeContent } from '../cloud/secrets';
import { type Implementation, takes } from '../hostModule';

export const QXSecretTurboModule: Implementation<QXSecretTurboModuleSpec> = {
  apiDigestBase64: takes(2, apiDigestBase64),
  apiCodecBase64: takes(3, (content, signKey) => base64.encode(strToU8(decodeContent(content, signKey)))),
};
