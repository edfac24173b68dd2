import type { AnimationObject, LottieViewProps } from 'lottie-react-native';
import type { AnimationItem } from 'lottie-web/build/player/lottie_light';
import { type ComponentRef, useEffect, useRef } from 'react';
import { View } from 'react-native-web';

/** The delay before an animation starts. In a browser it would slow down the page, so short waits show none. */
const pageFirstMs = 300;

/** Plays vector animations. */
export default function LottieView({ source, autoPlay = false, loop = true, style }: LottieViewProps) {
  const stage = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    let animation: AnimationItem | undefined;
    let isShown = true;
    const start = setTimeout(async () => {
      const { default: lottie } = await import('lottie-web/build/player/lottie_light');
      if (!isShown) return;
      animation = lottie.loadAnimation({
        container: stage.current as unknown as Element,
        // The player writes into its animation.
        animationData: structuredClone(source as AnimationObject),
        renderer: 'svg',
        autoplay: autoPlay,
        loop,
      });
    }, pageFirstMs);
    return () => {
      isShown = false;
      clearTimeout(start);
      animation?.destroy();
    };
  }, [source, autoPlay, loop]);
  return <View ref={stage} style={style} />;
}
