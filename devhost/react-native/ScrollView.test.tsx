/*
 * Sends touch and mouse input through the browser's debugging protocol, so that the browser itself
 * scrolls, flings and clicks. The tests then check what the lists report or where they end up: the
 * order of scroll events, the page in view, the place of a header and the height of a content.
 */
import { createRef } from 'react';
import { FlatList, Pressable, ScrollView, SectionList, Text, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { cdp, page } from 'vitest/browser';
import { draw } from '../testing/draw';

/** Swipes up with a finger. Without `flings`, the finger stops before it is lifted. */
async function swipe(flings: boolean): Promise<void> {
  let timestamp = Date.now() / 1000;
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', after: number, y?: number) => {
    timestamp += after;
    const touchPoints = y === undefined ? [] : [{ x: 100, y }];
    return cdp().send('Input.dispatchTouchEvent', { type, touchPoints, timestamp });
  };
  // Listens before the first touch, so that the event can't be missed. This listener on the
  // document runs before those of the list, and the timeout lets them finish.
  const rests = new Promise(resolve =>
    document.addEventListener('scrollend', () => setTimeout(resolve), { capture: true, once: true }),
  );
  await touch('touchStart', 0, 250);
  for (let y = 240; y >= 100; y -= 20) await touch('touchMove', 0.01, y);
  // Eight moves of 20 pixels, 10 ms apart, make a fast swipe. A pause of one second before lifting
  // leaves no speed for a fling.
  await touch('touchEnd', flings ? 0.01 : 1);
  await rests;
}

// Without a fling, the movement is over for the list when the finger lifts, so a later scrollend
// tells nothing.
test.each([
  [true, ['drag', 'let go', 'move on', 'rest']],
  [false, ['drag', 'let go']],
])('a list that is flung: %s tells %s', async (flings, expected) => {
  const moments: string[] = [];
  const tell = (moment: string) => () => moments.push(moment);
  draw(
    <View style={{ height: 300 }}>
      <FlatList
        data={Array.from({ length: 100 }, (_, row) => row)}
        renderItem={() => <View style={{ height: 50 }} />}
        onScrollBeginDrag={tell('drag')}
        onScrollEndDrag={tell('let go')}
        onMomentumScrollBegin={tell('move on')}
        onMomentumScrollEnd={tell('rest')}
      />
    </View>,
  );
  await swipe(flings);
  expect(moments).toEqual(expected);
});

test('the mouse turns pages by a swipe, and presses what is on them', async () => {
  const press = vi.fn();
  const pages = createRef<ScrollView>();
  draw(
    <ScrollView ref={pages} horizontal pagingEnabled style={{ width: 200, height: 100 }}>
      {['One', 'Two', 'Three'].map(text => (
        <Pressable key={text} onPress={() => press(text)} style={{ width: 200, height: 100 }} />
      ))}
    </ScrollView>,
  );
  const drag = async (way: number) => {
    const mouse = (type: 'mousePressed' | 'mouseMoved' | 'mouseReleased', x: number) =>
      cdp().send('Input.dispatchMouseEvent', { type, x, y: 50, button: 'left', clickCount: 1 });
    await mouse('mousePressed', 100);
    await mouse('mouseMoved', 100 + way);
    await mouse('mouseReleased', 100 + way);
  };
  const place = () => (pages.current as unknown as HTMLElement).scrollLeft;
  // From 100 to 40, the mouse moves 60 pixels to the left, which scrolls forward by one page of
  // 200.
  await drag(-60);
  await expect.poll(place).toBe(200);
  // Two pixels are below the 20 that count as a swipe, so this remains a click on page Two.
  await drag(2);
  await drag(60);
  await expect.poll(place).toBe(0);
  expect(press.mock.calls).toEqual([['Two']]);
});

test('the first place of a section is its header', async () => {
  const list = createRef<SectionList>();
  draw(
    <View style={{ height: 300 }}>
      <SectionList
        ref={list}
        sections={['A', 'B', 'C', 'D'].map(title => ({ title, data: [1, 2, 3, 4] }))}
        renderItem={() => <View style={{ height: 50 }} />}
        renderSectionHeader={({ section }) => <Text>{section.title}</Text>}
      />
    </View>,
  );
  const topOf = (title: string) =>
    page.getByText(title, { exact: true }).element().getBoundingClientRect().top;
  await expect.element(page.getByText('C', { exact: true })).toBeInTheDocument();
  const top = topOf('A');
  const headerAfterJump = () => {
    list.current?.scrollToLocation({ sectionIndex: 2, itemIndex: 0, animated: false });
    return topOf('C');
  };
  // Each poll jumps again before it measures. C must end where A's header stood before the first
  // jump.
  await expect.poll(headerAfterJump).toBeCloseTo(top, 0);
});

test('a touch area that reaches beyond the content is nothing to scroll to', () => {
  const { page: drawn } = draw(
    <View style={{ height: 100 }}>
      <ScrollView>
        <Pressable hitSlop={20} style={{ height: 100 }} />
      </ScrollView>
    </View>,
  );
  // The area ends 20 pixels below a content of 100. If it counted as content, the height would be
  // 120.
  const scroller = drawn.firstElementChild?.firstElementChild;
  expect(scroller?.scrollHeight).toBe(100);
});
