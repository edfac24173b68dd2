/*
 * Shows the saved region as text and lets the user choose another on wheels. The wheels need the
 * list of regions, so a press first makes sure there is one, fetching it with getRegionList if
 * necessary. Text, starting position and wheels all draw on the same regions from useMallRegions,
 * and a confirmed region goes to change.
 */
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { ListSelectValueItem } from '@norvane/ui/src/list/ListSelectItem';
import { ScrollPickerAddressModal } from '@norvane/ui/src/picker/ScrollPickerAddressModal';
import { ProfileDetailPageClickEventID as Click } from '../../../shell/clickEvents';
import { getRegionList } from '../../../shell/mallProfile/getRegionList';
import { useMallField, useMallRegions } from '../../../shell/mallProfile/ProfileDetailStore';
import { useDialogs } from '../../../shell/overlays/useDialogs';
import { localizationStrings } from '../../../shell/strings/localizationStrings';
import { useInfoStore } from '../../../shell/user/useInfoStore';
import { getRegionText, regionToBeginWith } from '../fieldTexts';
import { useMallChange } from '../useMallChange';
import type { Place } from './Place';

/** The city, with the wheels on which it is chosen. */
export function CityRow(place: Place) {
  const texts = useTexts(localizationStrings);
  const saved = useMallField('region');
  // May still be empty, which is why the modal below gets undefined in place of null.
  const regions = useMallRegions();
  const uid = useInfoStore(store => store.qxuid);
  const dialogs = useDialogs<'wheels'>();
  const run = usePageTask();
  const change = useMallChange();
  return (
    <>
      <ListSelectValueItem
        {...place}
        title={texts.u_province_city}
        trailingText={getRegionText(regions, saved, texts)}
        onPress={async () => {
          // With the regions at hand the right side isn't evaluated and the wheels open at once.
          // Otherwise the press waits for the fetch, and a falsy result leaves the wheels closed.
          // The result is only tested here; the wheels get their data from useMallRegions.
          if (regions || (await run(() => getRegionList(uid)))) dialogs.open('wheels');
        }}
        clickEvent={{ key: Click.profile_detail_list_region }}
      />
      <ScrollPickerAddressModal
        {...dialogs.propsOf('wheels')}
        title={texts.u_region}
        region={regionToBeginWith(regions, saved)}
        regionData={regions ?? undefined}
        confirmButtonTitle={texts.u_confirm}
        onPressConfirm={{
          // The region is saved as the picker hands it over, without a comparison with the saved
          // one.
          onPress: region => dialogs.close(() => change('region', region)),
          clickEvent: { key: Click.profile_detial_region_scroll_picker_confirm },
        }}
        onPressClose={{
          // Leaves the saved region alone, so the next opening begins from it again.
          onPress: () => dialogs.close(),
          clickEvent: { key: Click.profile_detial_region_scroll_picker_close },
        }}
      />
    </>
  );
}
