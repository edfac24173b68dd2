import type { AnimationObject, LottieViewProps } from 'lottie-react-native';
import lottie from 'lottie-web/build/player/lottie_light';
import { type ComponentRef, useEffect, useRef } from 'react';
import { View } from 'react-native-web';

/** Plays vector animations, for which phones have a view of their own. */
export default function LottieView({ source, autoPlay = false, loop = true, style }: LottieViewProps) {
  const stage = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    const animation = lottie.loadAnimation({
      container: stage.current as unknown as Element,
      // The player writes into its animation.
      animationData: structuredClone(source as AnimationObject),
      renderer: 'svg',
      autoplay: autoPlay,
      loop,
    });
    return () => animation.destroy();
  }, [source, autoPlay, loop]);
  return <View ref={stage} style={style} />;
}
