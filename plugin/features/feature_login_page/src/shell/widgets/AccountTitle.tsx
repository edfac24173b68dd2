import { Text } from '@norvane/sdk/src/common/Text';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useThemeStore } from '../theme/useThemeStore';
import { breakableAccount, lineBreak } from './breakableAccount';

const sizes = ['titleLevel1', 'titleLevel2', 'titleLevel3Bold', 'titleGroupBold'] as const;

/** Of a letter, in proportion to its height. */
const letterWidth = 0.7;

/** The account that a page is about. An address becomes smaller before a word of it is torn apart. */
export function AccountTitle({ account, margin }: { account: string; margin: number }) {
  const { colors, textStyle } = useThemeStore(store => store.theme);
  const { width } = useWindowDimensions();
  const text = breakableAccount(account);
  const longestPart = Math.max(...text.split(lineBreak).map(part => part.length));
  const largest = (width - 2 * margin) / (longestPart * letterWidth);
  const size = sizes.find(name => textStyle[name].fontSize <= largest) ?? 'titleGroupBold';
  return (
    <Text
      accessibilityLabel={account}
      style={[textStyle[size], styles.account, { marginHorizontal: margin, color: colors.text.level1 }]}
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({ account: { marginTop: 56 } });
