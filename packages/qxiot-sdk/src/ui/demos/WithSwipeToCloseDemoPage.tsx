/*
 * Shows a panel at the bottom of the page that closes when it is swiped down. `withSwipeToClose`
 * adds the gesture to the plain `MessageView`.
 */
import { StyleSheet, View } from 'react-native';
import { withSwipeToClose } from '../overlay/withSwipeToClose';
import { withNavBar } from '../screen/withNavBar';
import { MessageView } from './MessageView';

const Panel = withSwipeToClose(MessageView);

export const WithSwipeToCloseDemoPage = withNavBar(
  () => (
    <View style={styles.page}>
      <Panel message="Swipe down to close" style={styles.panel} onClose={() => console.log('Closed')} />
    </View>
  ),
  { title: 'withSwipeToCloseDemo' },
);

/**
 * `flex-end` puts the panel at the bottom, and `maxHeight` keeps it within a page lower than 500.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  panel: { height: 500, maxHeight: '100%', borderRadius: 10, backgroundColor: 'green' },
});
