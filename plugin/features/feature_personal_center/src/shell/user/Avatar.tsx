import { config } from '@norvane/sdk/src/config';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useColors, useImages } from '../theme/ThemeStore';

/** The cloud names this one for everybody who has none of their own. */
const defaultAvatar = `${config.fileServer}/avatar.png`;

/** The user's picture. The built-in one stands in while it loads, and where there is none. */
export function Avatar({ url, borderColor }: { url: string | undefined; borderColor?: string }) {
  const { avatarDefault } = useImages();
  const { avatarBorder } = useColors();
  // A picture that failed says nothing about the next one.
  const [failedUrl, setFailedUrl] = useState<string>();
  const isOwn = url && url !== defaultAvatar && url !== failedUrl;
  return (
    <View style={[styles.circle, { borderColor: borderColor ?? avatarBorder }]}>
      <Image source={avatarDefault} style={styles.picture} />
      {isOwn ? (
        <Image
          key={url}
          source={{ uri: url }}
          style={[styles.picture, styles.above]}
          onError={() => setFailedUrl(url)}
        />
      ) : null}
    </View>
  );
}

const size = 80;
const border = 3;

const styles = StyleSheet.create({
  circle: { width: size, height: size, borderRadius: size / 2, borderWidth: border, overflow: 'hidden' },
  picture: { width: size - 2 * border, height: size - 2 * border },
  above: { position: 'absolute' },
});
