import type { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import { userValue } from '@norvane/sdk/src/session/userValue';
import type { AlbumPicture } from './useAlbum';

/** What the user has written so far. */
export interface Draft {
  content: string;
  pictures: AlbumPicture[];
  isAnonymous: boolean;
}

export const emptyDraft: Draft = { content: '', pictures: [], isAnonymous: false };

/** What failed to be sent when its page had been left already, so that nobody could be told. The next visit shows it. */
export const unsentFeedback = userValue<{ draft: Draft; device?: QXDeviceModel } | undefined>(undefined);
