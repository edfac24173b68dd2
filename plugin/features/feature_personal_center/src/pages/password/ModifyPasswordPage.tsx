/*
 * Takes the new password once the owner is proven, saves it, and signs the user out after the
 * success message has had its time. The proof goes from the route's ticket to the form, where it
 * serves both the comparison with the old password and the request. Saving ends before the
 * sign-out, which runs on a timer of its own and outlives the page.
 */
import { UserAuthType } from '@norvane/sdk/src/account/UserAuthType';
import { useIsMounted } from '@norvane/sdk/src/common/useIsMounted';
import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { codeOfError } from '@norvane/sdk/src/errors/codeOfError';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import type { OwnerProof } from '@norvane/sdk/src/profile/ProfileRemoteSource';
import { asShownUser } from '@norvane/sdk/src/session/asShownUser';
import { markSession } from '@norvane/sdk/src/session/markSession';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { useState } from 'react';
import { passwordProofs } from '../../shell/authentication/openNewPassword';
import { proofTexts } from '../../shell/authentication/proofTexts';
import { signOut } from '../../shell/authentication/signOut';
import { ModifyPasswordPageClickEventID as ids } from '../../shell/clickEvents';
import { reportFailure } from '../../shell/errors/reportFailure';
import type { ProfileRoutes } from '../../shell/routes';
import { localizationStrings, say } from '../../shell/strings/localizationStrings';
import { NewPasswordForm } from './NewPasswordForm';
import { SetPasswordPage } from './SetPasswordPage';

/** Changes the password. Without a proof, as the phone app opens the page, `SetPasswordPage` asks for one first. */
export const ModifyPasswordPage: Page<ProfileRoutes, 'QXModifyPasswordView'> = ({ route }) => {
  const proof = passwordProofs.useGiven(route.params?.ticket);
  return proof ? <ChangedPasswordForm proof={proof} /> : <SetPasswordPage />;
};

const successShownMs = 1500;

function ChangedPasswordForm({ proof }: { proof: OwnerProof }) {
  const texts = useTexts(localizationStrings);
  const [isDone, setIsDone] = useState(false);
  const isMounted = useIsMounted();
  // Only a password proof holds the old password to compare with. After another kind of proof
  // there is no objection here, and the form goes on to its format check.
  return (
    <NewPasswordForm
      title={texts.u_set_new_login_password}
      isDone={isDone}
      objection={password =>
        proof.authType === UserAuthType.PASSWORD && password === proof.password
          ? say('u_new_pwd_same_as_old')
          : undefined
      }
      save={async password => {
        // Marked before the request: a mark taken after the wait could belong to somebody who
        // signed in meanwhile, and the timer would sign that person out.
        const isSameUser = markSession();
        await changePassword(proof, password);
        // Users who have left the page learn it too: nothing else shows them that the old password is gone.
        useToastStore.getState().showToast(say('u_modify_password_success'));
        // Not awaited, so `onSaved` marks the form as done right away. Nothing cancels the timer
        // when the page closes.
        setTimeout(() => signOutAsAnnounced(isSameUser, isMounted), successShownMs);
      }}
      onSaved={() => setIsDone(true)}
      tag="修改密码失败 err="
      clickKeys={{
        confirm: ids.modify_password_confirm,
        clear: ids.modify_password_password_clear,
        mask: ids.modify_password_password_mask_switch,
      }}
    />
  );
}

const wrongPassword = 2033;

/**
 * Resolves only if the new password holds. Say a first try succeeded but its answer got lost: the
 * second try fails with 2033 because the old password is gone, and `checkPassword` then accepts
 * the new one. If that check rejects, its error reaches the form as a failure.
 */
async function changePassword(proof: OwnerProof, password: string): Promise<void> {
  const account = getProfileRepository();
  try {
    await asShownUser(() => account.updatePassword(...proofTexts(proof), password));
  } catch (error) {
    // The old password was right a moment ago. If only the answer to an earlier try got lost, the new one holds now.
    if (codeOfError(error) !== wrongPassword) throw error;
    await account.checkPassword(password);
  }
}

/**
 * Runs from a timer where nobody awaits it, so errors have to be caught here. Whether the page is
 * open is asked at the moment of failure, not when the timer was set.
 */
async function signOutAsAnnounced(isSameUser: () => boolean, isPageOpen: () => boolean): Promise<void> {
  try {
    await signOut(isSameUser);
  } catch (error) {
    (isPageOpen() ? reportFailure : QXLog.error)('修改密码后退出登录失败 err=', error);
  }
}
