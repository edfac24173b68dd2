import { Picture } from '@norvane/sdk/src/common/Picture';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import type { FeedbackPicture } from '@norvane/sdk/src/feedback/feedbackRecords';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import { useState } from 'react';
import { View } from 'react-native';
import { rowPlace } from '../../../shell/rowPlace';
import { localizationStrings } from '../../../shell/strings/localizationStrings';
import { FullScreenImageModal } from './FullScreenImageModal';

/** A row of small pictures, each of which opens as large as the screen. */
export function Pictures({ pictures }: { pictures: FeedbackPicture[] }) {
  const texts = useTexts(localizationStrings);
  const styles = useRTLCommonStyles(layout('row'), layout('row-reverse'));
  const [shown, setShown] = useState<string>();
  return (
    <View style={styles.row}>
      {pictures.map(({ thumbnailUrl, originUrl }, index) => (
        <QXTouchableOpacity
          key={thumbnailUrl}
          accessibilityRole="button"
          accessibilityLabel={rowPlace(texts, index, pictures.length)}
          onPress={() => setShown(originUrl)}
        >
          <Picture source={{ uri: thumbnailUrl }} style={styles.picture} />
        </QXTouchableOpacity>
      ))}
      <FullScreenImageModal address={shown} onClose={() => setShown(undefined)} />
    </View>
  );
}

const layout = (flexDirection: 'row' | 'row-reverse') =>
  ({
    row: { flexDirection, flexWrap: 'wrap', gap: 8, marginTop: 4 },
    picture: { width: 56, height: 56, borderRadius: 12 },
  }) as const;
