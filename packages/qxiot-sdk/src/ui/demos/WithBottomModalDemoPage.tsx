/*
 * Opens a bottom sheet as soon as the page appears. The page draws nothing else: it mounts the
 * sheet and calls `show` through its ref.
 */
import { useEffect, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { type BottomModalHandle, withBottomModal } from '../overlay/withBottomModal';
import { withNavBar } from '../screen/withNavBar';
import { MessageView } from './MessageView';

/**
 * Wrapped once, outside any component. Wrapping during a render would make a new type each time
 * and remount the sheet.
 */
const Sheet = withBottomModal(({ message }: { message: string }) => {
  const { width, height } = useWindowDimensions();
  // On a low screen it leaves a place for the tap that closes it.
  const style = { width, height: 500, maxHeight: height * 0.85, backgroundColor: 'red' };
  return <MessageView message={message} style={style} />;
});

export const WithBottomModalDemoPage = withNavBar(BottomModalDemo, { title: 'withBottomModalDemo' });

function BottomModalDemo() {
  const sheet = useRef<BottomModalHandle>(null);
  // React sets refs before it runs effects, so the handle is there by now.
  useEffect(() => {
    console.log('BottomModal demo', sheet.current);
    sheet.current?.show();
  }, []);
  return <Sheet ref={sheet} isModal message="hoc bottom modal" onClose={() => console.log('Closed')} />;
}
