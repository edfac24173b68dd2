import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { accountApi } from './accountApi';
import { type CloudRequest, type Endpoints, readBody } from './CloudRequest';
import { captchaScripts } from './captchaScripts';
import { documentAt } from './documents';
import { mallApi } from './mallApi';
import { userApi } from './userApi';
import { type ForcedAnswer, Refusal, type World, worldNamed } from './World';

interface Api {
  endpoints: Endpoints;
  accept(answer: unknown): object;
  refuse(refusal: Refusal): object;
}

const userEnvelope = {
  accept: (data: unknown) => ({ code: 200, msg: 'success', data }),
  refuse: ({ code, message }: Refusal) => ({ code, msg: message }),
};
const account: Api = { endpoints: accountApi, ...userEnvelope };

const apis: Record<string, Api> = {
  ...{ cn: account, us: account, eu: account, ru: account, test: account },
  user: { endpoints: userApi, ...userEnvelope },
  mall: {
    endpoints: mallApi,
    accept: answer => ({ error_code: 0, ...(answer as object) }),
    refuse: ({ code, message }) => ({ error_code: code, error_msg: message }),
  },
  iot: {
    endpoints: {},
    accept: result => ({ success: true, result }),
    // Services read the first pair, repositories the second.
    refuse: ({ code, message }) => ({ success: false, code, msg: message, message: { code, msg: message } }),
  },
};

/** Answers one request of the cloud, whose address begins after "/cloud". */
export async function answer(message: IncomingMessage, response: ServerResponse): Promise<void> {
  const url = new URL(message.url ?? '', `http://${message.headers.host}`);
  const [, worldName = '', prefix = '', ...rest] = url.pathname.split('/');
  const path = `/${rest.join('/')}`;
  const world = worldNamed(worldName);
  const send = (body: unknown, status = 200, type = 'application/json') => {
    response.writeHead(status, { 'Content-Type': type, Date: new Date().toUTCString() });
    response.end(typeof body === 'string' || Buffer.isBuffer(body) ? body : JSON.stringify(body));
  };

  const script = captchaScripts[[prefix, ...rest].join('/')];
  if (script) return send(script, 200, 'text/javascript');
  if (prefix === 'files') {
    const document = documentAt(path);
    return document ? send(document.body, 200, document.type) : send('Not found', 404, 'text/plain');
  }

  const { text, fields } = await readBody(message);
  const api = apis[prefix];
  if (!api) {
    const control = controls[`${message.method} ${prefix}`];
    return control ? send(control(world, fields)) : send('Not found', 404, 'text/plain');
  }

  const request: CloudRequest = {
    ...{ world, text, path, api: prefix, method: message.method ?? 'GET' },
    headers: message.headers as Record<string, string>,
    fields: { ...Object.fromEntries(url.searchParams), ...fields },
    files: `${url.origin}/cloud/${worldName}/files`,
  };
  const { method, headers } = request;
  world.requests.push({ api: prefix, method, path, headers, fields: request.fields });

  const forced = takeForced(world, prefix, path);
  // Passwords are read also where the answer is chosen: the log tells them.
  const outcome = own(api, request);
  if (forced?.delay) await wait(forced.delay);
  if (forced?.status === 0) {
    message.socket.destroy();
    return;
  }
  send(forced?.answer ?? outcome, forced?.status);
}

function own({ endpoints, accept, refuse }: Api, request: CloudRequest): object {
  try {
    const endpoint = endpoints[`${request.method} ${request.path}`];
    if (!endpoint) throw new Refusal(404, `Nothing answers ${request.method} ${request.path}`);
    return accept(endpoint(request));
  } catch (refusal) {
    if (refusal instanceof Refusal) return refuse(refusal);
    throw refusal;
  }
}

const dataCentres = ['cn', 'us', 'eu', 'ru', 'test'];

function takeForced({ forced }: World, api: string, path: string): ForcedAnswer | undefined {
  const isFor = (candidate: ForcedAnswer) =>
    candidate.path === path &&
    (!candidate.api || candidate.api === api || (candidate.api === 'account' && dataCentres.includes(api)));
  const at = forced.findIndex(isFor);
  const taken = forced[at];
  if (!taken) return undefined;
  taken.times = (taken.times ?? 1) - 1;
  if (taken.times <= 0) forced.splice(at, 1);
  return taken;
}

/** What tests and the phone page ask of a world. */
const controls: Record<string, (world: World, fields: object) => unknown> = {
  'GET requests': world => world.requests,
  'POST answers': (world, fields) => {
    world.forced.push(fields as ForcedAnswer);
    return {};
  },
  'POST settings': (world, fields) => Object.assign(world.settings, fields),
  /** A session of the seeded user. */
  'POST session': world => {
    const [user] = world.accounts;
    if (!user) throw new Error('The world has no users');
    return world.signIn(user);
  },
};
