/*
 * Supplies ContactRow with the phone number of the account and with what linking and unlinking
 * mean for it. Linking opens a page; unlinking, once confirmed in ContactRow, starts an
 * authentication that gets unbindMobile as its finish.
 */
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { maskPhoneAddRTLFlag, phoneCountryCodeAddPlus } from '@norvane/sdk/src/text/dialCodes';
import { fillIn } from '@norvane/sdk/src/text/fillIn';
import { InputValidateUtil } from '@norvane/sdk/src/text/InputValidateUtil';
import { bindPages } from '../../../shell/authentication/bindPages';
import { QXAuthenticationSource } from '../../../shell/authentication/Question';
import { unbindMobile } from '../../../shell/authentication/unbind';
import { useAuth } from '../../../shell/authentication/useAuth';
import { ProfileDetailPageClickEventID as Click } from '../../../shell/clickEvents';
import { localizationStrings } from '../../../shell/strings/localizationStrings';
import { useProfileNavigation } from '../../../shell/useProfileNavigation';
import { useInfoStore } from '../../../shell/user/useInfoStore';
import { ContactRow } from './ContactRow';
import type { Place } from './Place';

export function MobileRow(place: Place) {
  const { u_phone, auth_bound_mobile } = useTexts(localizationStrings);
  // The default keeps countrycode a string for the dial code in the question, also where the store
  // has none.
  const { mobile, email, countrycode = '' } = useInfoStore();
  const { startAuth } = useAuth();
  const navigation = useProfileNavigation();
  // An empty mask is passed on as it is, without maskPhoneAddRTLFlag, because ContactRow takes any
  // non-empty contact for a linked one and would offer to unlink it.
  const masked = InputValidateUtil.maskPhoneNumber(mobile);
  // The number can't be unlinked when it is the only contact: a mobile without an email gives
  // true. With both, or with neither, it is false, so the row stays pressable to unlink or to
  // link.
  return (
    <ContactRow
      {...place}
      title={u_phone}
      contact={masked && maskPhoneAddRTLFlag(masked)}
      isOnlyOne={Boolean(mobile && !email)}
      question={fillIn(auth_bound_mobile, `\n${phoneCountryCodeAddPlus(masked, countrycode)}`)}
      onLink={() => navigation.navigate(bindPages.mobile)}
      onUnlink={() => startAuth({ source: QXAuthenticationSource.UnBindMobile, finish: unbindMobile })}
      clickKeys={{
        row: Click.profile_detail_list_mobile,
        confirm: Click.profile_detail_unbind_mobile_dialog_confirm,
        cancel: Click.profile_detail_unbind_mobile_dialog_cancel,
      }}
    />
  );
}
