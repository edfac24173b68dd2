/*
 * Sends requests through real clients while window.fetch is replaced, then looks at what reached
 * fetch, the host and the log. The variables date and status describe the server's next answer.
 * The replaced fetch reads them at each call, so a test can change them between two requests, and
 * they are set back before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { gereralAccountClient } from '../composition/gereralAccountClient';
import { online } from '../limits/limits';
import { GeneralMallHttpClient } from './GeneralHttpClient';
import { createHttpInstance } from './HttpInstance';

let date: string | undefined;
let status: number;

const sent = vi.spyOn(window, 'fetch');

/**
 * Joins the arguments of all updateTimestamp calls into one flat list, in the order of the calls.
 */
const toldTimes = () =>
  window.host.calls.flatMap(({ method, args }) => (method === 'updateTimestamp' ? args : []));

beforeEach(() => {
  // Clears the recorded calls and also drops a reply that an earlier test put in place, such as
  // the one that never comes.
  sent.mockReset();
  // Builds a new Response for each call, because a body can be read only once.
  sent.mockImplementation(async () =>
    Response.json({ code: 2010 }, { status, headers: date ? { date } : undefined }),
  );
  window.host.calls.length = 0;
  window.host.answer('QXPluginHttpTurboModule', 'getHttpHeaders', {});
  status = 200;
  date = 'Tue, 14 Nov 2023 22:13:20 GMT';
});

test('headers of the host replace those of request and client', async () => {
  window.host.answer('QXPluginHttpTurboModule', 'getHttpHeaders', {
    HEADER_CLIENTLANG: 'de',
    'X-TOVRA-K': 'of the host',
  });
  // X-TOVRA-K is set on both sides to show who wins. X-TOVRA-KS comes from the request alone and
  // has to survive.
  await gereralAccountClient.post('/x', {}, { 'X-TOVRA-K': 'of the request', 'X-TOVRA-KS': 'seed' });
  // Headers ignores case in names, so header_clientlang finds the host's HEADER_CLIENTLANG.
  const headers = new Headers(sent.mock.lastCall?.[1]?.headers);
  expect(
    ['header_appversion', 'header_clientlang', 'X-TOVRA-K', 'X-TOVRA-KS'].map(name => headers.get(name)),
  ).toEqual(['1.0.0', 'de', 'of the host', 'seed']);
});

test('a request without the headers of the host is not sent', async () => {
  const failure = new Error('no headers');
  // The headers are awaited before fetch is called, so this very error reaches the caller and
  // nothing is sent.
  window.host.answer('QXPluginHttpTurboModule', 'getHttpHeaders', () => Promise.reject(failure));
  await expect(gereralAccountClient.get('/x')).rejects.toBe(failure);
  expect(sent).not.toHaveBeenCalled();
});

test('the host learns the time of every good answer', async () => {
  expect(await gereralAccountClient.get('/x')).toEqual({ code: 2010 });
  date = undefined;
  await gereralAccountClient.get('/x');
  // A status outside 200 to 299 throws before the host is told of the answer.
  status = 401;
  await expect(gereralAccountClient.get('/x')).rejects.toMatchObject({ response: { status } });
  // The first answer gives its date in seconds, the one without a date gives 0, and the 401 adds
  // no entry.
  expect(toldTimes()).toEqual([1_700_000_000, 0]);
});

test('the log has the address of each request, but nothing that is secret', async () => {
  // Secrets sit in the query, the body and a header. An absolute address is used as it is, without
  // the base URL.
  await gereralAccountClient.post(
    'https://eu.example/x?s=seed',
    { password: 'hidden' },
    { 'X-TOVRA-K': 'key' },
  );
  const lines = window.host.calls.filter(({ method }) => method === 'info').map(({ args }) => args);
  expect(lines).toEqual([['HttpInstance', 'POST https://eu.example/x']]);
});

test('a server that goes quiet is given up like a lost connection, also with a picture on its way', async () => {
  vi.useFakeTimers();
  // Settles only when the request is aborted, which happens once online.within has passed.
  sent.mockImplementation(
    (_, request) =>
      new Promise((_, reject) => request?.signal?.addEventListener('abort', () => reject(new Error('gone')))),
  );
  const answer = gereralAccountClient.post('/x', new FormData()).catch(error => error);
  await vi.advanceTimersByTimeAsync(online.within);
  expect(await answer).toMatchObject({ code: 'ERR_NETWORK', response: undefined });
  vi.useRealTimers();
});

// The odd spaces and the line break show that a text isn't parsed and written anew. In a form,
// encodeURIComponent turns '1 & 2' into 1%20%26%202, with %20 for a space rather than a plus sign.
test.each([
  ['a signed text as it stands', 'postJson', ' {"b": 1}\n', ' {"b": 1}\n'],
  ['a record in its own order', 'postJson', { b: 1, a: [null] }, '{"b":1,"a":[null]}'],
  ['a form', 'post', { mobile: '1 & 2' }, 'mobile=1%20%26%202'],
] as const)('sends %s', async (_, method, data, body) => {
  await gereralAccountClient[method]('/x', data);
  expect(sent.mock.lastCall?.[1]?.body).toBe(body);
});

test('a client that callers outside make sends what it is given, as a form', async () => {
  // The base URL ends with a slash and the path starts with one; the address must have just one
  // between them.
  const client = new GeneralMallHttpClient(createHttpInstance({ baseURL: 'https://mall.example/' }));
  await client.post('/x', { a: 1 }, { token: 'T' });
  const [address, request] = sent.mock.lastCall ?? [];
  // Compares the complete set of headers, so an additional one would fail the test.
  expect([address, request?.body, Object.fromEntries(new Headers(request?.headers))]).toEqual([
    'https://mall.example/x',
    'a=1',
    { 'content-type': 'application/x-www-form-urlencoded', token: 'T' },
  ]);
});
