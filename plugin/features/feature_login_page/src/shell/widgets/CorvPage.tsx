import { DismissKeyboardContainer } from '@norvane/ui/src/page/DismissKeyboardContainer';
import { isLowWindow } from '@norvane/ui/src/page/isLowWindow';
import { useFieldInView } from '@norvane/ui/src/page/useFieldInView';
import type { ReactNode } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { backButtonPlace } from './backButtonPlace';
import { CorvBackButton } from './CorvBackButton';
import { CorvPageBackground } from './CorvPageBackground';
import { WelcomeBlock } from './WelcomeBlock';

interface Props {
  /** The first page has no back button. */
  isFirst?: boolean;
  /** Shows the greeting above the content, where there is room for it. */
  greets?: boolean;
  /** The room between a field and the keyboard, if it needn't be enough for another field. */
  roomBelowField?: number;
  children: ReactNode;
}

/** What is scrolled up to the button keeps what stands above its letters, such as an Arabic hamza. */
const roomAboveLetters = 8;
/** In low windows, this brings a heading into line with the button. Headings begin with an empty space of 56. */
const upToButton = -30;

/**
 * A page of full height. It scrolls when its content doesn't fit or the keyboard covers it. The back button stays in its
 * place, and what is scrolled up ends below it. In low windows the content begins beside the button, with the heading.
 */
export function CorvPage({ isFirst = false, greets = false, roomBelowField, children }: Props) {
  const { height } = useWindowDimensions();
  const { covered, scrollView } = useFieldInView(roomBelowField);
  const isBesideButton = !isFirst && isLowWindow(height);
  const top = isFirst || isBesideButton ? 0 : backButtonPlace(height).end - roomAboveLetters;
  const margin = isBesideButton ? 16 : 0;
  return (
    <DismissKeyboardContainer>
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
          {isFirst ? (
            children
          ) : (
            <View style={{ flexGrow: 1, marginTop: isBesideButton ? upToButton : -top }}>
              {greets && !isBesideButton ? <WelcomeBlock /> : null}
              {children}
            </View>
          )}
        </ScrollView>
      </CorvPageBackground>
    </DismissKeyboardContainer>
  );
}
