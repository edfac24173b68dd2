import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import Clipboard from '@react-native-clipboard/clipboard';
import { ProfileDetailPageClickEventID as Click } from '../../../shell/clickEvents';
import { localizationStrings, say } from '../../../shell/strings/localizationStrings';
import { useImages } from '../../../shell/theme/ThemeStore';
import { useInfoStore } from '../../../shell/user/useInfoStore';
import { IconLine } from './IconLine';

/** The id of the account, which support asks for. A press copies it. */
export function AccountId() {
  const { u_account, a11y_copy_button } = useTexts(localizationStrings);
  const { copyUid } = useImages();
  const color = useUIThemeStore(store => store.theme.colors.Labels.Tertiary);
  const id = useInfoStore(store => store.qxuid);

  function copy(): void {
    try {
      Clipboard.setString(id);
    } catch (error) {
      // Some phones with HarmonyOS have no clipboard for apps.
      QXLog.warn('AccountId', 'the clipboard is closed', error);
      return;
    }
    useToastStore.getState().showToast(say('u_copySuccess'));
  }

  return (
    <IconLine
      text={`${u_account}:${id}`}
      textStyle={[textStyle.caption1Regular, { color }]}
      icon={copyUid}
      iconSize={12}
      accessibilityLabel={`${u_account}: ${id} ${a11y_copy_button}`}
      disabled={!id}
      onPress={copy}
      clickKey={Click.profile_detail_copy_account_id}
    />
  );
}
