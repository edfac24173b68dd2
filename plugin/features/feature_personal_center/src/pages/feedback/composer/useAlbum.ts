import { useIsMounted } from '@norvane/sdk/src/common/useIsMounted';
import {
  QXPermissionStatus,
  QXPermissionType,
  QXSystemSettingType,
} from '@norvane/sdk/src/host/QXPluginPermissions';
import { QXProfileTurboModule } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { getSystemVersion, isAndroid } from '@norvane/sdk/src/platform/platform';
import type { Wording } from '@norvane/sdk/src/strings/Wording';
import { getApiLevel } from '../../../shell/host/getApiLevel';
import { alertView } from '../../../shell/overlays/alertStore';
import {
  getAndroidDiskReadWritePermission,
  getAndroidDiskReadWritePermissionV2,
  openSetting,
  requestPermission,
} from '../../../shell/permissions/permissions';
import { say } from '../../../shell/strings/localizationStrings';

export interface AlbumPicture {
  /** Where the phone app finds it. */
  path: string;
  /** The address of its data, to be shown. */
  imageBase64: string;
}

/** From this level on, the phone app can ask for pictures alone. */
const asksForPictures = 10034;
/** From Android 13 on, pictures are a permission of their own. */
const guardsPictures = 33;

/** Lets the user pick a picture. Android may have to be asked for permission first. */
export function useAlbum(onPick: (picture: AlbumPicture) => void): () => Promise<void> {
  const isMounted = useIsMounted();

  async function pick(): Promise<void> {
    const picture = await attempt(
      'getPictureBase64FromAlbum',
      Promise.resolve(QXProfileTurboModule?.getPictureBase64FromAlbum()),
    );
    if (picture && isPicture(picture)) onPick(picture);
  }

  const explain = (onConfirm: () => void, confirmTitle?: Wording) => {
    if (!isMounted()) return;
    const name = getSystemVersion() >= guardsPictures ? 'photo_permission' : 'storage_permission';
    const message = say(texts => `${texts.permission_tip_title}${texts[name]}\n${texts.u_accesses_photos}`);
    alertView.customAlert({ message, onConfirm, confirmTitle });
  };
  const openSettings = () => openSetting(QXSystemSettingType.app_details);

  async function ask(): Promise<void> {
    const status = await requestPermission(QXPermissionType.image);
    if (status === QXPermissionStatus.authorized) await pick();
    else explain(openSettings, say('authorize_failure_button_text'));
  }

  return async () => {
    if (!isAndroid()) return pick();
    if ((await getApiLevel()) >= asksForPictures) {
      return (await getAndroidDiskReadWritePermissionV2())
        ? pick()
        : explain(ask, say('commit_button_title'));
    }
    return (await getAndroidDiskReadWritePermission()) ? pick() : explain(openSettings);
  };
}

const isPicture = (answer: object): answer is AlbumPicture =>
  'path' in answer &&
  typeof answer.path === 'string' &&
  'imageBase64' in answer &&
  typeof answer.imageBase64 === 'string';
