/*
 * Supplies ContactRow with the e-mail address of the account and with what linking and unlinking
 * mean for it. Linking opens a page, while unlinking goes through startAuth, which gets
 * unbindEmail as its finish. For countrycode '1' a second dialog stands between the question of
 * ContactRow and startAuth. The steps thus run question, warning where it applies, proof,
 * unlinking.
 */
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { breakableAccount } from '@norvane/sdk/src/text/breakableAccount';
import { fillIn } from '@norvane/sdk/src/text/fillIn';
import { InputValidateUtil } from '@norvane/sdk/src/text/InputValidateUtil';
import { Dialog } from '@norvane/ui/src/overlay/Dialog';
import { bindPages } from '../../../shell/authentication/bindPages';
import { QXAuthenticationSource } from '../../../shell/authentication/Question';
import { unbindEmail } from '../../../shell/authentication/unbind';
import { useAuth } from '../../../shell/authentication/useAuth';
import { ProfileDetailPageClickEventID as Click } from '../../../shell/clickEvents';
import { useDialogs } from '../../../shell/overlays/useDialogs';
import { localizationStrings } from '../../../shell/strings/localizationStrings';
import { useProfileNavigation } from '../../../shell/useProfileNavigation';
import { useInfoStore } from '../../../shell/user/useInfoStore';
import { ContactRow } from './ContactRow';
import type { Place } from './Place';

export function EmailRow(place: Place) {
  const { u_email, auth_bound_email } = useTexts(localizationStrings);
  // The raw mobile and email decide whether unlinking is allowed; only the masked address is
  // displayed.
  const { mobile, email, countrycode } = useInfoStore();
  const { startAuth } = useAuth();
  const navigation = useProfileNavigation();
  // Separate from the dialogs inside ContactRow, which holds the state of the first question
  // itself.
  const dialogs = useDialogs<'warning'>();
  // Used for both the row and the question, so the two show the same masked address.
  const masked = InputValidateUtil.maskEmail(email);
  // Shared by both ways to unlink. With countrycode '1' it runs from the warning's confirm button;
  // with '86', or with none, it is handed to ContactRow directly. The address isn't unlinked here:
  // unbindEmail is only passed on as the step that finishes the authentication.
  const unlink = () => startAuth({ source: QXAuthenticationSource.UnBindEmail, finish: unbindEmail });
  return (
    <>
      <ContactRow
        {...place}
        title={u_email}
        contact={masked}
        isOnlyOne={Boolean(email && !mobile)}
        question={fillIn(auth_bound_email, `\n${breakableAccount(masked)}`)}
        onLink={() => navigation.navigate(bindPages.email)}
        onUnlink={countrycode === '1' ? () => dialogs.open('warning') : unlink}
        clickKeys={{
          row: Click.profile_detail_list_email,
          confirm: Click.profile_detail_unbind_email_dialog_confirm,
          cancel: Click.profile_detail_unbind_email_dialog_cancel,
        }}
      />
      {/* About services that exist in America alone, and in English. */}
      <Dialog
        {...dialogs.propsOf('warning')}
        content="Delete email address? (US Norvane Store or Forum users will not be able to log in without an email address.)"
        primaryButtonTitle="Delete"
        primaryButtonCallback={{
          // The second consent. Only from here does the authentication start for countrycode '1'.
          onPress: () => dialogs.close(unlink),
          clickEvent: { key: Click.profile_detail_unbind_america_email_dialog_confirm },
        }}
        secondaryButtonTitle="Cancel"
        secondaryButtonCallback={{
          // Ends the whole attempt: the first question has already been answered, and no
          // authentication was started.
          onPress: () => dialogs.close(),
          clickEvent: { key: Click.profile_detail_unbind_america_email_dialog_cancel },
        }}
      />
    </>
  );
}
