import { SHARE_ID } from '@norvane/sdk/src/messages/channelIds';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { dateInSentence } from '@norvane/sdk/src/text/dates';
import { formatString } from '@norvane/sdk/src/text/formatString';
import { ListGroup } from '@norvane/ui/src/list/ListGroup';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { itemStyle, MessageListFrame } from '../../messageList/MessageListFrame';
import { MessageText } from '../../messageList/MessageText';
import { useMessageDetailViewModel } from '../../messageList/useMessageDetailViewModel';
import type { MessageRoutes } from '../../shell/PageName';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { ShareButtons } from './ShareButtons';
import { useDeviceShareViewModel } from './useDeviceShareViewModel';

/** Messages about devices that others share with the user, who can accept or refuse them here. */
export const ShareMessagePage: Page<MessageRoutes, 'ShareMessage'> = () => {
  const { share_message, deadline } = useTexts(localizationStrings);
  const { state, hasFailed, deleteAllMessages } = useMessageDetailViewModel(SHARE_ID);
  const { devicesMap, handleAccept, handleReject } = useDeviceShareViewModel(hasFailed);
  return (
    <MessageListFrame
      title={share_message}
      state={state}
      onDeleteMessage={deleteAllMessages}
      itemRenderer={(message, index) => {
        const share = devicesMap.get(message.duid ?? '');
        const end = dateInSentence(share?.getShareExpiredTime());
        return (
          <ListGroup style={itemStyle}>
            <MessageText
              message={message}
              explain={end && formatString(deadline, end)}
              index={index}
              count={state.payload.length}
            />
            {share ? <ShareButtons share={share} onAccept={handleAccept} onReject={handleReject} /> : null}
          </ListGroup>
        );
      }}
    />
  );
};
