import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { useKeyboardHeight } from '@norvane/ui/src/page/useKeyboardHeight';
import { type ReactNode, useState } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { CorvPageBackground } from './CorvPageBackground';
import { KeyboardDismissView } from './KeyboardDismissView';

interface Props {
  children: ReactNode;
}

/** A page of full height. It scrolls when its content doesn't fit or the keyboard covers it. */
export function CorvPage({ children }: Props) {
  const { height } = useWindowDimensions();
  const [shownHeight, setShownHeight] = useState(height);
  const keyboardHeight = useKeyboardHeight();
  // iOS moves the content up by itself. Some Android hosts make the window smaller. Only what the keyboard still covers
  // after that is added here.
  const covered = isAndroid() ? Math.max(0, keyboardHeight - (height - shownHeight)) : 0;
  return (
    <KeyboardDismissView>
      <CorvPageBackground>
        <ScrollView
          alwaysBounceVertical={false}
          automaticallyAdjustKeyboardInsets
          contentContainerStyle={{ flexGrow: 1, minHeight: height + covered, paddingBottom: covered }}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          onLayout={({ nativeEvent }) => setShownHeight(nativeEvent.layout.height)}
        >
          {children}
        </ScrollView>
      </CorvPageBackground>
    </KeyboardDismissView>
  );
}
