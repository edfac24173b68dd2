import type { Told } from '@norvane/sdk/src/host/QXPluginSDK';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { byHost } from '../foreign/byHost';
import { askForeign } from '../foreign/foreignHost';
import { readForeignValue, writeForeignValue } from '../foreign/foreignValues';
import * as values from '../values/values';

const infoKey = 'norvane_key';

export const valueMembers = byHost({
  getValue: [values.getValue, readForeignValue],
  setValue: [values.setValue, writeForeignValue],
  saveInfo: [
    values.saveInfo,
    (info: unknown) => void tellHost(() => askForeign(({ Host }) => Host.storage.save({ [infoKey]: info }))),
  ],
  loadInfoCallback: [
    values.loadInfoCallback,
    (callback: Told) =>
      void tellHost(async () => callback(await askForeign(({ Host }) => Host.storage.get(infoKey)))),
  ],
  getDeviceExtraInfoForKey: [values.getDeviceExtraInfoForKey, readForeignValue],
  saveDeviceExtraValue: [
    values.saveDeviceExtraValue,
    async (key: string, value: unknown) => {
      tellHost(() => writeForeignValue(key, value));
      return true;
    },
  ],
});
