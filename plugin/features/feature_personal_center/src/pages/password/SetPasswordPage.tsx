/*
 * Chooses between two ways by whether the user already has a password. Without one, the form saves
 * it directly, tells of the success and ends the flow. With one, no form is shown here: the
 * authentication starts, and its finish, `openNewPassword`, leads on to the change.
 */
import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import { CollapsibleHeaderContainer } from '@norvane/ui/src/page/CollapsibleHeaderContainer';
import { useEffect } from 'react';
import { KnownUser } from '../../shell/authentication/KnownUser';
import { openNewPassword } from '../../shell/authentication/openNewPassword';
import { QXAuthenticationSource } from '../../shell/authentication/Question';
import { useAuth } from '../../shell/authentication/useAuth';
import { SetPasswordPageClickEventID as ids } from '../../shell/clickEvents';
import { useFlowEnd } from '../../shell/forms/useFlowEnd';
import { localizationStrings, say } from '../../shell/strings/localizationStrings';
import { useGoBack } from '../../shell/useGoBack';
import { changeAccount } from '../../shell/user/changeAccount';
import { NewPasswordForm } from './NewPasswordForm';

/** Sets a first password. Users who have one prove to own the account instead, which leads to `ModifyPasswordPage`. */
export function SetPasswordPage() {
  const { u_set_login_password } = useTexts(localizationStrings);
  // The choice waits until `KnownUser` hands over the user. Taking an unknown user for one without
  // a password would offer the wrong form.
  return (
    <KnownUser title={u_set_login_password} isFresh>
      {({ hasPassword }) =>
        hasPassword ? <ProofFirst title={u_set_login_password} /> : <FirstPasswordForm />
      }
    </KnownUser>
  );
}

function ProofFirst({ title }: { title: string }) {
  const goBack = useGoBack();
  const { startAuth } = useAuth();
  // biome-ignore lint/correctness/useExhaustiveDependencies: asks once, and is gone then.
  useEffect(() => {
    startAuth({ source: QXAuthenticationSource.ModifyPassword, finish: openNewPassword, replaces: true });
  }, []);
  // Only a title and a way back, for the time until the authentication covers or replaces it.
  return <CollapsibleHeaderContainer title={title} onPressBack={goBack} />;
}

const successShownMs = 1500;

function FirstPasswordForm() {
  const texts = useTexts(localizationStrings);
  const { hasEnded, endFlow } = useFlowEnd();
  return (
    <NewPasswordForm
      title={texts.u_set_login_password}
      isDone={hasEnded}
      save={password => {
        // `changeAccount` gets the request, the field that changes with it, and a check that tries
        // the new password itself.
        const account = getProfileRepository();
        return changeAccount(
          () => account.setPassword(password),
          { hasPassword: true },
          () => account.checkPassword(password),
        );
      }}
      onSaved={() => {
        // Shown from `onSaved`, so only to users who are still on the page. `ModifyPasswordPage`
        // shows its message while saving, because its users must learn of it even after leaving.
        useToastStore.getState().showToast(say('u_set_password_success'));
        endFlow(successShownMs);
      }}
      tag="设置密码失败 err="
      clickKeys={{
        confirm: ids.set_password_confirm,
        clear: ids.set_password_password_clear,
        mask: ids.set_password_password_mask_switch,
      }}
    />
  );
}
