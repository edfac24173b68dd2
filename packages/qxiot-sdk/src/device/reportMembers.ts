/*
 * Passes statistics, logs and bug reports to the phone app. The event members are wrapped by
 * `logged`, so they leave a log line on either host. The members that fetch something turn a
 * failure into a value, so a plug-in needs no `catch` for them.
 */
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { byHost } from '../foreign/byHost';
import { notOnMiApp } from '../foreign/notOnMiApp';
import { pluginSDK } from '../host/deviceServices';
import { QXPluginCamera } from '../host/QXPluginCamera';

/** Logs each event and reports it, if the phone app can: older apps and those of other makers can't. */
const logged =
  <Args extends unknown[]>(name: string, tell: (...args: Args) => void) =>
  (...args: Args): void => {
    // Logging comes before telling, so the event is in the log even when the host call throws.
    QXLog.info(name, ...args);
    tell(...args);
  };

async function qxUploadPluginLogs(): Promise<unknown> {
  try {
    // The `await` is needed: without it a rejection would pass by the `catch` and reach the
    // caller.
    return await pluginSDK.ask('uploadAppAndPluginLog', 2)(0, 0);
  } catch (error) {
    // A failure arrives as an object with an `error` field, so callers must look for that field
    // instead of catching.
    return { error };
  }
}

async function getQRCodeImageBase64(value: unknown): Promise<unknown> {
  QXLog.info('getQRCodeImageBase64');
  try {
    // A missing module, a missing method and an empty answer all give null, the same as a failure
    // does below.
    return (await QXPluginCamera?.getQRCodeImageBase64?.(value)) ?? null;
  } catch (error) {
    QXLog.warn('getQRCodeImageBase64', error);
    return null;
  }
}

/** Statistics, logs and faults that testers file. */
export const reportMembers = {
  eventCommonV2WithEventIDDict: logged(
    'eventCommonV2WithEventIDDict',
    pluginSDK.tell('eventCommonV2WithEventIDDict', 3),
  ),
  logEventCommon: logged('logEventCommon', pluginSDK.tell('eventCommonWithEventIDDict', 2)),
  // The host method takes one object, so key and value are joined first: `('power', 1)` is logged
  // and sent as `{ power: 1 }`.
  logEventStatus: (key: string, value: unknown) =>
    logged('logEventStatus', pluginSDK.tell('eventStatusWithParamDic', 1))({ [key]: value }),
  ...byHost({
    logEventRecordView: [
      (first: unknown, second: unknown, third: unknown, params: object = {}) =>
        pluginSDK.tell('eventRecordView', 4)(first, second, third, params),
    ],
    fileInternalBug: [pluginSDK.ask('fileInternalBug', 9), notOnMiApp],
    qxUploadPluginLogs: [qxUploadPluginLogs, async () => undefined],
    getQRCodeImageBase64: [getQRCodeImageBase64, async () => null],
  }),
};
