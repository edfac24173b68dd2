/*
 * Shows the form on which an account owner proves who they are with a code sent by text message or
 * e-mail. The kind of the recipient picks one entry of a table with the texts, click events, log
 * tags and cloud check of that channel, so the component needs no branches of its own. The button
 * sends a code, and a typed code goes from useCodeEntry to prove, which runs the check and passes
 * an accepted proof to the question that opened the page.
 */
import { UserAuthType } from '@norvane/sdk/src/account/UserAuthType';
import { VerifyCodeRequestType } from '@norvane/sdk/src/account/VerifyCodeRequestType';
import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { breakableAccount } from '@norvane/sdk/src/text/breakableAccount';
import { phoneCountryCodeAddPlus } from '@norvane/sdk/src/text/dialCodes';
import { fillIn } from '@norvane/sdk/src/text/fillIn';
import { InputValidateUtil } from '@norvane/sdk/src/text/InputValidateUtil';
import { InputVerificationCodeView } from '@norvane/ui/src/input/InputVerificationCodeView';
import {
  AuthByEmailPageClickEventID as emailIds,
  AuthByMobilePageClickEventID as mobileIds,
} from '../../shell/clickEvents';
import { FormPage } from '../../shell/forms/FormPage';
import type { Recipient } from '../../shell/forms/Recipient';
import { useCodeButton } from '../../shell/forms/useCodeButton';
import { useCodeEntry } from '../../shell/forms/useCodeEntry';
import { useSendCode } from '../../shell/forms/useSendCode';
import type { Ticket } from '../../shell/handover';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useProving } from './useProving';

/**
 * Sending and both checks share this one type, so a code is checked under the same type it was
 * requested with.
 */
const type = VerifyCodeRequestType.ID_AUTH;

const kinds = {
  mobile: {
    before: 'auth_bound_mobile',
    after: 'auth_mobile_sent',
    sendKey: mobileIds.auth_by_mobile_send_code,
    pasteKey: mobileIds.auth_by_mobile_input_paste,
    sendTag: '身份验证获取手机号验证码失败:',
    checkTag: '身份验证手机号验证码验证失败:',
    // The number is masked before the country code is put in front: 13800138000 in the country 86
    // becomes "+86 138*****000".
    masked: ({ name, countrycode }: Recipient) =>
      phoneCountryCodeAddPlus(InputValidateUtil.maskPhoneNumber(name), countrycode),
    // Fills in just the fields of its own channel, since useProving lays them over a proof with
    // blank fields.
    prove: ({ name: mobile, countrycode: countryCode }: Recipient, code: string) => ({
      proof: { authType: UserAuthType.MOBILE, countryCode, mobile, code },
      // A function and not a started request, because useProving calls it through the page task,
      // and not at all once the flow has ended.
      check: () => getProfileRepository().validateSmsVerifyCode(countryCode, mobile, type, code),
    }),
  },
  email: {
    before: 'auth_bound_email',
    after: 'auth_email_sent',
    sendKey: emailIds.auth_by_email_send_code,
    pasteKey: emailIds.auth_by_email_input_paste,
    sendTag: '身份验证获取邮箱验证码失败:',
    checkTag: '身份验证邮箱验证码验证失败:',
    masked: ({ name }: Recipient) => breakableAccount(InputValidateUtil.maskEmail(name)),
    prove: ({ name: email }: Recipient, code: string) => ({
      proof: { authType: UserAuthType.EMAIL, email, code },
      check: () => getProfileRepository().validateEmailVerifyCode(email, type, code),
    }),
  },
} as const;

interface Props {
  recipient: Recipient;
  /**
   * Undefined when the phone app opened the page by itself; a correct code then just closes it.
   */
  asked: { ticket: Ticket } | undefined;
}

/** Takes the code that was sent to the phone or the mailbox of the account. */
export function CodeProofForm({ recipient, asked }: Props) {
  const texts = useTexts(localizationStrings);
  const kind = kinds[recipient.kind];
  const { prove, hasEnded } = useProving(asked);
  const sendCode = useSendCode({ type, tag: kind.sendTag });
  const { title, isFree, hasSent } = useCodeButton();
  const entry = useCodeEntry(code => prove({ ...kind.prove(recipient, code), tag: kind.checkTag }));
  return (
    <FormPage
      title={fillIn(texts[hasSent ? kind.after : kind.before], '')}
      subTitle={kind.masked(recipient)}
      button={{
        title,
        disabled: hasEnded || !isFree || !recipient.name,
        // Digits typed for an earlier code are dropped before the next one is requested.
        onPress() {
          entry.setAuthCode('');
          sendCode(recipient);
        },
        clickEvent: { key: kind.sendKey },
      }}
    >
      <InputVerificationCodeView {...entry} pasteButtonClickEvent={{ key: kind.pasteKey }} />
    </FormPage>
  );
}
