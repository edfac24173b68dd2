import { codeOfError } from '@norvane/sdk/src/errors/codeOfError';
import type { Wording } from '@norvane/sdk/src/strings/Wording';
import { localizationStrings, say, type TextKey } from '../strings/localizationStrings';

/** The IoT API names its errors. Those of the other APIs have numbers, and their texts are found by those. */
const iotErrors = new Map<unknown, TextKey>([
  ['prc.locale.limit.error', 'error3037'],
  ['userinfo.err.input.contains.illegal.info', 'error3038'],
  ['userinfo.err.device.share.exceed.limit', 'device_share_exceed_limit'],
]);

/** The text that tells the user of a failure, whichever layer reports it. Empty when there is no error object. */
export function getErrorMessage(error: unknown): Wording {
  if (typeof error !== 'object' || error === null) return say(() => '');
  const code = codeOfError(error);
  const key = iotErrors.get(code) ?? `error${code}`;
  return say(Object.hasOwn(localizationStrings, key) ? (key as TextKey) : 'network_error');
}
