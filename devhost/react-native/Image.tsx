import type { ComponentProps, Ref } from 'react';
import * as Web from 'react-native-web';

type Props = ComponentProps<typeof Web.Image> & { ref?: Ref<Web.Image> };

const backgroundSizes: Record<string, string> = { contain: 'contain', cover: 'cover', stretch: '100% 100%' };

/**
 * Shows the plug-in's own pictures at once, as phones do. The browser's image component would load them first, like
 * pictures from the internet.
 */
function PhoneImage({ source, resizeMode, style, ...others }: Props) {
  const flat = Web.StyleSheet.flatten(style);
  const backgroundSize = backgroundSizes[resizeMode ?? flat?.resizeMode ?? 'cover'];
  if (typeof source !== 'number') {
    return <Web.Image source={source} resizeMode={resizeMode} style={style} {...others} />;
  }
  const asset = Web.AssetRegistry.getAssetByID(source);
  // For `softPictures`.
  const drawn = { dataSet: { picture: asset.name, width: asset.width, height: asset.height } };
  if (!backgroundSize || flat?.tintColor) {
    return <Web.Image source={source} resizeMode={resizeMode} style={style} {...others} {...drawn} />;
  }
  // A width that is present but undefined in the style overrides the picture's own.
  const { width, height } = { ...asset, ...flat };
  const uri = asset.embedded ?? Web.Image.resolveAssetSource(source).uri;
  const picture = {
    backgroundImage: `url("${uri}")`,
    backgroundSize,
    backgroundPosition: 'center',
    backgroundRepeat: 'no-repeat',
  };
  return (
    <Web.View
      accessibilityRole={others.accessibilityLabel ? 'image' : undefined}
      style={[{ width, height }, style as object, picture as object]}
      {...(others as object)}
      {...drawn}
    />
  );
}

export const Image = Object.assign(PhoneImage, Web.Image);

export function ImageBackground(props: ComponentProps<typeof Web.ImageBackground>) {
  const { children, style, imageRef, imageStyle, ...image } = props;
  const { width, height } = Web.StyleSheet.flatten(style) ?? {};
  return (
    <Web.View style={style}>
      <Image
        {...image}
        ref={imageRef as Ref<Web.Image>}
        style={[styles.behind, { width, height }, imageStyle]}
      />
      {children}
    </Web.View>
  );
}

const styles = Web.StyleSheet.create({ behind: { ...Web.StyleSheet.absoluteFill, zIndex: -1 } });
