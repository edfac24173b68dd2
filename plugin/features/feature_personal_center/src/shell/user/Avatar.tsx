import { useFailedUntilOnline } from '@norvane/sdk/src/common/useFailedUntilOnline';
import { config } from '@norvane/sdk/src/config';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useColors, useImages } from '../theme/ThemeStore';

/** The cloud sends this address for users without a picture of their own. */
const defaultAvatar = `${config.fileServer}/avatar.png`;

/** The user's picture. The built-in one stands in while it loads, and where there is none. */
export function Avatar({ url, borderColor }: { url: string | undefined; borderColor?: string }) {
  const { avatarDefault } = useImages();
  const { avatarBorder } = useColors();
  const ring = borderColor ?? avatarBorder;
  // Kept with its address: whether one picture has loaded says nothing about the next.
  const [outcome, setOutcome] = useState<{ url: string; isLoaded: boolean }>();
  const [hasFailed, fail] = useFailedUntilOnline();
  const isLoaded = outcome?.url === url ? outcome?.isLoaded : undefined;
  const isOwn = url && url !== defaultAvatar && !(hasFailed && isLoaded === false);
  return (
    // Without a background, the page shows as a hairline where the picture meets its ring.
    <View style={[styles.circle, { borderColor: ring, backgroundColor: ring }]}>
      {isOwn && isLoaded ? null : <Image source={avatarDefault} style={styles.picture} />}
      {isOwn ? (
        <Image
          key={url}
          source={{ uri: url }}
          // Android would fade it in after the built-in one has gone.
          fadeDuration={0}
          style={styles.picture}
          onLoad={() => setOutcome({ url, isLoaded: true })}
          onError={() => {
            setOutcome({ url, isLoaded: false });
            fail();
          }}
        />
      ) : null}
    </View>
  );
}

const size = 80;
const border = 3;

const styles = StyleSheet.create({
  circle: { width: size, height: size, borderRadius: size / 2, borderWidth: border, overflow: 'hidden' },
  // Absolute positions start inside the border, and the picture begins below it.
  picture: { position: 'absolute', top: -border, left: -border, width: size, height: size },
});
