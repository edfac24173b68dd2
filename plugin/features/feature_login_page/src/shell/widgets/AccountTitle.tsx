import { Text } from '@norvane/sdk/src/common/Text';
import { breakableAccount } from '@norvane/sdk/src/text/breakableAccount';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useThemeStore } from '../theme/useThemeStore';
import { accountWidth } from './accountWidth';

const sizes = ['titleLevel1', 'titleLevel2', 'titleLevel3Bold', 'titleGroupBold'] as const;

/**
 * The account that a page is about. A long one gets a smaller font before it is broken. E-mail addresses are only
 * broken after "@" and dots.
 */
export function AccountTitle({ account, margin }: { account: string; margin: number }) {
  const { colors, textStyle } = useThemeStore(store => store.theme);
  const { width } = useWindowDimensions();
  const room = width - 2 * margin;
  const size =
    sizes.find(name => accountWidth(account, textStyle[name].fontSize) <= room) ?? 'titleGroupBold';
  return (
    <Text
      accessibilityLabel={account}
      style={[textStyle[size], styles.account, { marginHorizontal: margin, color: colors.text.level1 }]}
    >
      {breakableAccount(account)}
    </Text>
  );
}

const styles = StyleSheet.create({ account: { marginTop: 56 } });
