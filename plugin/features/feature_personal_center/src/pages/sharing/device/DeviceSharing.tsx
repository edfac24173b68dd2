/*
 * Shows who may use a device and leads through sharing it with somebody else. A person comes
 * either from the search dialog or from the recent contacts, and both ways meet in one function
 * that resets the time, remembers the person and opens the permission dialog. Only confirming
 * there starts the share. The lists and the actions on them come from the hook for the device's
 * shares, while this component keeps the dialogs and the chosen person.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { deviceShareStore } from '@norvane/sdk/src/composition/personalCenterShareStore';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import type { UserLookupRecord } from '@norvane/sdk/src/session/userRecords';
import type { QXDeviceShareModel } from '@norvane/sdk/src/shares/QXDeviceShareModel';
import { ShareTimeType } from '@norvane/sdk/src/shares/ShareTimeType';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { fillIn } from '@norvane/sdk/src/text/fillIn';
import { LargePrimaryButton } from '@norvane/ui/src/buttons/PrimaryButton';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { getErrorMessage } from '../../../shell/errors/getErrorMessage';
import { useDialogs } from '../../../shell/overlays/useDialogs';
import { localizationStrings } from '../../../shell/strings/localizationStrings';
import { useColors } from '../../../shell/theme/ThemeStore';
import { PageBody } from '../../../shell/widgets/PageBody';
import { useRoomBelow } from '../../../shell/widgets/useRoomBelow';
import { AuthModal } from './AuthModal';
import { alertShareError } from './alertShareError';
import { CardPicture } from './CardPicture';
import { findPerson } from './findPerson';
import { ShareContactRow } from './ShareContactRow';
import { SharedUserRow } from './SharedUserRow';
import { ShareUserModal } from './ShareUserModal';
import { useDeviceShares } from './useDeviceShares';

/** The people with whom the device is shared, and a button to share it with another one. */
export function DeviceSharing({ device }: { device: QXDeviceShareModel }) {
  const texts = useTexts(localizationStrings);
  const { pageBackgroundColor, pageMainTextColor, pageSubTextColor } = useColors();
  const name = device.getDeviceName();
  const picture = device.getDeviceCardPicUrl();
  // The id ties all shares and actions to this one device.
  const { users, contacts, share, cancel, forget } = useDeviceShares(device.getDuid());
  // Two dialogs are managed under these names; each modal gets its props for visibility and
  // closing from here.
  const { open, close, propsOf } = useDialogs<'search' | 'permission'>();
  // Undefined until somebody has been found or picked. It isn't cleared afterwards, so the name
  // doesn't change to "unknown" while the dialog is going away.
  const [person, setPerson] = useState<UserLookupRecord>();
  const run = usePageTask();
  const marginBottom = useRoomBelow();
  // A window 800 high gives a picture of 224. From about 857 on, the limit of 240 holds. The name
  // below is pulled up by a tenth of the size, 22.4 in the first case, so the overlap grows and
  // shrinks with the picture.
  const pictureSize = Math.min(240, useWindowDimensions().height * 0.28);

  // The time is reset before the dialog opens, since the store still holds what was picked for the
  // person before. Every way into the permission dialog must go through here.
  const askFor = (found: UserLookupRecord) => {
    deviceShareStore.getState().setSelectedTimeType(ShareTimeType.UNLIMITED_TIME);
    setPerson(found);
    open('permission');
  };

  // Looks up the typed text as a page task. Found or not, the search dialog is closed, and the
  // next step, the permission dialog or the alert, is handed to close instead of being started
  // next to it. The error is caught here, so the dialog that calls this gets no rejection to deal
  // with.
  async function search(text: string): Promise<void> {
    try {
      const found = await run(() => findPerson(text));
      close(() => askFor(found));
    } catch (error) {
      // The error is logged whole, because the alert shows only the message taken from it.
      QXLog.error('设备分享页', '分享设备请求错误：error =', error);
      close(() => alertShareError(getErrorMessage(error)));
    }
  }

  // Contacts have a heading only if there are some. Each list counts its own rows for screen
  // readers, so the numbering starts again with the contacts. Without a person, confirming the
  // permission just closes the dialog: close then gets undefined and nothing is shared.
  return (
    <View style={[styles.page, { backgroundColor: pageBackgroundColor }]}>
      <PageBody>
        <View style={styles.content}>
          <View>
            <CardPicture uri={picture} size={pictureSize} />
            <Text
              accessibilityRole="header"
              style={[styles.name, { marginTop: -pictureSize / 10, color: pageMainTextColor }]}
            >
              {name}
            </Text>
            <Text style={[styles.invitation, { color: pageSubTextColor }]}>
              {fillIn(texts.share_success, name)}
            </Text>
          </View>
          {users.map((user, index) => (
            <SharedUserRow
              key={user.uuid}
              user={user}
              index={index}
              count={users.length}
              onCancel={() => cancel(user)}
            />
          ))}
          {contacts.length > 0 && (
            <Text accessibilityRole="header" style={[styles.section, { color: pageMainTextColor }]}>
              {texts.u_recent_contacts}
            </Text>
          )}
          {contacts.map((contact, index) => (
            <ShareContactRow
              key={contact.qxuid}
              contact={contact}
              index={index}
              count={contacts.length}
              onShare={() => askFor(contact)}
              onForget={() => forget(contact)}
            />
          ))}
        </View>
      </PageBody>
      <LargePrimaryButton
        title={texts.u_add_share_user}
        containerStyle={[styles.add, { marginBottom }]}
        onPress={() => open('search')}
      />
      <ShareUserModal {...propsOf('search')} onConfirm={search} />
      <AuthModal
        {...propsOf('permission')}
        userName={person?.nickname || texts.u_unknown}
        deviceName={name}
        deviceImage={picture}
        onConfirm={time => close(person && (() => share(person, time)))}
      />
    </View>
  );
}

/**
 * The page fills its parent, so the body can scroll while the button to add somebody keeps its
 * place below it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 16, paddingHorizontal: 16 },
  /** On the lower edge of the picture, which is empty there. */
  name: { ...textStyle.headline1Bold, textAlign: 'center' },
  invitation: { ...textStyle.body2Regular, textAlign: 'center', marginBottom: 8 },
  section: { ...textStyle.subheadline2Bold, marginTop: 8 },
  add: { marginTop: 20, marginHorizontal: 24 },
});
