import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { ScrollPickerTimeMode } from '@norvane/ui/src/picker/dateText';
import { ScrollPickerTimeModal } from '@norvane/ui/src/picker/ScrollPickerTimeModal';
import type { IssueLogReportPageClickEventID } from '../../shell/clickEvents';
import { localizationStrings } from '../../shell/strings/localizationStrings';

interface Props {
  isOpen: boolean;
  title: string;
  day: Date;
  confirm: IssueLogReportPageClickEventID;
  close: IssueLogReportPageClickEventID;
  onClose: () => void;
  onChoose: (day: Date) => void;
}

/** Asks for one of the last ten days. */
export function DayPicker({ isOpen, title, day, confirm, close, onClose, onChoose }: Props) {
  const { u_confirm } = useTexts(localizationStrings);
  return (
    <ScrollPickerTimeModal
      visible={isOpen}
      title={title}
      mode={ScrollPickerTimeMode.LatestWeek}
      latestDays={10}
      date={day}
      confirmButtonTitle={u_confirm}
      onPressConfirm={{
        onPress(chosen: Date) {
          onClose();
          onChoose(chosen);
        },
        clickEvent: { key: confirm },
      }}
      onPressClose={{ onPress: onClose, clickEvent: { key: close } }}
    />
  );
}
