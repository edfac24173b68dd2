/*
 * Shows whether the account has a password and, on a press, leads to the fitting step. With a
 * password, an authentication starts that gets openNewPassword as its finish; without one, the
 * page for a first password opens. If the store doesn't know yet, the press loads the user info
 * before it decides.
 */
import { lostConnection } from '@norvane/sdk/src/errors/lostConnection';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { ListSelectValueItem } from '@norvane/ui/src/list/ListSelectItem';
import { openNewPassword } from '../../../shell/authentication/openNewPassword';
import { QXAuthenticationSource } from '../../../shell/authentication/Question';
import { useAuth } from '../../../shell/authentication/useAuth';
import { ProfileDetailPageClickEventID as Click } from '../../../shell/clickEvents';
import { reportFailure } from '../../../shell/errors/reportFailure';
import { localizationStrings } from '../../../shell/strings/localizationStrings';
import { useProfileNavigation } from '../../../shell/useProfileNavigation';
import { syncUserInfo } from '../../../shell/user/syncUserInfo';
import { useInfoStore } from '../../../shell/user/useInfoStore';
import type { Place } from './Place';

/** Sets a first password, or changes the one there is after a proof. */
export function PasswordRow(place: Place) {
  const { u_login_password, u_password_setted, u_password_not_setted } = useTexts(localizationStrings);
  // Has three states: true, false, and undefined while it isn't known.
  const known = useInfoStore(store => store.hasPassword);
  const { startAuth } = useAuth();
  const navigation = useProfileNavigation();
  const run = usePageTask();

  async function open(): Promise<void> {
    // Only a missing value triggers the load, because ?? lets false through: an account known to
    // have no password goes straight on. The loaded answer is used directly, since known still
    // holds the value of the render in which the press happened.
    const hasPassword = known ?? (await run(syncUserInfo))?.hasPassword;
    // Undefined must be told apart from false before the truth test. Otherwise a failed load would
    // look like an account without a password and open the page for a first one.
    if (hasPassword === undefined) reportFailure('PasswordRow', lostConnection());
    else if (hasPassword)
      startAuth({ source: QXAuthenticationSource.ModifyPassword, finish: openNewPassword });
    else navigation.navigate('QXSetPasswordView');
  }

  // Also yields the text for no password while known is undefined, so the row shows an empty text
  // in that case instead.
  const state = known ? u_password_setted : u_password_not_setted;
  return (
    <ListSelectValueItem
      {...place}
      title={u_login_password}
      trailingText={known === undefined ? '' : state}
      onPress={open}
      clickEvent={{ key: Click.profile_detail_list_password }}
    />
  );
}
