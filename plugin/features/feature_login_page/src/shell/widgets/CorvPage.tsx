import type { ReactNode } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { CorvPageBackground } from './CorvPageBackground';
import { KeyboardDismissView } from './KeyboardDismissView';

interface Props {
  children: ReactNode;
  /** Rendered above the page, in window coordinates. */
  overlay?: ReactNode;
  onScroll?(): void;
}

/** A page of full height. It scrolls when its content doesn't fit or the keyboard covers it. */
export function CorvPage({ children, overlay, onScroll }: Props) {
  const { height } = useWindowDimensions();
  return (
    <KeyboardDismissView>
      <CorvPageBackground>
        <ScrollView
          alwaysBounceVertical={false}
          automaticallyAdjustKeyboardInsets
          contentContainerStyle={{ flexGrow: 1, minHeight: height }}
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
          onScroll={onScroll}
        >
          {children}
        </ScrollView>
        {overlay}
      </CorvPageBackground>
    </KeyboardDismissView>
  );
}
