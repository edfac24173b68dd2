import { useFieldInView } from '@norvane/ui/src/page/useFieldInView';
import type { ReactNode } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { backButtonPlace } from './backButtonPlace';
import { CorvBackButton } from './CorvBackButton';
import { CorvPageBackground } from './CorvPageBackground';
import { isLowWindow } from './isLowWindow';
import { KeyboardDismissView } from './KeyboardDismissView';

interface Props {
  /** The first page has no back button. */
  isFirst?: boolean;
  /** The room between a field and the keyboard, if it needn't be enough for another field. */
  roomBelowField?: number;
  children: ReactNode;
}

/**
 * A page of full height. It scrolls when its content doesn't fit or the keyboard covers it. The back button stays in its
 * place, and what is scrolled up ends below it. In low windows the content stands beside the button, to save height.
 */
export function CorvPage({ isFirst = false, roomBelowField, children }: Props) {
  const { height } = useWindowDimensions();
  const { covered, scrollView } = useFieldInView(roomBelowField);
  const isBesideButton = !isFirst && isLowWindow(height);
  const button = backButtonPlace(height);
  const top = isFirst ? 0 : isBesideButton ? button.top - 4 : button.end;
  const margin = isBesideButton ? 16 : 0;
  return (
    <KeyboardDismissView>
      <CorvPageBackground>
        {isFirst ? null : <CorvBackButton />}
        <ScrollView
          {...scrollView}
          alwaysBounceVertical={false}
          style={{ marginTop: top }}
          contentContainerStyle={{
            flexGrow: 1,
            minHeight: height - top + covered,
            paddingBottom: margin + covered,
            paddingHorizontal: margin,
          }}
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
