import type { AnimationObject, LottieViewProps } from 'lottie-react-native';
import lottie, { type AnimationItem } from 'lottie-web/build/player/lottie_light';
import { type ComponentRef, useEffect, useRef } from 'react';
import { View } from 'react-native-web';

/** Plays vector animations. Phones draw them beside the plug-in's own work; here they wait until it pauses. */
export default function LottieView({ source, autoPlay = false, loop = true, style }: LottieViewProps) {
  const stage = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    let animation: AnimationItem | undefined;
    const start = requestIdleCallback(() => {
      animation = lottie.loadAnimation({
        container: stage.current as unknown as Element,
        // The player writes into its animation.
        animationData: structuredClone(source as AnimationObject),
        renderer: 'svg',
        autoplay: autoPlay,
        loop,
      });
    });
    return () => {
      cancelIdleCallback(start);
      animation?.destroy();
    };
  }, [source, autoPlay, loop]);
  return <View ref={stage} style={style} />;
}
