import { codeOfError } from '@norvane/sdk/src/errors/codeOfError';
import { localizationStrings, type TextKey } from '../strings/localizationStrings';

/** What the IoT API calls its refusals. The others have numbers, and a text for each. */
const iotErrors = new Map<unknown, TextKey>([
  ['prc.locale.limit.error', 'error3037'],
  ['userinfo.err.input.contains.illegal.info', 'error3038'],
  ['userinfo.err.device.share.exceed.limit', 'device_share_exceed_limit'],
]);

/** What a failure says to the user, whichever layer reports it. Nothing at all says nothing. */
export function getErrorMessage(error: unknown): string {
  if (typeof error !== 'object' || error === null) return '';
  const code = codeOfError(error);
  const key = iotErrors.get(code) ?? `error${code}`;
  return Object.hasOwn(localizationStrings, key)
    ? localizationStrings[key as TextKey]
    : localizationStrings.network_error;
}
