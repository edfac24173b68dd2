import { Text } from '@norvane/sdk/src/common/Text';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import bin from '../assets/images/general/ic_search_setting_delete.png';
import { PureImageButton } from '../buttons/buttons';
import { UIHelper } from '../screen/UIHelper';
import { colorsLight } from '../style/colors';
import { StyleLib } from '../style/StyleLib';

interface TagCloudProps {
  title: string;
  items: string[];
  onTagPress?: (item: string) => void;
  /** Called by the delete button beside the title, which is always there. */
  onPressDelete?: () => void;
  /** Doesn't follow the language by itself: pass `ConfigLoader.isRTL`. */
  isRTL?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /** The style of each tag. It has to include the distance to the next one. */
  itemStyle?: StyleProp<ViewStyle>;
  tagTextStyle?: StyleProp<TextStyle>;
}

/** Short texts that can be tapped, on as many lines as they take. */
export function TagCloud({
  title,
  items,
  onTagPress,
  onPressDelete,
  isRTL = false,
  ...props
}: TagCloudProps) {
  const { text } = StyleLib.color;
  const flexDirection = UIHelper.RTL.rowFlexDirection(isRTL);
  return (
    <View style={props.style}>
      <View style={[styles.head, { flexDirection }]}>
        <Text role="heading" style={[styles.title, { color: text.level1 }, props.titleStyle]}>
          {title}
        </Text>
        <PureImageButton
          image={bin}
          accessibilityLabel={title}
          imageWidth={16}
          imageHeight={16}
          imageStyle={{ tintColor: text.level3 }}
          hitSlop={12}
          onPress={onPressDelete}
          style={styles.bin}
        />
      </View>
      <View style={[styles.tags, { flexDirection }]}>
        {items.map((item, at) => (
          <QXTouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: a text may stand twice.
            key={at}
            accessibilityRole="button"
            debounceClick={false}
            onPress={() => onTagPress?.(item)}
            style={[styles.tag, props.itemStyle]}
          >
            <Text style={[styles.text, props.tagTextStyle]}>{item}</Text>
          </QXTouchableOpacity>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { justifyContent: 'space-between', marginBottom: 4 },
  title: { flexShrink: 1, fontSize: 16, fontWeight: '600' },
  bin: { alignSelf: 'flex-start', width: 16, height: 16, marginTop: 4, backgroundColor: 'transparent' },
  tags: { flexWrap: 'wrap' },
  tag: {
    maxWidth: '100%',
    marginTop: 12,
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: 16,
    borderWidth: 0.3,
    borderColor: '#eeeeee',
    backgroundColor: 'white',
  },
  text: { fontSize: 14, lineHeight: 20, color: colorsLight.text.level1 },
});
