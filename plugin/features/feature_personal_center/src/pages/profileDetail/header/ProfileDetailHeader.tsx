import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { isHarmony } from '@norvane/sdk/src/platform/platform';
import { spacing } from '@norvane/ui/src/theme/scales';
import { View } from 'react-native';
import { AccountId } from './AccountId';
import { AvatarButton } from './AvatarButton';
import { Nickname } from './Nickname';

/** Picture, nickname and account id. */
export function ProfileDetailHeader() {
  const styles = useRTLCommonStyles(layout('row', 'flex-start'), layout('row-reverse', 'flex-end'));
  return (
    <View style={styles.row}>
      <View style={styles.names}>
        <Nickname />
        <AccountId />
      </View>
      {!isHarmony() && <AvatarButton />}
    </View>
  );
}

const layout = (flexDirection: 'row' | 'row-reverse', alignItems: 'flex-start' | 'flex-end') =>
  ({
    row: {
      flexDirection,
      alignItems: 'center',
      gap: spacing.spacing_16,
      marginHorizontal: spacing.spacing_28,
      marginBottom: spacing.spacing_24,
    },
    names: { flex: 1, alignItems, gap: spacing.spacing_4 },
  }) as const;
