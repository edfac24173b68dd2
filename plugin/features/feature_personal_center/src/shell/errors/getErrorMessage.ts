import { codeOfError } from '@norvane/sdk/src/errors/codeOfError';
import { isRefusal } from '@norvane/sdk/src/errors/isRefusal';
import type { Wording } from '@norvane/sdk/src/strings/Wording';
import { localizationStrings, say, type TextKey } from '../strings/localizationStrings';

/** The IoT API names its errors. Those of the other APIs have numbers, and their texts are found by those. */
const iotErrors = new Map<unknown, TextKey>([
  ['prc.locale.limit.error', 'error3037'],
  ['userinfo.err.input.contains.illegal.info', 'error3038'],
  ['userinfo.err.device.share.exceed.limit', 'device_share_exceed_limit'],
]);

/** The key of the text that is about this very failure, if there is one. */
function ownMessage(error: unknown): TextKey | undefined {
  const code = codeOfError(error);
  const key = iotErrors.get(code) ?? `error${code}`;
  return Object.hasOwn(localizationStrings, key) ? (key as TextKey) : undefined;
}

/**
 * The text that tells the user of a failure, whichever layer reports it. Empty when there is no error object. `refusal`
 * is for a cloud that was reached and refuses for a reason that has no text.
 */
export function getErrorMessage(error: unknown, refusal: TextKey = 'network_error'): Wording {
  if (typeof error !== 'object' || error === null) return say(() => '');
  return say(ownMessage(error) ?? (isRefusal(error) ? refusal : 'network_error'));
}
