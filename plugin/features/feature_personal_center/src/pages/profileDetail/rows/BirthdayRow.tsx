/*
 * Shows the birthday as a selectable row while the mall profile says it is editable, and as plain
 * text otherwise. A press opens the wheels, and pick decides what the chosen date leads to: saving
 * at once, closing without a change, or the question. Both ways of saving end in change with the
 * formatted date.
 */
import { BirthdayEditable } from '@norvane/sdk/src/profile/BirthdayEditable';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { ListSelectValueItem } from '@norvane/ui/src/list/ListSelectItem';
import { ListTextItem } from '@norvane/ui/src/list/ListTextItem';
import { DefaultConfirmCancelDialog } from '@norvane/ui/src/overlay/Dialog';
import { formatDate, parseCustomDate, ScrollPickerTimeMode } from '@norvane/ui/src/picker/dateText';
import { ScrollPickerTimeModal } from '@norvane/ui/src/picker/ScrollPickerTimeModal';
import { useState } from 'react';
import { ProfileDetailPageClickEventID as Click } from '../../../shell/clickEvents';
import { useMallField } from '../../../shell/mallProfile/ProfileDetailStore';
import { useDialogs } from '../../../shell/overlays/useDialogs';
import { localizationStrings } from '../../../shell/strings/localizationStrings';
import { useMallChange } from '../useMallChange';
import type { Place } from './Place';

/** The birthday, which can be corrected only once: so a correction is asked about again. */
export function BirthdayRow(place: Place) {
  const { u_birthday, u_tapselect, u_confirm, u_change_birthday_tips } = useTexts(localizationStrings);
  // A missing birthday and one of blanks alone both become empty text, which pick treats as no
  // birthday yet.
  const saved = useMallField('birthday')?.trim() ?? '';
  const isEditable = useMallField('birthdayEditable') === BirthdayEditable.YES;
  // Holds the picked date between the wheels and the question, because the confirm button of the
  // question is pressed in a later render, when pick has long returned.
  const [correction, setCorrection] = useState('');
  const dialogs = useDialogs<'wheels' | 'question'>();
  const change = useMallChange();

  function pick(date: Date): void {
    const birthday = formatDate(date);
    // A first birthday replaces nothing, so it is saved without the question.
    if (!saved) {
      dialogs.close(() => change('birthday', birthday));
    } else if (birthday === formatDate(parseCustomDate(saved))) {
      // Both sides went through formatDate, so only the formatted text counts. With 1 May 1990
      // saved, picking 1 May again just closes the wheels and doesn't use up the one correction,
      // while 2 May leads to the question.
      dialogs.close();
    } else {
      setCorrection(birthday);
      dialogs.open('question');
    }
  }

  const row = { ...place, title: u_birthday, trailingText: saved || u_tapselect };
  // Without the right to edit, neither the wheels nor the question is rendered, so pick can't be
  // reached.
  if (!isEditable) return <ListTextItem {...row} />;
  return (
    <>
      <ListSelectValueItem
        {...row}
        onPress={() => dialogs.open('wheels')}
        clickEvent={{ key: Click.profile_detail_list_birthday }}
      />
      <ScrollPickerTimeModal
        {...dialogs.propsOf('wheels')}
        title={u_birthday}
        mode={ScrollPickerTimeMode.Date}
        date={parseCustomDate(saved)}
        confirmButtonTitle={u_confirm}
        onPressConfirm={{
          onPress: pick,
          clickEvent: { key: Click.profile_detial_birthday_scroll_picker_time_confirm },
        }}
        onPressClose={{
          // Closing the wheels saves nothing, and the next opening begins at the saved date again.
          onPress: () => dialogs.close(),
          clickEvent: { key: Click.profile_detial_birthday_scroll_picker_time_close },
        }}
      />
      <DefaultConfirmCancelDialog
        {...dialogs.propsOf('question')}
        content={u_change_birthday_tips}
        primaryButtonCallback={{
          // Sends the date kept by pick, not the saved one. This is the only place where an
          // existing birthday is replaced.
          onPress: () => dialogs.close(() => change('birthday', correction)),
          clickEvent: { key: Click.profile_detail_birthday_dialog_confirm },
        }}
        secondaryButtonCallback={{
          // The correction stays in state after a cancel, which does no harm: pick sets it anew
          // before it opens the question again.
          onPress: () => dialogs.close(),
          clickEvent: { key: Click.profile_detail_birthday_dialog_cancel },
        }}
      />
    </>
  );
}
