import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { type ComponentProps, useEffect, useState } from 'react';
import { Image } from 'react-native';

type Props = ComponentProps<typeof Image> & { source: { uri: string } };

/** A picture from the internet in its own proportions. It is invisible until these are known. */
export function AutoAspectImage({ source, style, ...others }: Props) {
  const { uri } = source;
  const [known, setKnown] = useState<{ uri: string; aspectRatio: number }>();
  useEffect(() => {
    let isAwaited = true;
    Image.getSize(
      uri,
      (width, height) => {
        if (isAwaited) setKnown({ uri, aspectRatio: width / height });
      },
      error => QXLog.warn('AutoAspectImage', uri, error),
    );
    return () => {
      isAwaited = false;
    };
  }, [uri]);
  if (known?.uri !== uri) return null;
  return <Image {...others} source={source} style={[{ aspectRatio: known.aspectRatio }, style]} />;
}
