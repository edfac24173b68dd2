import { useFieldInView } from '@norvane/ui/src/page/useFieldInView';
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
  const { covered, scrollView } = useFieldInView();
  return (
    <KeyboardDismissView>
      <CorvPageBackground>
        <ScrollView
          {...scrollView}
          alwaysBounceVertical={false}
          contentContainerStyle={{ flexGrow: 1, minHeight: height + covered, paddingBottom: covered }}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
        >
          {children}
        </ScrollView>
      </CorvPageBackground>
    </KeyboardDismissView>
  );
}
