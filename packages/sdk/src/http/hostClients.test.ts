import { beforeEach, expect, test } from 'vitest';
import { harmonyAccountClient } from './harmonyAccountClient';
import { appIotClient, appUserClient, harmonyIotClient } from './hostClients';
import { iotRequests } from './hostRequests';

const form = 'application/x-www-form-urlencoded';
/**
 * Turns each call to the HTTP module into a list of method and arguments. Calls to other modules,
 * such as log lines, are left out.
 */
const calls = () =>
  window.host.calls.flatMap(({ module, method, args }) =>
    module === 'QXPluginHttpTurboModule' ? [[method, ...args]] : [],
  );

beforeEach(() => {
  window.host.calls.length = 0;
  for (const method of ['userPostV2', 'userPostJsonV3', 'iotGet', 'iotPost', 'accountPost']) {
    // The reply is JSON text, not a record, so that a test can tell a client that parses from one
    // that passes it on.
    window.host.answer('QXPluginHttpTurboModule', method, '{"code":200}');
  }
});

test('the host gets path, data and headers as each API expects them', async () => {
  await appUserClient.post('/form', { a: 1 }, { 'X-TOVRA-K': 'key' });
  await appUserClient.post('/form', { a: 1 }, { 'Content-Type': 'text/plain' });
  // A record becomes text with its keys in their own order, b before a. The text in the next call
  // keeps its space.
  await appUserClient.postJson('/json', { b: 2, a: 1 });
  await appUserClient.postJson('/json', '{"b": 2}');
  // Without parameters and headers, the host still gets an empty record for each.
  await iotRequests.get('/devices');
  await harmonyAccountClient.post('/form', { a: 1 });
  const json = { headers: { 'Content-Type': 'application/json' } };
  expect(calls()).toEqual([
    ['userPostV2', '/form', { a: 1 }, { headers: { 'Content-Type': form, 'X-TOVRA-K': 'key' } }],
    ['userPostV2', '/form', { a: 1 }, { headers: { 'Content-Type': 'text/plain' } }],
    ['userPostJsonV3', '/json', '{"b":2,"a":1}', json],
    ['userPostJsonV3', '/json', '{"b": 2}', json],
    ['iotGet', '/devices', {}, {}],
    ['accountPost', '/form', { a: 1 }, { headers: { 'Content-Type': form } }],
  ]);
});

test('only the clients of repositories parse replies', async () => {
  expect(await appIotClient.get('/devices')).toEqual({ code: 200 });
  expect(await harmonyIotClient.get('/devices')).toBe('{"code":200}');
});

test('what a client lacks is refused', async () => {
  // The first two throw at once and are therefore wrapped in functions. The third returns a
  // promise that rejects with a plain text.
  expect(() => appIotClient.postImages('/images', [])).toThrow('Method not implemented.');
  expect(() => appUserClient.changeBaseUrl('https://elsewhere.example')).toThrow('Method not implemented.');
  await expect(harmonyIotClient.postImages('/images', [])).rejects.toBe('Not implemented');
});

test('the log tells the path of a request and nothing else of it', async () => {
  window.host.answer('QXAppSysTurboModule', 'debug', undefined);
  // The seed, the password and the key each travel in a different part of the request, and none
  // may show up in the log.
  await appUserClient.post('/key/sign?s=seed', { password: 'secret' }, { 'X-TOVRA-K': 'key' });
  const lines = window.host.calls.filter(({ module }) => module === 'QXAppSysTurboModule');
  // The text in brackets is matched by its shape only. Comparing the whole list also proves that
  // there is a single line.
  expect(lines.map(({ args }) => args)).toEqual([
    [expect.stringMatching(/^AppUserClient post \[.+\]$/), 'path = /key/sign'],
  ]);
});
