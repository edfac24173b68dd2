import { getStatisticsRepository } from '@norvane/sdk/src/composition/getStatisticsRepository';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { ClickID } from '../../shell/ClickID';
import { nativeNavigator } from '../../shell/nativeNavigator';
import { type MessageRoutes, PageName } from '../../shell/PageName';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useImages } from '../../shell/theme/useImages';
import { MessagePageFrame } from '../../shell/widgets/MessagePageFrame';
import { MessageMainContent } from './MessageMainContent';

/** The first page when the message center fills the screen. */
export const MessageCenterMainPage: Page<MessageRoutes, 'MessageCenterMain'> = () => {
  const { a11y_settings } = useTexts(localizationStrings);
  const { Settings } = useImages();
  return (
    <MessagePageFrame rightIcon={Settings} label={a11y_settings} onRightClick={openSettings}>
      <MessageMainContent />
    </MessagePageFrame>
  );
};

function openSettings(): void {
  getStatisticsRepository().onClick(PageName.Main, ClickID.clickSettings);
  nativeNavigator.messageSettings();
}
