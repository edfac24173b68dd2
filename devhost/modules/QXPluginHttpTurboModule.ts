import type {
  HostRequestOptions,
  SpecQXPluginHttpTurboModule,
} from '../../packages/sdk/src/host/QXPluginHttpTurboModule';
import { files } from '../files';
import { HostRefusal, type Implementation, takes } from '../hostModule';
import { memory } from '../memory';
import { network } from '../network';
import { parameters } from '../parameters';
import { currentSession } from '../session';
import { language } from '../settings';
import { hostApp } from './hostApp';

type Api = 'user' | 'iot';

const form = (data: object) =>
  new URLSearchParams(
    Object.entries(data)
      .filter(([, value]) => value !== undefined)
      .map(([name, value]) => [name, typeof value === 'object' ? JSON.stringify(value) : String(value)]),
  );

async function request(
  api: Api,
  method: string,
  path: string,
  body: BodyInit | undefined,
  options: HostRequestOptions,
): Promise<unknown> {
  if (!network.isOnline()) throw new HostRefusal(-1009, 'The phone is offline');
  const session = currentSession();
  const lost = (error: unknown) => Promise.reject(new HostRefusal(-1005, String(error)));
  const answer = await fetch(`/cloud/${parameters.world}/${api}/${path.replace(/^\//, '')}`, {
    method,
    body,
    // With a cache, a browser lets a request wait for an earlier one of the same address.
    cache: 'no-store',
    headers: {
      ...options.headers,
      ...(session && { Authorization: api === 'user' ? session.token : session.qxiot.u }),
    },
  }).catch(lost);
  if (!answer.ok) throw new HostRefusal(answer.status, answer.statusText);
  return answer.json().catch(lost);
}

const get = (api: Api) =>
  takes(3, (path: string, params: object, options: HostRequestOptions) => {
    const query = String(form(params));
    const separator = path.includes('?') ? '&' : '?';
    return request(api, 'GET', query ? path + separator + query : path, undefined, options);
  });

const sendForm = (api: Api, method = 'POST') =>
  takes(3, (path: string, data: object, options: HostRequestOptions) =>
    request(api, method, path, String(form(data)), options),
  );

const sendJson = (api: Api, method = 'POST') =>
  takes(3, (path: string, data: object, options: HostRequestOptions) =>
    request(api, method, path, JSON.stringify(data), options),
  );

const sendText = (api: Api) =>
  takes(3, (path: string, jsonText: string, options: HostRequestOptions) =>
    request(api, 'POST', path, jsonText, options),
  );

const remove = (api: Api) =>
  takes(2, (path: string, options: HostRequestOptions) => request(api, 'DELETE', path, undefined, options));

/** Sends requests with the session that the phone app keeps. */
export const QXPluginHttpTurboModule: Implementation<SpecQXPluginHttpTurboModule> = {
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
    for (const path of images) {
      const image = files.get(path);
      if (!image) throw new HostRefusal(404, `There is no picture ${path}`);
      upload.append('files', image, path.split('/').pop());
    }
    // The browser writes the content type itself, with the boundary that it chose.
    return request('user', 'POST', address, upload, {});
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
    header_clientlang: language.get(),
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
