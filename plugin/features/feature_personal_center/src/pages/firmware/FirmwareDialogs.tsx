import type { QXOtaFirmwareModel } from '@norvane/sdk/src/firmware/QXOtaFirmwareModel';
import { isRTLLanguage } from '@norvane/sdk/src/strings/isRTLLanguage';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { GeneralBottomSheet } from '@norvane/ui/src/overlay/GeneralBottomSheet';
import { FirewareUpdateClickEventID as Click } from '../../shell/clickEvents';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { FirmwareAlert } from './FirmwareAlert';
import { failureText } from './failureText';
import { firewareDetailStore } from './firewareDetailStore';
import { checkESimAnsStartUpdate, forceUpdateAction, startUpdateAction } from './startUpdate';
import type { UpgradeStep } from './upgradeStep';
import { useDialogsInTurn } from './useDialogsInTurn';

/** What the update page asks, explains and reports. */
export function FirmwareDialogs({ device, step }: { device: QXOtaFirmwareModel; step: UpgradeStep }) {
  const texts = useTexts(localizationStrings);
  const isRTL = useLanguageStore(isRTLLanguage);
  const { news, question } = firewareDetailStore();
  const failure = news?.status === 'FAILED' ? failureText(texts, news, device.getProductType()) : '';
  const hasNewFailure = step === 'retry' && !news?.isRead;
  const { turnOf, onceClosed } = useDialogsInTurn(question ?? (hasNewFailure ? 'failure' : undefined));

  const close = (then?: (device: QXOtaFirmwareModel) => void) => {
    onceClosed(then && (() => then(device)));
    // A failure that waits for its turn hasn't been read.
    firewareDetailStore.setState(
      question ? { question: undefined } : { news: news && { ...news, isRead: true } },
    );
  };
  const cancel = { onPress: () => close() };
  const later = { ...cancel, clickEvent: { key: Click.fireware_update_switch_wifi_tip_close } };

  return (
    <>
      <FirmwareAlert
        {...turnOf('failure')}
        title={texts.u_upgrade_failed}
        content={failure}
        primaryButtonTitle={texts.u_try_again}
        primaryButtonCallback={{ onPress: () => close(checkESimAnsStartUpdate) }}
        secondaryButtonTitle={texts.u_cancel}
        secondaryButtonCallback={cancel}
        onRequestClose={cancel.onPress}
      />
      <FirmwareAlert
        {...turnOf('forceUpdate')}
        title={texts.u_force_update_tips}
        content={failure}
        primaryButtonTitle={texts.u_confirm}
        primaryButtonCallback={{ onPress: () => close(forceUpdateAction) }}
        secondaryButtonTitle={texts.u_cancel}
        secondaryButtonCallback={cancel}
        onRequestClose={cancel.onPress}
      />
      <FirmwareAlert
        {...turnOf('autoUpdate')}
        title={texts.auto_update_alert_title}
        content={texts.auto_update_alert_content}
        textAlign={isRTL ? 'right' : 'left'}
        secondaryButtonTitle={texts.u_already_understood}
        secondaryButtonCallback={cancel}
        onRequestClose={cancel.onPress}
      />
      <GeneralBottomSheet
        {...turnOf('mobileData')}
        content={texts.u_switch_wifi_tip}
        primaryButtonTitle={texts.u_continue_update}
        primaryButtonCallback={{
          onPress: () => close(startUpdateAction),
          clickEvent: { key: Click.fireware_update_switch_wifi_tip_confirm },
        }}
        secondaryButtonTitle={texts.u_update_later}
        secondaryButtonCallback={later}
        onPressClose={later}
      />
    </>
  );
}
