/*
 * Shows a short and a long toast, and turns the screen so that both can be seen in either
 * orientation. The buttons call the one `Toast` at the end of the page through its ref.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Orientation from 'react-native-orientation-locker';
import { Toast, type ToastHandle } from '../overlay/Toast';
import { DemoButton } from './DemoButton';
import type { DemoProps } from './DemoNavigation';
import { useRouteTitle } from './useRouteTitle';

const long = '这是一个比较长的toast，它有好几十个字，一行放不下，所以会在气泡里换行，用来观察多行文字的样子';

export function ToastDemoPage({ navigation }: DemoProps) {
  useRouteTitle(navigation);
  // Null until the toast is mounted, hence the `?.` in the handlers.
  const toast = useRef<ToastHandle>(null);
  return (
    <View style={styles.buttons}>
      <DemoButton title="短Toast" onPress={() => toast.current?.toast('这是一个比较短的toast')} />
      <DemoButton title="长Toast" onPress={() => toast.current?.toast(long)} />
      <DemoButton title="切换横屏" onPress={() => Orientation.lockToLandscape()} />
      <DemoButton title="切换竖屏" onPress={() => Orientation.lockToPortrait()} />
      <Toast ref={toast} />
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', flexWrap: 'wrap' } });
