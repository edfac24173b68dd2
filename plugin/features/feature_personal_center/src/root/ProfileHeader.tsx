import { isTestModeSupport } from '@norvane/sdk/src/environment/isTestModeSupport';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { goBackOrClose } from '../shell/goBackOrClose';
import { testModeMenu } from '../shell/overlays/testModeMenu';
import { localizationStrings, type TextKey } from '../shell/strings/localizationStrings';
import { useColors } from '../shell/theme/ThemeStore';
import { QXNavigationBar } from '../shell/widgets/QXNavigationBar';

/** Above the pages that draw no bar of their own. A page's title is the key of a text. */
export function ProfileHeader({ navigation, options }: NativeStackHeaderProps) {
  const texts = useTexts(localizationStrings);
  const { pageBackgroundColor } = useColors();
  return (
    <QXNavigationBar
      title={texts[options.title as TextKey] ?? options.title ?? ''}
      color={pageBackgroundColor}
      onPressBack={() => goBackOrClose(navigation)}
      onPressTitle={isTestModeSupport() ? testModeMenu.show : undefined}
    />
  );
}
