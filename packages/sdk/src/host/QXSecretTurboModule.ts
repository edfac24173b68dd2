import { needed } from '../limits/limits';
import { registryModule } from '../platform/modules';
import { hostContract } from './hostContract';

/** Signs and decodes texts with keys that never leave the host. */
export interface QXSecretTurboModuleSpec {
  /** `input` is the request's path, "::" and the JSON text of its body. */
  apiDigestBase64(input: string, timestamp: number): Promise<string>;
  /** Returns a text in Base64. The part before its first ":" is the token. */
  apiCodecBase64(content: string, signKey: string, flag: false): Promise<string>;
}

export const QXSecretTurboModule = hostContract(
  registryModule<QXSecretTurboModuleSpec>('QXSecretTurboModule'),
  { apiDigestBase64: needed, apiCodecBase64: needed },
);
