import { Text } from '@norvane/sdk/src/common/Text';
import { SafePressable } from '@norvane/sdk/src/common/touchables';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { formatString } from '@norvane/sdk/src/text/formatString';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { localizationStrings } from '../../shell/strings/localizationStrings';

interface Props {
  indexList: string[];
  onSelect(entry: string): void;
}

/** The least height of a letter. */
const lowestEntry = 13;
const { above, below } = { above: 100, below: 24 };

/** A column of letters for jumping to a section. It is on the right in every language. */
export const IndexBar = memo(
  ({ indexList, onSelect }: Props) => {
    const { a11y_jump_to_group } = useTexts(localizationStrings);
    const [height, setHeight] = useState(0);
    return (
      <View
        style={[styles.bar, { paddingTop: spaceAbove(indexList.length, height) }]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        {thatFit(indexList, height).map(entry => (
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

/** On low screens, the letters also use the space above them. */
const spaceAbove = (count: number, height: number) =>
  Math.max(0, Math.min(above, height - below - count * lowestEntry));

/**
 * The letters to show. If there isn't room for all, it is the first, the last and some in regular steps between them.
 */
function thatFit(entries: string[], height: number): string[] {
  const room = Math.floor((height - below) / lowestEntry);
  if (room >= entries.length) return entries;
  const step = (entries.length - 1) / Math.max(1, room - 1);
  return Array.from({ length: Math.max(0, room) }, (_, at) => entries[Math.round(at * step)] ?? '');
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    right: -20,
    bottom: 0,
    width: 10,
    paddingBottom: below,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  // On low screens, the letters are closer together.
  entry: { flexShrink: 1, minHeight: lowestEntry, justifyContent: 'center' },
  letter: { fontSize: 10, paddingVertical: 2, textAlign: 'center', color: '#007AFF' },
});
