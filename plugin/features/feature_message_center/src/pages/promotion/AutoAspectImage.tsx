import { useFailedUntilOnline } from '@norvane/sdk/src/common/useFailedUntilOnline';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { type ComponentProps, useEffect, useState } from 'react';
import { Image } from 'react-native';

type Props = ComponentProps<typeof Image> & { source: { uri: string } };

/**
 * A picture from the internet in its own proportions. It is invisible until these are known. Each address needs a key of
 * its own.
 */
export function AutoAspectImage({ source, style, ...others }: Props) {
  const { uri } = source;
  const [aspectRatio, setAspectRatio] = useState<number>();
  const [hasFailed, fail] = useFailedUntilOnline();
  useEffect(() => {
    if (hasFailed) return;
    Image.getSize(
      uri,
      (width, height) => setAspectRatio(width / height),
      error => {
        QXLog.warn('AutoAspectImage', uri, error);
        fail();
      },
    );
  }, [uri, hasFailed, fail]);
  return aspectRatio ? <Image {...others} source={source} style={[{ aspectRatio }, style]} /> : null;
}
