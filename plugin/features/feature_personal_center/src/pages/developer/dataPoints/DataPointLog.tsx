/*
 * Shows the entries of a log in the order given, each with its time, a colored tag for its type, a
 * message and selectable JSON text. The list has a height limit and scrolls within the page.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useColors } from '../../../shell/theme/ThemeStore';
import { monospaced } from '../monospaced';
import { Row } from '../Row';
import { Section } from '../Section';
import { stateColors } from '../stateColors';
import type { LogEntry } from './logEntry';

/**
 * Needs a label and a color for each `type` of a `LogEntry`. `as const` keeps the pairs as tuples,
 * so that `Entry` can take them apart with exact types.
 */
const tags = {
  send: ['[发送]', stateColors.orange],
  receive: ['[接收]', stateColors.green],
  load: ['[加载]', stateColors.blue],
} as const;

/** What a device has sent and received. The log scrolls by itself, so that the page stays short. */
export function DataPointLog({ log }: { log: LogEntry[] }) {
  return (
    <Section title={`DP实时日志 (${log.length}条)`}>
      <ScrollView nestedScrollEnabled style={styles.scroll}>
        {log.map(entry => (
          <Entry key={entry.id} {...entry} />
        ))}
      </ScrollView>
    </Section>
  );
}

/**
 * New entries come in at the front. Since the key is the entry's id and the spread props are plain
 * strings and numbers, `memo` finds the older entries unchanged and renders just the new one.
 */
const Entry = memo(function Entry({ timestamp, type, message, data }: LogEntry) {
  const { pageMainTextColor, pageMainLightTextColor, updateBorder } = useColors();
  const [tag, color] = tags[type];
  return (
    <View style={[styles.entry, { borderColor: updateBorder }]}>
      <Row style={styles.apart}>
        <Text style={[monospaced, { color: pageMainLightTextColor }]}>{timestamp}</Text>
        <Text style={[textStyle.caption1Bold, { color }]}>{tag}</Text>
      </Row>
      <Text style={[textStyle.body2Regular, { color: pageMainTextColor }]}>{message}</Text>
      <Text selectable style={[monospaced, styles.code, { color: pageMainTextColor }]}>
        {data}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  scroll: { maxHeight: 500 },
  entry: { paddingVertical: 8, gap: 4, borderBottomWidth: StyleSheet.hairlineWidth },
  apart: { justifyContent: 'space-between' },
  code: { textAlign: 'left' },
});
