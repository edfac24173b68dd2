import { QXFileModule } from '@norvane/sdk/src/host/QXFileModule';
import { QXFileTurboModule } from '@norvane/sdk/src/host/QXFileTurboModule';
import { type Outcome, QXPluginSDK } from '@norvane/sdk/src/host/QXPluginSDK';
import { needed } from '@norvane/sdk/src/limits/limits';
import { withinLimit } from '@norvane/sdk/src/limits/withinLimit';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { isAndroid, isHarmony } from '@norvane/sdk/src/platform/platform';
import { pluginSDK } from '../host/deviceServices';
import { required } from '../host/required';
import { listOrNull } from './listOrNull';
import { loggedWrite } from './loggedWrite';

const fileModule = isHarmony() ? QXFileTurboModule : QXFileModule;

/** Returns the path of the downloaded file, or an empty record if the download fails. */
export async function downloadFile(url: string, path: string): Promise<{ path?: string }> {
  try {
    if (isHarmony()) QXLog.log('downloadFile', path);
    const file = await required(fileModule?.downloadFile)(url, path, 'DEVICEPAIRING');
    if (isHarmony()) QXLog.log('downloadFile', file);
    return file ?? {};
  } catch (error) {
    QXLog.error('downloadFile', error);
    return {};
  }
}

export const deleteFile = pluginSDK.tell('deleteFile', 2);
export const readFile = pluginSDK.tell('readFile', 2);
export const readFileList = pluginSDK.tell('readFileList', 1);

export const readFilePromise = (path: string): Promise<unknown> =>
  withinLimit(
    new Promise((resolve, reject) => {
      const tell: Outcome = (isRead, content) => (isRead ? resolve(content) : reject('readFile error'));
      required(QXPluginSDK?.readFile)(path, tell);
    }),
    needed,
  );

/** The names of the files on Android, elsewhere what the host says of each; null when the folder can't be read. */
export const readFileListAtPath = (path: string): Promise<unknown[] | null> =>
  listOrNull(pluginSDK.ask('readFileListAtPath', 1)(path), file => (isAndroid() ? file.name : file));

export const writeFileToPath = (path: string, content: string) =>
  loggedWrite(path, pluginSDK.ask('writeFileToPath', 2)(path, content));
