/*
 * Reads, writes, lists, deletes, downloads and uploads files for a plug-in. On the own phone app
 * the work goes to `files` or straight to the host, on the Mi App to `Host.file`. That one gives
 * promises, so members that take a callback translate the result, with success as the first
 * argument.
 */
import type { Outcome } from '@norvane/sdk/src/host/QXPluginSDK';
import { lengthy } from '@norvane/sdk/src/limits/limits';
import * as files from '../files/files';
import { listOrNull } from '../files/listOrNull';
import { loggedWrite } from '../files/loggedWrite';
import { answerTo } from '../foreign/answerTo';
import { byHost } from '../foreign/byHost';
import { askForeign } from '../foreign/foreignHost';
import { notOnMiApp } from '../foreign/notOnMiApp';
import { pluginSDK } from '../host/deviceServices';

/**
 * Serves both `readFile`, which turns the promise into a callback call, and `readFilePromise`,
 * which returns it.
 */
const readForeign = (path: string) => askForeign(({ Host }) => Host.file.readFile(path));

/**
 * The Mi App lists objects, and only their names are kept: `[{ name: 'a.txt' }]` becomes
 * `['a.txt']`.
 */
const listForeign = (path: string) =>
  listOrNull(
    askForeign(({ Host }) => Host.file.readFileList(path) as Promise<{ name: string }[]>),
    ({ name }) => name,
  );

/**
 * `loggedWrite` gets the promise of the write, not a function to start it, and the path beside it.
 */
const writeForeign = (path: string, content: string) =>
  loggedWrite(
    path,
    askForeign(({ Host }) => Host.file.writeFile(path, content)),
  );

/**
 * Success and failure are given to one `then`, not to a `catch` behind it. An error thrown by the
 * caller's callback on success therefore doesn't call it a second time with false. A failed
 * deletion passes its error on, while a failed download gives only false.
 */
export const fileMembers = byHost({
  downloadFile: [
    pluginSDK.tell('downloadFile', 3),
    (url: string, name: string, callback: Outcome) =>
      void askForeign(({ Host }) => Host.file.downloadFile(url, name), lengthy).then(
        result => callback(true, result),
        () => callback(false),
      ),
  ],
  deleteFile: [
    files.deleteFile,
    (path: string, callback: Outcome) =>
      void askForeign(({ Host }) => Host.file.deleteFile(path)).then(
        () => callback(true),
        error => callback(false, error),
      ),
  ],
  readFile: [files.readFile, (path: string, callback: Outcome) => answerTo(callback, readForeign(path))],
  readFileList: [
    files.readFileList,
    (callback: Outcome) =>
      answerTo(
        callback,
        askForeign(({ Host }) => Host.file.readFileList()),
      ),
  ],
  readFileListAtPath: [files.readFileListAtPath, listForeign],
  readFilePromise: [files.readFilePromise, readForeign],
  writeFileToPath: [files.writeFileToPath, writeForeign],
  uploadFilesToOss: [pluginSDK.ask('uploadFilesToOss', 1), notOnMiApp],
  selectSystemMediaPaths: [pluginSDK.ask('getSystemMedia', 0), notOnMiApp],
});
