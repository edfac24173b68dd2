import type { MessageDeviceItem } from '@norvane/sdk/src/messages/MessageStateUseCase';
import { markSession } from '@norvane/sdk/src/session/markSession';
import { noticeUserInTime } from '@norvane/sdk/src/session/noticeUserInTime';
import { ListPhotoSelectItem } from '@norvane/ui/src/list/ListSelectItem';
import { borderRadius, spacing } from '@norvane/ui/src/theme/scales';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import { StyleSheet, View } from 'react-native';
import { ClickID } from '../../shell/ClickID';
import { useDevicePicture } from '../../shell/useDevicePicture';
import { useMessageNavigation } from '../../shell/useMessageNavigation';

interface Props {
  device: MessageDeviceItem;
  index: number;
  count: number;
}

/** A device, with a red dot if it has new messages. All rows together look like one card. */
export function DeviceRow({ device: { deviceId, name, unread, picture }, index, count }: Props) {
  const backgroundColor = useUIThemeStore(store => store.theme.colors.Backgrounds.Tertiary);
  const { navigate, isFocused } = useMessageNavigation();
  const open = async () => {
    const isSameUser = markSession();
    await noticeUserInTime();
    // If another user has signed in, this device is no longer theirs to open. And another row may have been tapped.
    if (isSameUser() && isFocused()) {
      navigate('DeviceMessage', { duid: deviceId, name, devicesPicture: picture });
    }
  };
  return (
    <View
      style={[
        styles.row,
        { backgroundColor },
        index === 0 && styles.first,
        index === count - 1 && styles.last,
      ]}
    >
      <ListPhotoSelectItem
        {...useDevicePicture(picture)}
        title={name}
        badgeShow={unread}
        listItemIndex={index}
        listNumber={count}
        listItemStyle={styles.clear}
        clickEvent={{ key: ClickID.clickDevice }}
        onPress={open}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginHorizontal: spacing.spacing_16 },
  first: {
    paddingTop: spacing.spacing_8,
    borderTopLeftRadius: borderRadius.radius_20,
    borderTopRightRadius: borderRadius.radius_20,
  },
  last: {
    paddingBottom: spacing.spacing_8,
    borderBottomLeftRadius: borderRadius.radius_20,
    borderBottomRightRadius: borderRadius.radius_20,
  },
  clear: { backgroundColor: 'transparent' },
});
