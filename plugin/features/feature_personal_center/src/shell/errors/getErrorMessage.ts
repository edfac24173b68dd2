import { codeOfError } from '@norvane/sdk/src/errors/codeOfError';
import type { Wording } from '@norvane/sdk/src/strings/Wording';
import { localizationStrings, say, type TextKey } from '../strings/localizationStrings';

/** What the IoT API calls its refusals. The others have numbers, and a text for each. */
const iotErrors = new Map<unknown, TextKey>([
  ['prc.locale.limit.error', 'error3037'],
  ['userinfo.err.input.contains.illegal.info', 'error3038'],
  ['userinfo.err.device.share.exceed.limit', 'device_share_exceed_limit'],
]);

/** What a failure says to the user, whichever layer reports it. Nothing at all says nothing. */
export function getErrorMessage(error: unknown): Wording {
  if (typeof error !== 'object' || error === null) return say(() => '');
  const code = codeOfError(error);
  const key = iotErrors.get(code) ?? `error${code}`;
  return say(Object.hasOwn(localizationStrings, key) ? (key as TextKey) : 'network_error');
}
