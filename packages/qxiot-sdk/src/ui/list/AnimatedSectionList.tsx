import { Text } from '@norvane/sdk/src/common/Text';
import { useTimer } from '@norvane/sdk/src/common/useTimer';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  SectionList,
  type SectionListData,
  type SectionListProps,
  StyleSheet,
  useAnimatedValue,
} from 'react-native';

export interface AnimatedSectionListHandle {
  /** Scrolls to an item and lets it fade in. If there is no such item, nothing happens. */
  navigateToItem(sectionIndex?: number, itemIndex?: number): void;
}

interface Place {
  sectionIndex: number;
  itemIndex: number;
}

type Props<Item, Section> = Omit<SectionListProps<Item, Section>, 'ref'> & {
  ref?: Ref<AnimatedSectionListHandle>;
};

const retryMs = 100;

export function AnimatedSectionList<Item, Section = { data: Item[] }>({
  ref,
  sections,
  renderItem,
  ...props
}: Props<Item, Section>) {
  const list = useRef<SectionList<Item, Section>>(null);
  const [target, setTarget] = useState<Place>();
  const opacity = useAnimatedValue(0);
  const retry = useTimer();
  const sought = useRef<Place>(undefined);

  const go = (place: Place) => {
    if (!hasItem(sections, place)) return;
    sought.current = place;
    opacity.setValue(0);
    setTarget(place);
    Animated.timing(opacity, { toValue: 1, duration: 1000, useNativeDriver: true }).start(
      ({ finished }) => finished && setTarget(undefined),
    );
    const { sectionIndex, itemIndex } = place;
    // Here, the index 0 means the section's header.
    list.current?.scrollToLocation({ sectionIndex, itemIndex: itemIndex + 1, animated: true });
  };

  useImperativeHandle(ref, () => ({
    navigateToItem: (sectionIndex = -1, itemIndex = -1) => go({ sectionIndex, itemIndex }),
  }));

  const fading = target && sections[target.sectionIndex]?.data[target.itemIndex];
  return (
    <SectionList
      // The position of a row is unknown until it was drawn once. So this scrolls as far as possible, which draws more
      // rows, and tries again.
      onScrollToIndexFailed={({ highestMeasuredFrameIndex, averageItemLength }) => {
        // The item only fades in when it is reached.
        setTarget(undefined);
        const y = highestMeasuredFrameIndex * averageItemLength;
        list.current?.getScrollResponder()?.scrollTo({ y, animated: false });
        retry.start(() => sought.current && go(sought.current), retryMs);
      }}
      {...props}
      ref={list}
      sections={sections}
      renderItem={info => (
        <Animated.View style={{ opacity: target && info.item === fading ? opacity : 1 }}>
          {renderItem?.(info) ?? <Text style={styles.plain}>{String(info.item)}</Text>}
        </Animated.View>
      )}
    />
  );
}

const hasItem = <Item, Section>(
  sections: readonly SectionListData<Item, Section>[],
  { sectionIndex, itemIndex }: Place,
) => itemIndex >= 0 && itemIndex < (sections[sectionIndex]?.data.length ?? 0);

const styles = StyleSheet.create({ plain: { fontSize: 16, color: 'red' } });
