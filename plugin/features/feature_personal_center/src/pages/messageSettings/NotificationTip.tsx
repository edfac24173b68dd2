import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { QXSystemSettingType } from '@norvane/sdk/src/host/QXPluginPermissions';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import { Image } from 'react-native';
import { openSetting } from '../../shell/permissions/permissions';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useColors, useImages } from '../../shell/theme/ThemeStore';
import { useIsShowNotifiTips } from './useIsShowNotifiTips';

/** Shown while the phone doesn't let the app notify. A press opens the phone's settings for that. */
export function NotificationTip() {
  const { u_notification_permission_tips } = useTexts(localizationStrings);
  const { messagePermissionBack, messagePermissionMainText } = useColors();
  const { messageSetArrow } = useImages();
  const styles = useRTLCommonStyles(layout('row', 1), layout('row-reverse', -1));
  if (!useIsShowNotifiTips()) return null;
  return (
    <QXTouchableOpacity
      accessibilityRole="button"
      style={[styles.row, { backgroundColor: messagePermissionBack }]}
      onPress={() => openSetting(QXSystemSettingType.app_details)}
    >
      <Text style={[textStyle.body2Regular, styles.text, { color: messagePermissionMainText }]}>
        {u_notification_permission_tips}
      </Text>
      <Image source={messageSetArrow} style={styles.arrow} />
    </QXTouchableOpacity>
  );
}

const layout = (flexDirection: 'row' | 'row-reverse', scaleX: number) =>
  ({
    row: {
      flexDirection,
      alignItems: 'center',
      gap: 8,
      marginHorizontal: 16,
      marginBottom: 16,
      padding: 16,
      borderRadius: 16,
    },
    text: { flex: 1 },
    arrow: { width: 12, height: 12, transform: [{ scaleX }] },
  }) as const;
