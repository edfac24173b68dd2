import { useTimer } from '@norvane/sdk/src/common/useTimer';
import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { asShownUser } from '@norvane/sdk/src/session/asShownUser';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { BottomSheet } from '@norvane/ui/src/overlay/BottomSheet';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import { QXPressable } from '@norvane/ui/src/touchables/QXPressable';
import { ProfileDetailPageClickEventID as Click } from '../../../shell/clickEvents';
import { useDialogs } from '../../../shell/overlays/useDialogs';
import { localizationStrings } from '../../../shell/strings/localizationStrings';
import { Avatar } from '../../../shell/user/Avatar';
import { syncUserInfo } from '../../../shell/user/syncUserInfo';
import { useInfoStore } from '../../../shell/user/useInfoStore';

/** How long the sheet takes to close: the phone can't open its album before. */
const albumDelayMs = 500;

/** The user's picture, with the sheet that leads to another one. */
export function AvatarButton() {
  const { u_choose_avatar_from_album, u_cancel, a11y_modify_avatar } = useTexts(localizationStrings);
  const white = useUIThemeStore(store => store.theme.colors.Grays.White);
  const url = useInfoStore(store => store.avatarurl);
  const dialogs = useDialogs<'album'>();
  const timer = useTimer();
  return (
    <>
      <QXPressable
        onPress={() => dialogs.open('album')}
        clickEvent={{ key: Click.profile_detail_modify_avatar }}
        accessibilityRole="button"
        accessibilityLabel={a11y_modify_avatar}
      >
        <Avatar url={url} borderColor={white} />
      </QXPressable>
      <BottomSheet
        {...dialogs.propsOf('album')}
        actionItems={[
          {
            text: u_choose_avatar_from_album,
            clickEvent: { key: Click.profile_detail_modify_avatar_bottom_sheet_item_album },
          },
        ]}
        actionCallback={() => {
          dialogs.close();
          timer.start(() => attempt('AvatarButton', chooseAvatar()), albumDelayMs);
        }}
        cancelButtonTitle={u_cancel}
        cancelButtonCallback={{
          onPress: () => dialogs.close(),
          clickEvent: { key: Click.profile_detail_modify_avatar_bottom_sheet_close },
        }}
      />
    </>
  );
}

async function chooseAvatar(): Promise<void> {
  await asShownUser(() => getProfileRepository().modifyAvatar());
  await syncUserInfo();
}
