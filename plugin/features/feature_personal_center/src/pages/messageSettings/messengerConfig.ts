import { full } from '@norvane/sdk/src/composition/editions/full';
import { getMessageSetService } from '@norvane/sdk/src/composition/getMessageSetService';
import { cloudSetting } from '../../shell/cloudSetting';
import {
  chooseMessages,
  type MessageChoice,
  type MessageSettings,
  nothingChosen,
  readMessageSettings,
} from './messageSettings';

/** Which messages the cloud sends to the user's phones. */
export const messengerConfig = cloudSetting<MessageSettings, MessageChoice>({
  name: 'messengerConfig',
  fallback: nothingChosen,
  read: async () => readMessageSettings(await getMessageSetService(full).getMessengerConfig()),
  write: ({ shareSwitch, systemSwitch, marketingSwitch, forbiddenDeviceDuids }) =>
    getMessageSetService(full).putMessengerConfig(
      // Notices and warnings of devices have no switch: a device is muted by its id.
      true,
      true,
      shareSwitch,
      systemSwitch,
      marketingSwitch,
      forbiddenDeviceDuids,
    ),
  choose: chooseMessages,
});
