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

/** A feedback that failed to be sent after the user had left its page. The page shows it again at the next visit. */
export const unsentFeedback = userValue<{ draft: Draft; device?: QXDeviceModel } | undefined>(undefined);
