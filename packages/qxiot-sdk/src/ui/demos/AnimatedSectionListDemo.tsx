import { Text } from '@norvane/sdk/src/common/Text';
import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PureTextButton } from '../buttons/buttons';
import { AnimatedSectionList, type AnimatedSectionListHandle } from '../list/AnimatedSectionList';
import { DemoHeading } from './DemoHeading';
import type { DemoProps } from './DemoNavigation';
import { useRouteTitle } from './useRouteTitle';

const rooms = ['客厅', '厨房', '卧室', '书房', '阳台'];
const works = ['扫地', '拖地', '除尘', '消毒', '洗拖布'];

/** Some rows are the same in each section, the second among them. */
const sections = rooms.map(room => ({
  data: [`${room}清洁`, '全屋清洁', ...works.map(work => `${room}${work}`), '回充', '集尘', '烘干'],
}));

export function AnimatedSectionListDemo({ navigation }: DemoProps) {
  useRouteTitle(navigation);
  const list = useRef<AnimatedSectionListHandle>(null);
  const { width } = useWindowDimensions();
  return (
    <View style={styles.page}>
      <DemoHeading title="AnimatedSectionListDemo" />
      <AnimatedSectionList
        ref={list}
        sections={sections}
        renderSectionHeader={() => <Text style={styles.header}>Section</Text>}
        style={[styles.list, { width }]}
      />
      <PureTextButton
        title="Navigate to Item"
        textColor="white"
        onPress={() => list.current?.navigateToItem(1, 1)}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // On a low screen it leaves the button in view.
  list: { flexGrow: 0, flexShrink: 1, height: 500, backgroundColor: 'white' },
  header: { height: 30, lineHeight: 30, backgroundColor: 'red' },
  button: { height: 44, backgroundColor: 'blue' },
});
