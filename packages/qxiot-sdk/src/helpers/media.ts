import { QXAppSysModule } from '@norvane/sdk/src/host/QXAppSysModule';
import { QXLog } from '@norvane/sdk/src/log/QXLog';

async function orNone(tag: string, answer: Promise<unknown> | undefined): Promise<unknown> {
  try {
    return await answer;
  } catch (error) {
    QXLog.error(tag, Object(error).message);
    return [];
  }
}

/** What the user picks from the phone's albums; an empty list when that fails. */
export const selectPhotos = () => orNone('selectPhotos', QXAppSysModule?.getSystemMedia?.());

/** What the host says of the files it has sent; an empty list when that fails. */
export const uploadFilesToOss = (files: unknown) =>
  orNone('uploadFilesToOss', QXAppSysModule?.uploadFilesToOss?.(files));
