/*
 * Offers two rows that open the third-party account page and the account deletion page, each with
 * its own text, page name and click key. PageRow.tsx exports components of the same names, so the
 * import path decides which ones a page gets.
 */
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { ListSelectItem } from '@norvane/ui/src/list/ListSelectItem';
import { ProfileDetailPageClickEventID as Click } from '../../../shell/clickEvents';
import { localizationStrings } from '../../../shell/strings/localizationStrings';
import { useProfileNavigation } from '../../../shell/useProfileNavigation';
import type { Place } from './Place';

/**
 * Place is spread first, so the title and the press handler set here win over anything of the same
 * name in it.
 */
export function ThirdPartyAccountRow(place: Place) {
  const { u_thirdparty_account } = useTexts(localizationStrings);
  const navigation = useProfileNavigation();
  return (
    <ListSelectItem
      {...place}
      title={u_thirdparty_account}
      onPress={() => navigation.navigate('QXThirdPartyAccountView')}
      clickEvent={{ key: Click.profile_detail_list_third_party_account }}
    />
  );
}

/**
 * The press only navigates. The page name must match the registered one letter for letter,
 * whatever its spelling.
 */
export function DeleteAccountRow(place: Place) {
  const { u_destroy_account } = useTexts(localizationStrings);
  const navigation = useProfileNavigation();
  return (
    <ListSelectItem
      {...place}
      title={u_destroy_account}
      onPress={() => navigation.navigate('QXDeteleAccountView')}
      clickEvent={{ key: Click.profile_detail_list_delete_account }}
    />
  );
}
