import type { ReactNode } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { CorvPageBackground } from './CorvPageBackground';
import { KeyboardDismissView } from './KeyboardDismissView';

interface Props {
  children: ReactNode;
}

/** A page of full height. It scrolls when its content doesn't fit or the keyboard covers it. */
export function CorvPage({ children }: Props) {
  const { height } = useWindowDimensions();
  return (
    <KeyboardDismissView>
      <CorvPageBackground>
        <ScrollView
          alwaysBounceVertical={false}
          automaticallyAdjustKeyboardInsets
          contentContainerStyle={{ flexGrow: 1, minHeight: height }}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
        >
          {children}
        </ScrollView>
      </CorvPageBackground>
    </KeyboardDismissView>
  );
}
