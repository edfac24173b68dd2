import type { ReactNode } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { CorvPageBackground } from './CorvPageBackground';
import { KeyboardDismissView } from './KeyboardDismissView';

interface Props {
  children: ReactNode;
  /** Lies over the page, in the window's own measures. */
  overlay?: ReactNode;
  onScroll?(): void;
}

/** A page as high as the phone. What finds no room there, or lies under the keyboard, is scrolled to. */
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
