import { SYSTEM_ID } from '@norvane/sdk/src/messages/channelIds';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { ListGroup } from '@norvane/ui/src/list/ListGroup';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { itemStyle, MessageListFrame } from '../../messageList/MessageListFrame';
import { MessageText } from '../../messageList/MessageText';
import { useMessageDetailViewModel } from '../../messageList/useMessageDetailViewModel';
import type { MessageRoutes } from '../../shell/PageName';
import { localizationStrings } from '../../shell/strings/localizationStrings';

/** Messages about the account and the app. */
export const SystemMessagePage: Page<MessageRoutes, 'SystemMessage'> = () => {
  const { system_message } = useTexts(localizationStrings);
  const { state, deleteAllMessages } = useMessageDetailViewModel(SYSTEM_ID);
  return (
    <MessageListFrame
      title={system_message}
      state={state}
      onDeleteMessage={deleteAllMessages}
      itemRenderer={(message, index) => (
        <ListGroup style={itemStyle}>
          <MessageText
            message={message}
            explain={message.subtitle}
            index={index}
            count={state.payload.length}
          />
        </ListGroup>
      )}
    />
  );
};
