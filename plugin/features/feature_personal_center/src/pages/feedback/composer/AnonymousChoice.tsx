import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import { Image, View } from 'react-native';
import { localizationStrings } from '../../../shell/strings/localizationStrings';
import { useColors, useImages } from '../../../shell/theme/ThemeStore';

interface Props {
  isChosen: boolean;
  onChange: (isChosen: boolean) => void;
}

/** Whether the maker learns who writes. */
export function AnonymousChoice({ isChosen, onChange }: Props) {
  const { feedback_anonymous, feedback_anonymous_desc } = useTexts(localizationStrings);
  const { pageMainTextColor, pageSubTextColor } = useColors();
  const { feedbackSelect, setUnselect } = useImages();
  const styles = useRTLCommonStyles(layout('row', 'left'), layout('row-reverse', 'right'));
  return (
    <View>
      <QXTouchableOpacity
        accessibilityRole="checkbox"
        aria-checked={isChosen}
        accessibilityLabel={feedback_anonymous}
        hitSlop={10}
        onPress={() => onChange(!isChosen)}
        style={styles.choice}
      >
        <Image source={isChosen ? feedbackSelect : setUnselect} style={styles.mark} />
        <Text style={[textStyle.body2Regular, styles.title, { color: pageMainTextColor }]}>
          {feedback_anonymous}
        </Text>
      </QXTouchableOpacity>
      <Text style={[textStyle.caption1Regular, styles.explanation, { color: pageSubTextColor }]}>
        {feedback_anonymous_desc}
      </Text>
    </View>
  );
}

const layout = (flexDirection: 'row' | 'row-reverse', textAlign: 'left' | 'right') =>
  ({
    choice: { flexDirection, alignItems: 'center', gap: 8 },
    mark: { width: 16, height: 16 },
    title: { flexShrink: 1 },
    explanation: { textAlign, lineHeight: 17, marginTop: 4, marginBottom: 16 },
  }) as const;
