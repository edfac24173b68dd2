/*
 * Asks the user one final time whether to delete the account and reports the choice to its parent.
 * It holds no state: visibility and dismissal come in from the parent and are passed straight on
 * to Dialog, while the user's region merely selects the click events.
 */
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { Dialog, type DialogProps } from '@norvane/ui/src/overlay/Dialog';
import { DeleteAccoutPageClickEventID as ids } from '../../shell/clickEvents';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { isChinaMainload, useInfoStore } from '../../shell/user/useInfoStore';

interface Props extends Pick<DialogProps, 'visible' | 'onModalDismiss' | 'onRequestClose'> {
  onConfirm: () => void;
  onCancel: () => void;
}

/** The last question before the deletion. Its buttons are counted under other names in mainland China. */
export function LastQuestion({ onConfirm, onCancel, ...dialog }: Props) {
  const texts = useTexts(localizationStrings);
  const isInChina = useInfoStore(isChinaMainload);
  // Confirm comes first and cancel second in both lists, since they are taken apart by position
  // below.
  const keys = isInChina
    ? [ids.delete_account_china_tips_dialog_confirm, ids.delete_account_china_tips_dialog_cancel]
    : [ids.delete_account_foreign_tips_dialog_confirm, ids.delete_account_foreign_tips_dialog_cancel];
  // Both lists have two entries, so the defaults are never used; they just keep undefined out of
  // the types.
  const [confirm = '', cancel = ''] = keys;
  return (
    <Dialog
      {...dialog}
      title={texts.u_destroy_account_alert_title}
      content={texts.u_destroy_account_alert_detail}
      primaryButtonTitle={texts.u_destroy}
      primaryButtonCallback={{ onPress: onConfirm, clickEvent: { key: confirm } }}
      secondaryButtonTitle={texts.u_cancel}
      secondaryButtonCallback={{ onPress: onCancel, clickEvent: { key: cancel } }}
    />
  );
}
