/*
 * Proves ownership with the account's password. PasswordForm collects it and calls onConfirm,
 * which hands useProving a proof together with the check that has to confirm it. The route's
 * parameters tell useProving what the proof is for, and its hasEnded tells the form when it is
 * done.
 */
import { UserAuthType } from '@norvane/sdk/src/account/UserAuthType';
import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { InputValidateUtil } from '@norvane/sdk/src/text/InputValidateUtil';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { AuthByPasswordPageClickEventID as ids } from '../../shell/clickEvents';
import { PasswordForm } from '../../shell/forms/PasswordForm';
import type { ProfileRoutes } from '../../shell/routes';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useProving } from './useProving';

export const AuthenticationByPasswordPage: Page<ProfileRoutes, 'QXAuthenticationByPasswordView'> = ({
  route,
}) => {
  const { auth_password } = useTexts(localizationStrings);
  const { prove, hasEnded } = useProving(route.params);
  return (
    <PasswordForm
      title={auth_password}
      canBeOne={InputValidateUtil.checkPassword}
      isDone={hasEnded}
      onConfirm={password =>
        prove({
          proof: { authType: UserAuthType.PASSWORD, password },
          // Passed as a function, so no request starts until prove calls it. It checks the same
          // password that the proof carries.
          check: () => getProfileRepository().checkPassword(password),
          tag: '密码验证失败 err=',
        })
      }
      clickKeys={{
        confirm: ids.auth_by_password_auth,
        clear: ids.auth_by_password_password_clear,
        mask: ids.auth_by_password_password_mask_switch,
      }}
    />
  );
};
