import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { memo, useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  BackHandler,
  Easing,
  StyleSheet,
  useAnimatedValue,
  useWindowDimensions,
} from 'react-native';
import { closeRequest } from './closeRequest';
import { placement } from './contentAlignment';
import { ModalWindow } from './ModalWindow';
import { type ModalBaseProps, ModalOpenedContext } from './modalBase';
import { PageLayer } from './PageLayer';
import { TouchableBackgroundView } from './TouchableBackgroundView';

type Phase = 'hidden' | 'opening' | 'shown' | 'closing';

const durations = { slide: 300, fade: 300, none: 0 };

/**
 * A modal that fades in while its content slides up, unless `entrance` says otherwise. Closing reverses that, from
 * wherever it is.
 */
export const ModalBaseViewWithAnimation = memo(function ModalBaseViewWithAnimation(props: ModalBaseProps) {
  // With React 19.2, effect events directly inside `memo` keep calling the first render's callbacks. That is why the
  // modal is a component of its own.
  return <AnimatedModal {...props} />;
});

function AnimatedModal({
  visible = false,
  onPressBackgroundView,
  disableBackgroundPress = false,
  onRequestClose,
  backgroundStyle,
  children,
  entrance = 'slide',
  animationType = 'none',
  onModalShow,
  onModalDismiss,
  contentAlignment,
  isModal = true,
  ...windowProps
}: ModalBaseProps) {
  const [phase, setPhase] = useState<Phase>('hidden');
  if (visible && (phase === 'hidden' || phase === 'closing')) setPhase('opening');
  if (!visible && (phase === 'opening' || phase === 'shown')) setPhase('closing');

  const openness = useAnimatedValue(0);
  const { height } = useWindowDimensions();
  const opened = useEffectEvent(() => onModalShow?.());
  const closed = useEffectEvent(() => onModalDismiss?.());
  const backPressed = useEffectEvent(() => {
    onRequestClose?.(closeRequest());
    return onRequestClose !== undefined;
  });

  useEffect(() => {
    if (phase === 'shown') opened();
    if (phase === 'hidden' || phase === 'shown') return undefined;
    const opening = phase === 'opening';
    const animation = Animated.timing(openness, {
      toValue: opening ? 1 : 0,
      duration: durations[entrance],
      easing: opening ? Easing.out(Easing.ease) : Easing.ease,
      useNativeDriver: true,
    });
    animation.start(({ finished }) => {
      if (!finished) return;
      setPhase(opening ? 'shown' : 'hidden');
      if (!opening) closed();
    });
    return () => animation.stop();
  }, [phase, openness, entrance]);

  const takesBackKey = phase === 'shown' && !isModal && isAndroid();
  useEffect(() => {
    if (!takesBackKey) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => backPressed());
    return () => subscription.remove();
  }, [takesBackKey]);

  if (phase === 'hidden') return null;

  const translateY = openness.interpolate({
    inputRange: [0, 1],
    outputRange: [entrance === 'slide' ? height : 0, 0],
  });
  const requestClose = onRequestClose ?? onPressBackgroundView;
  const layers = (
    <ModalOpenedContext value={phase !== 'opening'}>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: openness }]}>
        <TouchableBackgroundView
          style={backgroundStyle}
          onPressBackgroundView={onPressBackgroundView}
          disableBackgroundPress={disableBackgroundPress}
          isModal={isModal}
        >
          <Animated.View
            style={[
              styles.content,
              { justifyContent: placement(contentAlignment) },
              { transform: [{ translateY }] },
            ]}
          >
            {children}
          </Animated.View>
        </TouchableBackgroundView>
      </Animated.View>
    </ModalOpenedContext>
  );

  if (!isModal) {
    return (
      <PageLayer label={windowProps['aria-label']} onRequestClose={requestClose} style={styles.pageLayer}>
        {layers}
      </PageLayer>
    );
  }
  return (
    <ModalWindow
      {...windowProps}
      visible
      transparent
      statusBarTranslucent
      animationType={animationType}
      onRequestClose={requestClose}
    >
      {layers}
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, pointerEvents: 'box-none' },
  pageLayer: { zIndex: 10000 },
});
