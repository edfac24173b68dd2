/*
 * Shows the saved floor types and lets the user tick several on a sheet. The ticks live in local
 * state, apart from the saved value: a press on the row copies the saved types into them, each tap
 * turns one on or off, and only the confirm button sends them to change. Closing the sheet thus
 * discards the ticks.
 */
import type { FloorType } from '@norvane/sdk/src/profile/FloorType';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { ListSelectValueItem } from '@norvane/ui/src/list/ListSelectItem';
import { CheckboxBottomSheet } from '@norvane/ui/src/overlay/CheckboxBottomSheet';
import { useState } from 'react';
import { ProfileDetailPageClickEventID as Click } from '../../../shell/clickEvents';
import { useMallField } from '../../../shell/mallProfile/ProfileDetailStore';
import { useDialogs } from '../../../shell/overlays/useDialogs';
import { localizationStrings } from '../../../shell/strings/localizationStrings';
import { floorTypes } from '../choices';
import { floorTypesIn, getFloorTypesText, optionsOf } from '../fieldTexts';
import { useMallChange } from '../useMallChange';
import type { Place } from './Place';

/** The kinds of floor at home, with the sheet on which the user ticks them. */
export function FloorTypeRow(place: Place) {
  const texts = useTexts(localizationStrings);
  const saved = useMallField('floorType');
  // A draft that counts only while the sheet is open. The row's text comes from the saved value,
  // so it doesn't move with the ticks.
  const [ticked, setTicked] = useState<FloorType[]>([]);
  const dialogs = useDialogs<'choices'>();
  const change = useMallChange();
  // Makes a new array each time, since React skips an update that gets the same reference. With
  // types A and B ticked, tapping A leaves [B], and tapping A again gives [B, A]: the order is
  // that of ticking.
  const turn = (type: FloorType) =>
    setTicked(ticked.includes(type) ? ticked.filter(other => other !== type) : [...ticked, type]);
  return (
    <>
      <ListSelectValueItem
        {...place}
        title={texts.u_floortype}
        trailingText={getFloorTypesText(saved, texts)}
        onPress={() => {
          // Has to happen at each opening, or ticks abandoned at the last closing would show up
          // again as if they were saved.
          setTicked(floorTypesIn(saved));
          dialogs.open('choices');
        }}
        clickEvent={{ key: Click.profile_detail_list_floor_type }}
      />
      <CheckboxBottomSheet
        {...dialogs.propsOf('choices')}
        title={texts.u_floortype}
        actionItems={optionsOf(floorTypes, type => ticked.includes(type), texts)}
        actionCallback={index => {
          // The sheet reports a position in floorTypes, the array its items were made from, so
          // both must keep the same order.
          const choice = floorTypes[index];
          if (choice) turn(choice.value);
        }}
        confirmButtonTitle={texts.u_confirm}
        confirmButtonDisabled={ticked.length === 0}
        confirmButtonCallback={{
          // The ticks pass through the same function that reads the saved value. The button is
          // disabled while nothing is ticked, so an empty selection can't be confirmed.
          onPress: () => dialogs.close(() => change('floorType', floorTypesIn(ticked))),
          clickEvent: { key: Click.profile_detail_floortype_checkbox_bottom_confirm },
        }}
        onPressClose={{
          // Drops the ticks without a call to change; the next press on the row overwrites them.
          onPress: () => dialogs.close(),
          clickEvent: { key: Click.profile_detail_floortype_checkbox_bottom_close },
        }}
      />
    </>
  );
}
