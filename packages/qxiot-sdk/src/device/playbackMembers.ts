/*
 * Keeps the screen on and plays sounds. If the own phone app has no `startPlay` or `stopPlay`, the
 * callback reports success at once, so a plug-in that waits for it carries on. `keepScreenOn`
 * sends true whatever it is given. A missing list of voice packages becomes an empty one.
 */
import { type Outcome, QXPluginSDK } from '@norvane/sdk/src/host/QXPluginSDK';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { byHost } from '../foreign/byHost';
import { askForeign } from '../foreign/foreignHost';
import { pluginSDK } from '../host/deviceServices';

/** The phone's screen and loudspeaker. */
export const playbackMembers = byHost({
  keepScreenOn: [(_?: unknown) => pluginSDK.tell('keepScreenOn', 1)(true)],
  setMaxFramerate: [pluginSDK.tell('setMaxFramerate', 1)],
  enableAVCall: [pluginSDK.tell('enableAVCall', 1)],
  startPlay: [
    (first: unknown, second: unknown, callback: Outcome) =>
      QXPluginSDK?.startPlay ? pluginSDK.tell('startPlay', 3)(first, second, callback) : callback(true, {}),
    (first: unknown, second: unknown, callback: Outcome) =>
      void askForeign(({ Host }) => Host.audio.startPlay(first, second)).then(
        result => {
          // The log line comes first, so the result is on record even if the caller's callback
          // throws.
          QXLog.info('startPlay', result);
          callback(true, result);
        },
        error => {
          // Reached only when playing fails. An error thrown by the success callback above doesn't
          // come here, so the caller isn't answered twice.
          QXLog.error('startPlay', error);
          callback(false, error);
        },
      ),
  ],
  stopPlay: [
    (callback: Outcome) => (QXPluginSDK?.stopPlay ? pluginSDK.tell('stopPlay', 1)(callback) : callback(true)),
    (callback: Outcome) =>
      void askForeign(({ Host }) => Host.audio.stopPlay()).then(
        () => callback(true),
        () => callback(false),
      ),
  ],
  getVoicePackageList: [
    async (value: unknown) => (await pluginSDK.get('getVoicePackageList', 1)(value)) ?? [],
    async () => [],
  ],
});
