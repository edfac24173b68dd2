import { isSuccess, isSuccessIot } from '../packages/sdk/src/cloud/envelopes';
import { HostRefusal } from './hostModule';
import { network } from './network';
import { parameters } from './parameters';
import { currentSession } from './session';

export type Api = 'user' | 'iot';

export interface CloudRequest {
  method?: string;
  body?: BodyInit;
  headers?: Record<string, string>;
}

/** Sends a request with the phone app's session and returns the envelope. */
export async function requestCloud(api: Api, path: string, request: CloudRequest = {}): Promise<unknown> {
  if (!network.isOnline()) throw new HostRefusal(-1009, 'The phone is offline');
  const session = currentSession();
  const lost = (error: unknown) => Promise.reject(new HostRefusal(-1005, String(error)));
  const answer = await fetch(`/cloud/${parameters.world}/${api}/${path.replace(/^\//, '')}`, {
    ...request,
    // With a cache, the browser would delay a request while another one for the same address is under way.
    cache: 'no-store',
    headers: {
      ...request.headers,
      ...(session && { Authorization: api === 'user' ? session.token : session.qxiot.u }),
    },
  }).catch(lost);
  if (!answer.ok) throw new HostRefusal(answer.status, answer.statusText);
  return answer.json().catch(lost);
}

/** Sends a request of the phone app itself and returns the data only. */
export async function askUserApi<Data>(path: string, request?: CloudRequest): Promise<Data> {
  const answer = Object(await requestCloud('user', path, request));
  if (!isSuccess(answer)) throw new HostRefusal(answer.code, answer.msg);
  return answer.data;
}

export async function askIotApi<Result>(path: string): Promise<Result> {
  const answer = Object(await requestCloud('iot', path));
  if (!isSuccessIot(answer)) throw new HostRefusal(answer.code, answer.msg);
  return answer.result;
}
