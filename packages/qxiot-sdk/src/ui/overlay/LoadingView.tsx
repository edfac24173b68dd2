/*
 * Shows a spinner over everything, opened and closed through a handle. The state `place` both says
 * whether the view is drawn and where: in a window of its own, or on top of the page when an
 * iPhone already has a window open. The text is kept apart from it, so it can change while the
 * spinner stays up.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { isIOS } from '@norvane/sdk/src/platform/platform';
import { commonLocalizationStrings } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { useTopLayer } from '@norvane/ui/src/overlay/topLayer';
import { Fragment, type Ref, useImperativeHandle, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { OverlayLayer } from './OverlayLayer';
import { ScreenCover } from './ScreenCover';

export interface LoadingViewHandle {
  /**
   * Can be called again while the view is open, which replaces the text; without an argument the
   * text goes, and only the spoken label falls back to the standard one.
   */
  showWithText(text?: string): void;
  hide(): void;
}

/** Blocks the whole screen and the back key until its owner hides it. */
export function LoadingView({ ref }: { ref?: Ref<LoadingViewHandle> }) {
  /** Missing while it is hidden. */
  const [place, setPlace] = useState<'window' | 'top'>();
  const [text, setText] = useState<string>();
  const { u_please_wait } = useTexts(commonLocalizationStrings);
  useImperativeHandle(
    ref,
    () => ({
      showWithText(next) {
        // The view's own window doesn't count. With a dialog's window open, 1 - 0 leaves 1, so an
        // iPhone takes 'top'; with only this one open, 1 - 1 leaves 0.
        setText(next);
        // An iPhone opens no second window, such as over the dialog whose button was pressed.
        const others = useTopLayer.getState().windows.length - (place === 'window' ? 1 : 0);
        const free = isIOS() && others > 0 ? 'top' : 'window';
        // A place that is already set stays until `hide`, so a new text doesn't move an open view.
        setPlace(current => current ?? free);
      },
      hide: () => setPlace(undefined),
    }),
    [place],
  );
  if (!place) return null;
  const Cover = place === 'top' ? ScreenCover : Fragment;
  return (
    <OverlayLayer place={place} onRequestClose={ignore}>
      <Cover>
        <View style={styles.layer}>
          <View accessible role="progressbar" aria-busy aria-label={text || u_please_wait} style={styles.box}>
            <ActivityIndicator size="large" color="white" />
            {text ? <Text style={styles.text}>{text}</Text> : null}
          </View>
        </View>
      </Cover>
    </OverlayLayer>
  );
}

const ignore = () => {};

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.6)' },
  box: {
    width: 150,
    // A minimum, because a text may take several lines.
    minHeight: 100,
    padding: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  text: { marginTop: 20, fontSize: 14, color: 'white', textAlign: 'center' },
});
