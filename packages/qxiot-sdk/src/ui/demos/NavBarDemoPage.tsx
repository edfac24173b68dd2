/*
 * Lets a page change the bar above it while it is shown. `withNavBar` hands the page a `navbar`,
 * and the buttons pass new titles, colours and handlers to its `setParams`. The last button pushes
 * the same route again with a title made from a counter that all these pages share.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { type NavBarPageProps, withNavBar } from '../screen/withNavBar';
import { StyleLib } from '../style/StyleLib';
import { DemoButton } from './DemoButton';
import type { DemoProps } from './DemoNavigation';

/** How many pages have been opened with the last button, on any page of this kind. */
let navbarDemoPageCount = 0;

export const NavBarDemoPage = withNavBar(NavBarDemo, { title: 'Navbar Demo', backgroundColor: 'red' });

function NavBarDemo({ navigation, navbar }: DemoProps & NavBarPageProps) {
  // Reads the current props when it runs, so the effect below needs no dependencies and runs just
  // once for each page.
  const begin = useEffectEvent(() => {
    console.log('demo page  -- navigation state', navbar, navigation.state);
    // A page opened without a title shows the count so far, so the first one is "Page-0".
    navbar.setParams({ title: navigation.state.params?.title ?? `Page-${navbarDemoPageCount}` });
  });
  useEffect(() => begin(), []);
  const open = () => {
    // Counts before the push, so the first page opened this way is "param -- 1".
    navbarDemoPageCount += 1;
    navigation.push('NavBarDemoPage', { title: `param -- ${navbarDemoPageCount}` });
  };
  // Returns a handler, so nothing is logged until the bar is pressed.
  const say = (text: string) => () => console.log(`${text},overwrite in logic page`);
  return (
    <View style={[styles.body, { backgroundColor: StyleLib.color.system.background.component }]}>
      <DemoButton title="改变标题" onPress={() => navbar.setParams({ title: '新的标题' })} />
      <DemoButton title="改变背景色" onPress={() => navbar.setParams({ backgroundColor: 'green' })} />
      <DemoButton title="改变右侧按钮" />
      <DemoButton
        title="设置左侧按钮点击事件"
        onPress={() => navbar.setParams({ onPressLeft: say('点击了返回按钮') })}
      />
      <DemoButton
        title="设置Title点击事件"
        onPress={() => navbar.setParams({ onPressTitle: say('点击了标题') })}
      />
      <DemoButton title="跳转页面传参" onPress={open} />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start' },
});
