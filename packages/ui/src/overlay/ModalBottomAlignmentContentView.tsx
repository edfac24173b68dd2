import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { borderRadius } from '../theme/scales';
import { type ModalContentProps, ModalContentView } from './ModalContentView';
import { useBottomSpace } from './useBottomSpace';

/** The panel of a sheet that is as wide as the window and touches its bottom edge. */
export const ModalBottomAlignmentContentView = memo(function ModalBottomAlignmentContentView({
  containerStyle,
  backgroundStyle,
  ...contentProps
}: ModalContentProps) {
  const paddingBottom = useBottomSpace();
  return (
    <ModalContentView
      {...contentProps}
      containerStyle={[styles.panel, { paddingBottom }, containerStyle]}
      backgroundStyle={[styles.background, backgroundStyle]}
    />
  );
});

const styles = StyleSheet.create({
  panel: {
    alignSelf: 'center',
    width: '100%',
    borderRadius: 0,
    borderTopLeftRadius: borderRadius.radius_32,
    borderTopRightRadius: borderRadius.radius_32,
  },
  background: { paddingBottom: 0 },
});
