import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import {
  InputVerificationCodeView,
  type VerificationCodeHandle,
} from '@norvane/ui/src/input/InputVerificationCodeView';
import { useLateFocus } from '@norvane/ui/src/input/useLateFocus';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { reportFailure } from '../../shell/errors/reportFailure';
import { FormPage } from '../../shell/forms/FormPage';
import type { Recipient } from '../../shell/forms/Recipient';
import { useCodeButton } from '../../shell/forms/useCodeButton';
import { useCodeEntry } from '../../shell/forms/useCodeEntry';
import { useFlowEnd } from '../../shell/forms/useFlowEnd';
import { Redirect } from '../../shell/Redirect';
import type { ProfileRoutes } from '../../shell/routes';
import { localizationStrings, say } from '../../shell/strings/localizationStrings';
import { changeAccount } from '../../shell/user/changeAccount';
import { contactKinds } from './contactKinds';
import { useLinkCode } from './useLinkCode';

const successShownMs = 1500;

// Without a contact no code has been sent, so the page that asks for the contact opens instead.
export const BindMobileCodePage: Page<ProfileRoutes, 'QXBindMobileVerificationCodeView'> = ({ route }) =>
  route.params ? <LinkForm recipient={route.params} /> : <Redirect to="QXBindMobileView" />;

export const BindEmailCodePage: Page<ProfileRoutes, 'QXBindEmailVerificationCodeView'> = ({ route }) =>
  route.params ? <LinkForm recipient={route.params} /> : <Redirect to="QXBindEmailView" />;

/** Takes the code that was sent to a contact, which links that to the account. */
function LinkForm({ recipient }: { recipient: Recipient }) {
  const { kind, name } = recipient;
  const { page, link, linkTag, resendKey, pasteKey } = contactKinds[kind];
  const texts = useTexts(localizationStrings);
  const run = usePageTask();
  const { hasEnded, finish, endFlow } = useFlowEnd(page);
  const sendCode = useLinkCode(kind);
  const { title, isFree } = useCodeButton();
  const field = useLateFocus<VerificationCodeHandle>();
  const entry = useCodeEntry(async code => {
    if (hasEnded) return true;
    try {
      await finish(() => run(() => changeAccount(() => link(recipient, code), { [kind]: name })));
    } catch (error) {
      reportFailure(linkTag, error);
      return false;
    }
    useToastStore.getState().showToast(say('u_bind_success'));
    endFlow(successShownMs);
    return true;
  });
  return (
    <FormPage title={texts.u_enter_verification_code}>
      <InputVerificationCodeView
        ref={field}
        {...entry}
        sendButtonTitle={title}
        sendButtonEnable={isFree && !hasEnded}
        sendAuthCode={() => {
          entry.setAuthCode('');
          sendCode(recipient);
        }}
        sendButtonClickEvent={{ key: resendKey }}
        pasteButtonClickEvent={{ key: pasteKey }}
      />
    </FormPage>
  );
}
