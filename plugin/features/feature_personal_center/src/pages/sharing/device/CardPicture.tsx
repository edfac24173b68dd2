import { Picture } from '@norvane/sdk/src/common/Picture';
import { View } from 'react-native';
import { useColors } from '../../../shell/theme/ThemeStore';

/** The large picture of a device, or the room for it. */
export function CardPicture({ uri, size }: { uri: string; size: number }) {
  const { pageCellBack } = useColors();
  const place = { width: size, height: size, alignSelf: 'center' } as const;
  if (!uri) return <View style={[place, { backgroundColor: pageCellBack, borderRadius: 16 }]} />;
  return <Picture source={{ uri }} style={place} resizeMode="contain" />;
}
