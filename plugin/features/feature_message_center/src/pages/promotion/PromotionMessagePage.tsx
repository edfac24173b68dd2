import { PROMOTION_ID } from '@norvane/sdk/src/messages/channelIds';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { MessageListFrame } from '../../messageList/MessageListFrame';
import { useMessageDetailViewModel } from '../../messageList/useMessageDetailViewModel';
import type { MessageRoutes } from '../../shell/PageName';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { PromotionCard } from './PromotionCard';

/** The maker's promotions. They can't be cleared, because some of them are the same for all users. */
export const PromotionMessagePage: Page<MessageRoutes, 'PromotionMessage'> = () => {
  const { promotion_message } = useTexts(localizationStrings);
  const { state } = useMessageDetailViewModel(PROMOTION_ID);
  return (
    <MessageListFrame
      title={promotion_message}
      state={state}
      itemRenderer={(message, index) => (
        <PromotionCard message={message} index={index} count={state.payload.length} />
      )}
    />
  );
};
