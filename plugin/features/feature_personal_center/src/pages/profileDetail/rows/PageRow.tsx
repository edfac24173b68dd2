/*
 * Builds two rows that do nothing but open another page. The exported components fix the text key,
 * the page and the click key, and PageRow translates the title and navigates on a press.
 */
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { ListSelectItem } from '@norvane/ui/src/list/ListSelectItem';
import { ProfileDetailPageClickEventID as Click } from '../../../shell/clickEvents';
import { localizationStrings, type TextKey } from '../../../shell/strings/localizationStrings';
import { useProfileNavigation } from '../../../shell/useProfileNavigation';
import type { Place } from './Place';

interface Props extends Place {
  /**
   * A key into localizationStrings, looked up at render so that the title follows the texts in
   * use.
   */
  title: TextKey;
  /**
   * Goes to navigate letter for letter, so the spelling here has to stay the same as the name the
   * page is registered under.
   */
  page: 'QXThirdPartyAccountView' | 'QXDeteleAccountView';
  clickKey: Click;
}

/** A row that opens another page. */
function PageRow({ title, page, clickKey, ...place }: Props) {
  const texts = useTexts(localizationStrings);
  const navigation = useProfileNavigation();
  return (
    <ListSelectItem
      {...place}
      title={texts[title]}
      onPress={() => navigation.navigate(page)}
      clickEvent={{ key: clickKey }}
    />
  );
}

/**
 * Passes place through untouched, so the list decides how the row is laid out.
 */
export const ThirdPartyAccountRow = (place: Place) => (
  <PageRow
    {...place}
    title="u_thirdparty_account"
    page="QXThirdPartyAccountView"
    clickKey={Click.profile_detail_list_third_party_account}
  />
);

/**
 * Only opens the page; nothing is deleted by the press itself.
 */
export const DeleteAccountRow = (place: Place) => (
  <PageRow
    {...place}
    title="u_destroy_account"
    page="QXDeteleAccountView"
    clickKey={Click.profile_detail_list_delete_account}
  />
);
