import * as sdk from '@norvane/sdk';
import { bindings } from '@norvane/sdk/src/composition/container';
import { messageCenterBindings } from '@norvane/sdk/src/composition/messageCenterDi';
import * as ui from '@norvane/ui';
import { expect, test } from 'vitest';
import * as library from '.';
import * as kit from './ui/QXPluginUIKitIndex';

/** What all functions and classes have. */
const usual = ['constructor', 'length', 'name', 'prototype'];

/**
 * The members of a value, and for a class, the methods of its objects. Only types know which are private. What React adds
 * to a component doesn't count.
 */
function membersOf(value: unknown): string[] {
  const isFunction = typeof value === 'function';
  const members = new Set(isFunction ? Object.getOwnPropertyNames(value) : []);
  let owner = isFunction ? value.prototype : value;
  while (owner instanceof Object && !('$$typeof' in owner)) {
    for (const name of Object.getOwnPropertyNames(owner)) members.add(name);
    owner = Object.getPrototypeOf(owner);
  }
  return [...members].filter(name => !usual.includes(name));
}

const built = (getters: Record<string, () => unknown>) =>
  Object.fromEntries(Object.entries(getters).map(([name, get]) => [name, get()]));

// Services ask the cloud as soon as they are built, and it would answer after the test.
window.host.setOnline(false);

test.each([
  ['@norvane/sdk', sdk],
  ['@norvane/ui', ui],
  ['@qxplugin/qxiot-sdk', library],
  ['QXPluginUIKitIndex', kit],
  ['ServiceRegistry.full', sdk.ServiceRegistry.full],
  ['container', built(bindings)],
  ['messageCenterDi', built(messageCenterBindings)],
])('callers outside find all that they may use of %s', (_, exported) => {
  const names = Object.entries(exported).flatMap(([name, value]) => [
    name,
    ...membersOf(value).map(member => `${name}.${member}`),
  ]);
  // After a change that is meant, `npm test -- names.test -u` writes the new names down.
  expect(names.sort()).toMatchSnapshot();
});
