import { Animated, ImageBackground, StyleSheet, View } from 'react-native';
import type { ButtonProps } from './ButtonProps';
import type { usePulse } from './usePulse';

type Sizes = Pick<ReturnType<typeof usePulse>, 'full' | 'animated'>;

/** The image of a button, in a box that keeps its size while the image pulses. */
export function ButtonImage({
  image,
  imageWidth,
  imageHeight,
  imageChild,
  imageStyle,
  shouldShowRedPoint,
  redPointStyle,
  full,
  animated,
  opacity,
}: ButtonProps & Sizes & { opacity: number }) {
  return (
    <View style={[full, styles.box, { opacity }]}>
      {imageChild ? (
        <ImageBackground
          source={image}
          style={[{ width: imageWidth, height: imageHeight }, imageStyle]}
          imageStyle={{ tintColor: StyleSheet.flatten(imageStyle)?.tintColor }}
        >
          {imageChild}
        </ImageBackground>
      ) : (
        <Animated.Image source={image} style={[animated, imageStyle]} />
      )}
      {shouldShowRedPoint && <View style={[styles.redPoint, redPointStyle]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  redPoint: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: 'red',
  },
});
