import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import { Image, StyleSheet, View } from 'react-native';
import { useColors, useImages } from '../../shell/theme/ThemeStore';
import { useProfileNavigation } from '../../shell/useProfileNavigation';
import { Avatar } from '../../shell/user/Avatar';
import { useInfoStore } from '../../shell/user/useInfoStore';
import { useHasUser } from '../../shell/user/useUid';

/** Who is signed in. Without a user there is no profile to open. */
export function MeHeader() {
  const navigation = useProfileNavigation();
  const hasUser = useHasUser();
  const { qxuid, nickname, avatarurl } = useInfoStore();
  const { pageMainTextColor } = useColors();
  const { avtarNameArrow } = useImages();
  const styles = useRTLCommonStyles(leftToRight, rightToLeft);
  return (
    <QXTouchableOpacity
      style={styles.header}
      activeOpacity={0.5}
      disabled={!hasUser}
      accessibilityRole="button"
      accessibilityLabel={nickname ?? ''}
      onPress={() => navigation.navigate('QXProfileDetail')}
    >
      {/* Keeps its room while nothing is known of the user, so that the name doesn't jump. */}
      <View style={styles.avatar}>{avatarurl || !qxuid ? <Avatar url={avatarurl} /> : null}</View>
      {qxuid ? (
        <View style={styles.line}>
          <Text
            numberOfLines={1}
            style={[textStyle.headline3Bold, styles.name, { color: pageMainTextColor }]}
          >
            {nickname}
          </Text>
          <Image source={avtarNameArrow} style={styles.arrow} />
        </View>
      ) : null}
    </QXTouchableOpacity>
  );
}

const layout = (isRTL: boolean) =>
  StyleSheet.create({
    header: {
      height: 128,
      marginTop: 109,
      marginLeft: isRTL ? 16 : 32,
      marginRight: isRTL ? 32 : 16,
      alignItems: isRTL ? 'flex-end' : 'flex-start',
    },
    avatar: { height: 80, marginTop: 4 },
    line: {
      flexDirection: isRTL ? 'row-reverse' : 'row',
      alignItems: 'center',
      gap: 4,
      maxWidth: '100%',
      marginTop: 8,
      [isRTL ? 'marginRight' : 'marginLeft']: 5,
    },
    name: { flexShrink: 1 },
    arrow: { width: 12, height: 12, transform: [{ scaleX: isRTL ? -1 : 1 }] },
  });

const leftToRight = layout(false);
const rightToLeft = layout(true);
