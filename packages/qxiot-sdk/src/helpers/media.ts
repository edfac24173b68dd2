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

/** The pictures that the user picks from the phone's albums, or an empty list if that fails. */
export const selectPhotos = () => orNone('selectPhotos', QXAppSysModule?.getSystemMedia?.());

/** Uploads files and returns the host's answer, or an empty list if that fails. */
export const uploadFilesToOss = (files: unknown) =>
  orNone('uploadFilesToOss', QXAppSysModule?.uploadFilesToOss?.(files));
