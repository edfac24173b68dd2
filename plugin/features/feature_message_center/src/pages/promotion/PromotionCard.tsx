import { Text } from '@norvane/sdk/src/common/Text';
import type { MessageItem } from '@norvane/sdk/src/messages/MessageItem';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { ListGroup } from '@norvane/ui/src/list/ListGroup';
import { useBarStyles } from '@norvane/ui/src/page/useBarStyles';
import { borderRadius, iconSize, spacing } from '@norvane/ui/src/theme/scales';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import { Image, StyleSheet, View } from 'react-native';
import { itemStyle } from '../../messageList/MessageListFrame';
import { MessageText } from '../../messageList/MessageText';
import { ClickID } from '../../shell/ClickID';
import { nativeNavigator } from '../../shell/nativeNavigator';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { AutoAspectImage } from './AutoAspectImage';

interface Props {
  message: MessageItem;
  index: number;
  count: number;
}

/** A promotion with its picture. A tap opens the offer. */
export function PromotionCard({ message, index, count }: Props) {
  const { id, type, subtitle, picture, jumpAddress } = message;
  return (
    <ListGroup style={itemStyle} paddingVertical={spacing.spacing_4}>
      <QXTouchableOpacity
        accessibilityRole={jumpAddress ? 'button' : undefined}
        style={styles.content}
        clickEvent={{ page: 'MarketinglistClicked', key: ClickID.clickBanner, params: { id, type } }}
        onPress={() => nativeNavigator.promotionDetail(jumpAddress)}
      >
        <MessageText message={message} explain={subtitle} index={index} count={count} isInButton />
        <View style={styles.block}>
          {picture ? (
            <AutoAspectImage
              key={picture}
              source={{ uri: picture }}
              resizeMode="contain"
              style={styles.picture}
            />
          ) : null}
        </View>
        {jumpAddress ? <Details /> : null}
      </QXTouchableOpacity>
    </ListGroup>
  );
}

/** The line "details" with an arrow, for promotions that open something. */
function Details() {
  const { details } = useTexts(localizationStrings);
  const { colors, images } = useUIThemeStore(store => store.theme);
  const { row, backIcon } = useBarStyles();
  return (
    <View style={[row, styles.details]}>
      <Text style={[textStyle.body2Regular, { color: colors.Labels.Secondary }]}>{details}</Text>
      <Image source={images.Arrow} style={[styles.arrow, backIcon]} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: spacing.spacing_16 },
  block: { marginHorizontal: spacing.spacing_20, marginBottom: spacing.spacing_12 },
  picture: { width: '100%', borderRadius: borderRadius.radius_12 },
  details: { marginHorizontal: spacing.spacing_20 },
  arrow: {
    width: iconSize.iconSize_12,
    height: iconSize.iconSize_12,
    marginHorizontal: spacing.spacing_5,
  },
});
