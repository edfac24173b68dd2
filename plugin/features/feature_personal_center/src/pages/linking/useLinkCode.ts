import { VerifyCodeRequestType } from '@norvane/sdk/src/account/VerifyCodeRequestType';
import { codeOfError } from '@norvane/sdk/src/errors/codeOfError';
import { ErrorCode } from '@norvane/sdk/src/errors/ErrorCode';
import type { Recipient } from '../../shell/forms/Recipient';
import { useSendCode } from '../../shell/forms/useSendCode';
import { say } from '../../shell/strings/localizationStrings';
import { contactKinds } from './contactKinds';

/** Sends the code that links a contact to the account, unless it belongs to another one. */
export function useLinkCode(kind: Recipient['kind'], onSent?: () => void) {
  const { codeTag, alreadyLinked } = contactKinds[kind];
  return useSendCode({
    type: VerifyCodeRequestType.BIND,
    tag: codeTag,
    onSent,
    messageOf: error => (codeOfError(error) === ErrorCode.USER_EXISTED ? say(alreadyLinked) : undefined),
  });
}
