import { formatDateTime } from '@norvane/sdk/src/text/dates';
import { ListGroup } from '@norvane/ui/src/list/ListGroup';
import { ListPhotoSelectItem } from '@norvane/ui/src/list/ListSelectItem';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { itemStyle, MessageListFrame } from '../../messageList/MessageListFrame';
import { useMessageDetailViewModel } from '../../messageList/useMessageDetailViewModel';
import { ClickID } from '../../shell/ClickID';
import { nativeNavigator } from '../../shell/nativeNavigator';
import type { MessageRoutes } from '../../shell/PageName';
import { useDevicePicture } from '../../shell/useDevicePicture';

/** The messages of one device. Tapping a message opens the device. */
export const DeviceMessagePage: Page<MessageRoutes, 'DeviceMessage'> = ({ route }) => {
  const { duid, name, devicesPicture } = route.params;
  const picture = useDevicePicture(devicesPicture);
  const { state, deleteAllMessages } = useMessageDetailViewModel(duid);
  return (
    <MessageListFrame
      title={name}
      state={state}
      onDeleteMessage={deleteAllMessages}
      itemRenderer={({ title, time }, index) => (
        <ListGroup style={itemStyle}>
          <ListPhotoSelectItem
            {...picture}
            title={title}
            explain={formatDateTime(time)}
            listItemIndex={index}
            listNumber={state.payload.length}
            clickEvent={{ key: ClickID.item }}
            onPress={() => nativeNavigator.device(duid)}
          />
        </ListGroup>
      )}
    />
  );
};
