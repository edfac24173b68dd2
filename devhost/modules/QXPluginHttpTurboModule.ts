import type {
  HostRequestOptions,
  SpecQXPluginHttpTurboModule,
} from '../../packages/sdk/src/host/QXPluginHttpTurboModule';
import { fileAt } from '../files';
import { type Implementation, takes } from '../hostModule';
import { language } from '../language';
import { memory } from '../memory';
import { parameters } from '../parameters';
import { type Api, requestCloud } from '../requestCloud';
import { hostApp } from './hostApp';

/** `data` may be missing, except on Android. */
const form = (data?: object) =>
  new URLSearchParams(
    Object.entries(data ?? {})
      .filter(([, value]) => value !== undefined)
      .map(([name, value]) => [name, typeof value === 'object' ? JSON.stringify(value) : String(value)]),
  );

const get = (api: Api) =>
  takes(3, (path: string, params: object, options: HostRequestOptions) => {
    const query = String(form(params));
    const separator = path.includes('?') ? '&' : '?';
    return requestCloud(api, query ? path + separator + query : path, options);
  });

const sendForm = (api: Api, method = 'POST') =>
  takes(3, (path: string, data: object, options: HostRequestOptions) =>
    requestCloud(api, path, { ...options, method, body: String(form(data)) }),
  );

const sendJson = (api: Api, method = 'POST') =>
  takes(3, (path: string, data: object, options: HostRequestOptions) =>
    requestCloud(api, path, { ...options, method, body: JSON.stringify(data) }),
  );

const sendText = (api: Api) =>
  takes(3, (path: string, body: string, options: HostRequestOptions) =>
    requestCloud(api, path, { ...options, method: 'POST', body }),
  );

const remove = (api: Api) =>
  takes(2, (path: string, options: HostRequestOptions) =>
    requestCloud(api, path, { ...options, method: 'DELETE' }),
  );

/** Sends requests with the phone app's session. */
export const QXPluginHttpTurboModule: Partial<Implementation<SpecQXPluginHttpTurboModule>> = {
  userGet: get('user'),
  userPost: sendForm('user'),
  userPostV2: sendForm('user'),
  userPostJson: sendJson('user'),
  userPostJsonV3: sendText('user'),
  userPut: sendForm('user', 'PUT'),
  userPutJson: sendJson('user', 'PUT'),
  userDelete: remove('user'),
  userPostImages: takes(4, async (address, images, params) => {
    const upload = new FormData();
    for (const [name, value] of form(params)) upload.append(name, value);
    for (const path of images) upload.append('files', fileAt(path), path.split('/').pop());
    // The browser sets the content type itself, with the boundary between the parts.
    return requestCloud('user', address, { method: 'POST', body: upload });
  }),
  iotGet: get('iot'),
  iotPost: sendForm('iot'),
  iotPostJson: sendJson('iot'),
  iotPostJsonV2: sendText('iot'),
  iotPut: sendForm('iot', 'PUT'),
  iotPutJson: sendJson('iot', 'PUT'),
  iotDelete: remove('iot'),

  getHttpHeaders: () => ({
    header_appversion: hostApp.versionName,
    header_clientlang: language.inForce(),
    header_phonesystem: parameters.system,
  }),
  updateTimestamp: takes(1, seconds => {
    if (seconds > 0) memory.set('clockAhead', seconds - Date.now() / 1000);
  }),
  getTimestamp() {
    const ahead = memory.get<number>('clockAhead');
    return ahead === undefined ? undefined : Math.floor(Date.now() / 1000 + ahead);
  },
};
