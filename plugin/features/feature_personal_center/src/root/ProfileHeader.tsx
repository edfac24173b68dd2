import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { localizationStrings, type TextKey } from '../shell/strings/localizationStrings';
import { QXNavigationBar } from '../shell/widgets/QXNavigationBar';

/** The common header of the pages that `titles` lists. The title that it gets is the key of a text. */
export function ProfileHeader({ options }: NativeStackHeaderProps) {
  const texts = useTexts(localizationStrings);
  return <QXNavigationBar title={texts[options.title as TextKey] ?? options.title ?? ''} />;
}
