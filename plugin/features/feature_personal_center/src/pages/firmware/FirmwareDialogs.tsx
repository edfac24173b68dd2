import type { QXOtaFirmwareModel } from '@norvane/sdk/src/firmware/QXOtaFirmwareModel';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { isRTLLanguage } from '@norvane/sdk/src/strings/isRTLLanguage';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { GeneralBottomSheet } from '@norvane/ui/src/overlay/GeneralBottomSheet';
import { FirewareUpdateClickEventID as Click } from '../../shell/clickEvents';
import { useDialogs } from '../../shell/overlays/useDialogs';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { FirmwareAlert } from './FirmwareAlert';
import { failureText } from './failureText';
import { firewareDetailStore, useFirmwareDetail } from './firewareDetailStore';
import { forceTag, updateTag } from './logTags';
import { forceUpdateAction, startUpdateAction } from './startUpdate';
import type { UpgradeStep } from './upgradeStep';

interface Props {
  device: QXOtaFirmwareModel;
  step: UpgradeStep;
  onRetry: () => void;
}

/** What the update page asks, explains and reports. */
export function FirmwareDialogs({ device, step, onRetry }: Props) {
  const texts = useTexts(localizationStrings);
  const isRTL = useLanguageStore(isRTLLanguage);
  const { news, question } = useFirmwareDetail();
  const failure = news?.status === 'FAILED' ? failureText(texts, news, device.getProductType()) : '';
  const hasNewFailure = step === 'retry' && !news?.isRead;
  const { propsOf, close } = useDialogs({
    name: question ?? (hasNewFailure ? 'failure' : undefined),
    // The question is shown first. Closing it doesn't mark a failure as read that waits behind it.
    onClose: () =>
      firewareDetailStore.setState(
        question ? { question: undefined } : { news: news && { ...news, isRead: true } },
      ),
  });
  /** Closes the dialog, and goes on with `then` if that is given. */
  const logged = (tag: string, text: string, then?: () => void) => ({
    onPress() {
      QXLog.log(tag, text);
      close(then);
    },
  });
  const later = { onPress: () => close(), clickEvent: { key: Click.fireware_update_switch_wifi_tip_close } };

  return (
    <>
      <FirmwareAlert
        {...propsOf('failure')}
        title={texts.u_upgrade_failed}
        content={failure}
        primaryButtonTitle={texts.u_try_again}
        primaryButtonCallback={logged(updateTag, '重试', onRetry)}
        secondaryButtonTitle={texts.u_cancel}
        secondaryButtonCallback={logged(updateTag, '取消')}
      />
      <FirmwareAlert
        {...propsOf('forceUpdate')}
        title={texts.u_force_update_tips}
        content={failure}
        primaryButtonTitle={texts.u_confirm}
        primaryButtonCallback={logged(forceTag, '售后角色使用强制升级', () => forceUpdateAction(device))}
        secondaryButtonTitle={texts.u_cancel}
        secondaryButtonCallback={logged(forceTag, '取消')}
      />
      <FirmwareAlert
        {...propsOf('autoUpdate')}
        title={texts.auto_update_alert_title}
        content={texts.auto_update_alert_content}
        textAlign={isRTL ? 'right' : 'left'}
        secondaryButtonTitle={texts.u_already_understood}
        secondaryButtonCallback={{ onPress: () => close() }}
      />
      <GeneralBottomSheet
        {...propsOf('mobileData')}
        content={texts.u_switch_wifi_tip}
        primaryButtonTitle={texts.u_continue_update}
        primaryButtonCallback={{
          onPress: () => close(() => startUpdateAction(device)),
          clickEvent: { key: Click.fireware_update_switch_wifi_tip_confirm },
        }}
        secondaryButtonTitle={texts.u_update_later}
        secondaryButtonCallback={later}
        onPressClose={later}
      />
    </>
  );
}
