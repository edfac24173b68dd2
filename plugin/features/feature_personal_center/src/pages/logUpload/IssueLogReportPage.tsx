import { Text } from '@norvane/sdk/src/common/Text';
import { getAppSystemRepository } from '@norvane/sdk/src/composition/getAppSystemRepository';
import type { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { asShownUser } from '@norvane/sdk/src/session/asShownUser';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { LargePrimaryButton } from '@norvane/ui/src/buttons/PrimaryButton';
import { MarkColor } from '@norvane/ui/src/controls/ChoiceMark';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import { ListPhotoCheckboxItem } from '@norvane/ui/src/list/ListCheckboxItem';
import { ListGroup } from '@norvane/ui/src/list/ListGroup';
import { ListSelectValueItem } from '@norvane/ui/src/list/ListSelectItem';
import { CollapsibleHeaderContainer } from '@norvane/ui/src/page/CollapsibleHeaderContainer';
import { formatDate } from '@norvane/ui/src/picker/dateText';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { useQXSafeAreaInsets } from '@norvane/ui/src/theme/useQXSafeAreaInsets';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { IssueLogReportPageClickEventID as Click } from '../../shell/clickEvents';
import { devicesOfType } from '../../shell/devices/devicesOfType';
import { useDeviceLog } from '../../shell/devices/useDeviceLog';
import { useDevices } from '../../shell/devices/useDevices';
import { usePictureOf } from '../../shell/devices/usePictureOf';
import { reportFailure } from '../../shell/errors/reportFailure';
import type { ProfileRoutes } from '../../shell/routes';
import { localizationStrings, say } from '../../shell/strings/localizationStrings';
import { DayPicker } from './DayPicker';
import { type Days, secondsOf, withEnd, withStart } from './days';

/** The first and the last day whose logs are sent. */
const dayRows = [
  {
    day: 'start',
    title: 'u_report_start_time',
    withDay: withStart,
    open: Click.issue_log_upload_start_time,
    confirm: Click.issue_log_start_scroll_picker_time_confirm,
    close: Click.issue_log_start_scroll_picker_time_close,
  },
  {
    day: 'end',
    title: 'u_report_end_time',
    withDay: withEnd,
    open: Click.issue_log_upload_end_time,
    confirm: Click.issue_log_end_scroll_picker_time_confirm,
    close: Click.issue_log_end_scroll_picker_time_close,
  },
] as const;

const noted = {
  duid: (device: QXDeviceModel) => device.getDuid(),
  name: (device: QXDeviceModel) => device.getDeviceName(),
  picture: (device: QXDeviceModel) => device.getDevicePicture(),
};

/** Sends the phone app's logs of some days, and those of the chosen devices, to support. */
export const IssueLogReportPage: Page<ProfileRoutes, 'QXIssueLogReport'> = ({ route }) => {
  const type = route.params?.productsType;
  const texts = useTexts(localizationStrings);
  const pictureOf = usePictureOf();
  const colors = useUIThemeStore(store => store.theme.colors);
  const { bottom } = useQXSafeAreaInsets();
  // On a low screen the whole page scrolls, elsewhere the devices alone.
  const isLow = useWindowDimensions().height < 600;
  const run = usePageTask();
  const devices = devicesOfType(useDevices().devices, type);
  useEffect(() => QXLog.log('QXIssueLogReport', type), [type]);
  useDeviceLog('QXIssueLogReport', devices, noted);
  const [chosen, setChosen] = useState<ReadonlySet<string>>(new Set());
  const [days, setDays] = useState<Days>(() => ({ start: new Date(), end: new Date() }));
  const [picking, setPicking] = useState<keyof Days>();

  function toggle(duid: string): void {
    const next = new Set(chosen);
    if (!next.delete(duid)) next.add(duid);
    QXLog.log('QXIssueLogReport', [...next]);
    setChosen(next);
  }

  async function upload(): Promise<void> {
    const { start, end } = secondsOf(days);
    const duids = devices.map(device => device.getDuid()).filter(duid => chosen.has(duid));
    try {
      const hasArrived = await run(() =>
        asShownUser(() => getAppSystemRepository().uploadAppLog(start, end, duids)),
      );
      QXLog.log('QXIssueLogReport', 'uploadAppLog', hasArrived);
      useToastStore.getState().showToast(say(hasArrived ? 'u_issum_log_upload_success' : 'network_error'));
    } catch (error) {
      reportFailure('uploadAppLog', error);
    }
  }

  return (
    <>
      <CollapsibleHeaderContainer title={texts.u_issum_log_upload} needScroll={isLow}>
        <ListGroup style={styles.days}>
          {dayRows.map(({ day, title, open }, index) => (
            <ListSelectValueItem
              key={day}
              title={texts[title]}
              trailingText={formatDate(days[day])}
              listItemIndex={index}
              listNumber={dayRows.length}
              onPress={() => setPicking(day)}
              clickEvent={{ key: open }}
            />
          ))}
        </ListGroup>
        <View style={[styles.devices, !isLow && styles.rest]}>
          {devices.length > 0 && (
            <ListGroup scrollable={!isLow} style={styles.list}>
              {devices.map((device, index) => {
                const duid = device.getDuid();
                return (
                  <ListPhotoCheckboxItem
                    key={duid}
                    title={device.getDeviceName()}
                    iconSource={pictureOf(device)}
                    listItemIndex={index}
                    listNumber={devices.length}
                    checkboxColor={MarkColor.Blue}
                    checkboxSelected={chosen.has(duid)}
                    onPressCheckbox={{
                      onPress: () => toggle(duid),
                      clickEvent: { key: Click.issue_log_upload_list_device, params: { duid } },
                    }}
                  />
                );
              })}
            </ListGroup>
          )}
        </View>
        <Text style={[textStyle.caption1Regular, styles.hint, { color: colors.Labels.Quaternary }]}>
          {texts.u_issum_log_upload_tips}
        </Text>
        <LargePrimaryButton
          title={texts.u_issum_log_upload}
          containerStyle={[styles.button, { marginBottom: bottom || 10 }]}
          onPress={upload}
          clickEvent={{ key: Click.issue_log_upload }}
        />
      </CollapsibleHeaderContainer>
      {/* Not in the page, which is drawn anew when the phone is turned: iOS would lose an open window. */}
      {dayRows.map(({ day, title, confirm, close, withDay }) => (
        <DayPicker
          key={day}
          isOpen={picking === day}
          title={texts[title]}
          day={days[day]}
          confirm={confirm}
          close={close}
          onClose={() => setPicking(undefined)}
          onChoose={picked => setDays(before => withDay(before, picked))}
        />
      ))}
    </>
  );
};

const styles = StyleSheet.create({
  days: { marginHorizontal: 16 },
  devices: { marginHorizontal: 16, marginVertical: 20 },
  rest: { flex: 1 },
  list: { flexShrink: 1 },
  hint: { textAlign: 'center', marginHorizontal: 24, marginBottom: 20 },
  button: { marginHorizontal: 24 },
});
