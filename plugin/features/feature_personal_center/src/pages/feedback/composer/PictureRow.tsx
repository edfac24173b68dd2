import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { formatString } from '@norvane/sdk/src/text/formatString';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import { Image, View } from 'react-native';
import { localizationStrings } from '../../../shell/strings/localizationStrings';
import { useColors, useImages } from '../../../shell/theme/ThemeStore';
import { type AlbumPicture, useAlbum } from './useAlbum';

export const mostPictures = 5;

interface Props {
  pictures: AlbumPicture[];
  onAdd: (picture: AlbumPicture) => void;
  onDelete: (picture: AlbumPicture) => void;
}

/** The pictures that go along, and a tile that adds one as long as there is room. */
export function PictureRow({ pictures, onAdd, onDelete }: Props) {
  const { a11y_delate_pic, a11y_add_photo_tip } = useTexts(localizationStrings);
  const { pageSubTextColor, seperator } = useColors();
  const { feedbackAdd, feedbackDelete } = useImages();
  const styles = useRTLCommonStyles(layout('row', 'right'), layout('row-reverse', 'left'));
  const openAlbum = useAlbum(onAdd);
  return (
    <View style={styles.row}>
      {pictures.map((picture, index) => (
        // The same picture can be there twice, and none ever changes its place but by the deletion of another.
        // biome-ignore lint/suspicious/noArrayIndexKey: there is nothing else that tells them apart
        <View key={index}>
          {/* Else Android draws the picture at full size, and soon has no room for the next. */}
          <Image source={{ uri: picture.imageBase64 }} resizeMethod="resize" style={styles.tile} />
          <QXTouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={a11y_delate_pic}
            onPress={() => onDelete(picture)}
            style={styles.delete}
          >
            <Image source={feedbackDelete} style={styles.badge} />
          </QXTouchableOpacity>
        </View>
      ))}
      {pictures.length < mostPictures && (
        <QXTouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={formatString(a11y_add_photo_tip, mostPictures, pictures.length)}
          onPress={openAlbum}
          style={[styles.tile, styles.add, { borderColor: seperator.line }]}
        >
          <Image source={feedbackAdd} style={styles.plus} />
          <Text style={[textStyle.caption2Regular, { color: pageSubTextColor }]}>
            {`${pictures.length}/${mostPictures}`}
          </Text>
        </QXTouchableOpacity>
      )}
    </View>
  );
}

const layout = (flexDirection: 'row' | 'row-reverse', end: 'left' | 'right') =>
  ({
    row: { flexDirection, flexWrap: 'wrap', gap: 8, padding: 8 },
    tile: { width: 56, height: 56, borderRadius: 12 },
    add: { borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
    plus: { width: 20, height: 20 },
    // Larger than what it shows, for fingers.
    delete: {
      position: 'absolute',
      top: -13,
      [end]: -13,
      width: 32,
      height: 32,
      alignItems: 'center',
      justifyContent: 'center',
    },
    badge: { width: 16, height: 16, borderRadius: 8, borderWidth: 1, borderColor: 'white' },
  }) as const;
