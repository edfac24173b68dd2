import { formatDateTime } from '@norvane/sdk/src/text/dates';
import { ListGroup } from '@norvane/ui/src/list/ListGroup';
import { ListPhotoSelectItem } from '@norvane/ui/src/list/ListSelectItem';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { StyleSheet } from 'react-native';
import { itemStyle, MessageListFrame } from '../../messageList/MessageListFrame';
import { useMessageDetailViewModel } from '../../messageList/useMessageDetailViewModel';
import { ClickID } from '../../shell/ClickID';
import { devicePicture } from '../../shell/devicePicture';
import { nativeNavigator } from '../../shell/nativeNavigator';
import type { MessageRoutes } from '../../shell/PageName';

/** What one device has to tell. Each message leads to the device. */
export const DeviceMessagePage: Page<MessageRoutes, 'DeviceMessage'> = ({ route }) => {
  const { duid, name, devicesPicture } = route.params;
  const { state, deleteAllMessages } = useMessageDetailViewModel(duid);
  return (
    <MessageListFrame
      title={name}
      state={state}
      onDeleteMessage={deleteAllMessages}
      itemRenderer={({ title, time }, index) => (
        <ListGroup style={itemStyle}>
          <ListPhotoSelectItem
            title={title}
            explain={formatDateTime(time)}
            iconSource={devicePicture(devicesPicture)}
            listItemIndex={index}
            listNumber={state.payload.length}
            listItemStyle={styles.clear}
            clickEvent={{ key: ClickID.item }}
            onPress={() => nativeNavigator.device(duid)}
          />
        </ListGroup>
      )}
    />
  );
};

const styles = StyleSheet.create({ clear: { backgroundColor: 'transparent' } });
