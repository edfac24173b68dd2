import { Text } from '@norvane/sdk/src/common/Text';
import { SafePressable } from '@norvane/sdk/src/common/touchables';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { formatString } from '@norvane/sdk/src/text/formatString';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { localizationStrings } from '../../shell/strings/localizationStrings';

interface Props {
  indexList: string[];
  onSelect(entry: string): void;
}

/** Jumps to a section. It stays on the right in every language. */
export const IndexBar = memo(
  ({ indexList, onSelect }: Props) => {
    const { a11y_jump_to_group } = useTexts(localizationStrings);
    return (
      <View style={styles.bar}>
        {indexList.map(entry => (
          <SafePressable
            key={entry}
            accessibilityRole="button"
            accessibilityLabel={formatString(a11y_jump_to_group, entry)}
            hitSlop={{ top: 4, bottom: 4, left: 10, right: 10 }}
            style={styles.entry}
            onPress={() => onSelect(entry)}
          >
            <Text style={styles.letter}>{entry}</Text>
          </SafePressable>
        ))}
      </View>
    );
  },
  (before, now) => before.indexList.join() === now.indexList.join() && before.onSelect === now.onSelect,
);

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 100, right: -20, bottom: 24, width: 10, justifyContent: 'center' },
  // On a low phone the letters move closer together.
  entry: { flexShrink: 1, justifyContent: 'center' },
  letter: { fontSize: 10, paddingVertical: 2, textAlign: 'center', color: '#007AFF' },
});
