import { useFieldInView } from '@norvane/ui/src/page/useFieldInView';
import type { ReactNode } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { backButtonPlace } from './backButtonPlace';
import { CorvBackButton } from './CorvBackButton';
import { CorvPageBackground } from './CorvPageBackground';
import { KeyboardDismissView } from './KeyboardDismissView';

interface Props {
  /** The first page has no back button. */
  isFirst?: boolean;
  children: ReactNode;
}

/**
 * A page of full height. It scrolls when its content doesn't fit or the keyboard covers it. The back button stays in its
 * place, and what is scrolled up ends below it.
 */
export function CorvPage({ isFirst = false, children }: Props) {
  const { height } = useWindowDimensions();
  const { covered, scrollView } = useFieldInView();
  const top = isFirst ? 0 : backButtonPlace(height).end;
  return (
    <KeyboardDismissView>
      <CorvPageBackground>
        {isFirst ? null : <CorvBackButton />}
        <ScrollView
          {...scrollView}
          alwaysBounceVertical={false}
          style={{ marginTop: top }}
          contentContainerStyle={{ flexGrow: 1, minHeight: height - top + covered, paddingBottom: covered }}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
        >
          {/* The distances on the pages are measured from the top of the window. */}
          {isFirst ? children : <View style={{ flexGrow: 1, marginTop: -top }}>{children}</View>}
        </ScrollView>
      </CorvPageBackground>
    </KeyboardDismissView>
  );
}
