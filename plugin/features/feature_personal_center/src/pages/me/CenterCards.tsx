import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { QXProfileTurboModule } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { roomForMarks } from '@norvane/ui/src/theme/roomForMarks';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useColors, useImages } from '../../shell/theme/ThemeStore';
import { useCenters } from './centersStore';

/** The ways into the maker's shop. The service centre shows only beside the member centre. */
export function CenterCards() {
  const { appconfigMember, appconfigService } = useCenters();
  const { member_center, service_center } = useTexts(localizationStrings);
  const images = useImages();
  const colors = useColors();
  const styles = useRTLCommonStyles(leftToRight, rightToLeft);
  if (!appconfigMember?.enabled) return null;
  const hasService = Boolean(appconfigService?.enabled);
  return (
    <View style={styles.row}>
      <CenterCard
        name={member_center}
        target={appconfigMember.target}
        icon={images.memberCenterBack}
        background={hasService ? images.memberBack : images.memberBackLong}
        decoration={hasService ? undefined : images.memberBacVip}
        borderColor={colors.memberCenterBorder}
      />
      {appconfigService?.enabled ? (
        <CenterCard
          name={service_center}
          target={appconfigService.target}
          icon={images.menuServiceCenter}
          background={images.menuServiceBack}
          borderColor={colors.serverCenterBorder}
        />
      ) : null}
    </View>
  );
}

interface CardProps {
  name: string;
  target: string;
  icon: ImageSourcePropType;
  background: ImageSourcePropType;
  /** A picture in the half of the card that the name doesn't fill. */
  decoration?: ImageSourcePropType;
  borderColor: string;
}

function CenterCard({ name, target, icon, background, decoration, borderColor }: CardProps) {
  const { pageMainTextColor } = useColors();
  const styles = useRTLCommonStyles(leftToRight, rightToLeft);
  return (
    <QXTouchableOpacity
      style={[styles.card, { borderColor }]}
      accessibilityRole="button"
      accessibilityLabel={name}
      onPress={() => tellHost(() => QXProfileTurboModule?.gotoMemberAndServiceCenter(target))}
    >
      <Image source={background} style={styles.background} resizeMode="stretch" />
      {decoration ? <Image source={decoration} style={styles.decoration} resizeMode="contain" /> : null}
      <Image source={icon} style={styles.icon} />
      <Text style={[textStyle.body1Regular_h12x, styles.name, { color: pageMainTextColor }]}>{name}</Text>
    </QXTouchableOpacity>
  );
}

const layout = (isRTL: boolean) =>
  StyleSheet.create({
    row: {
      flexDirection: isRTL ? 'row-reverse' : 'row',
      gap: 16,
      marginTop: 16,
      marginHorizontal: 16,
    },
    card: {
      flex: 1,
      minHeight: 96,
      gap: 10,
      padding: 16,
      borderWidth: 1,
      borderRadius: 16,
      overflow: 'hidden',
      alignItems: isRTL ? 'flex-end' : 'flex-start',
    },
    background: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
    decoration: {
      position: 'absolute',
      top: 0,
      [isRTL ? 'left' : 'right']: 0,
      width: '50%',
      height: '100%',
      transform: [{ scaleX: isRTL ? -1 : 1 }],
    },
    icon: { width: 32, height: 32 },
    name: { maxWidth: '100%', ...roomForMarks },
  });

const leftToRight = layout(false);
const rightToLeft = layout(true);
