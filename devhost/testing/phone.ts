import { onTestFinished } from 'vitest';
import { type Cloud, cloudOf } from '../cloudOf';
import type { Host } from '../host';
import type { System } from '../parameters';

export interface PhoneOptions {
  system?: System;
  language?: string;
  fontScale?: string;
  country?: string;
  /** "1" for the first seeded user, or another one's e-mail address or number. */
  signedIn?: string;
  testBuild?: '1';
  oneClick?: '1';
  apiLevel?: string;
  /** Missing host modules, or methods as "Module.method", by comma. */
  without?: string;
  /** A world of its own when none is named. */
  world?: string;
  [initialProperty: string]: string | undefined;
}

export interface Phone {
  cloud: Cloud;
  window: Window;
  host: Host;
  /** Loads a module of this repository on that phone: `load<typeof import('./x')>('/packages/sdk/src/x.ts')`. */
  load<Module>(path: string): Promise<Module>;
  /** Happens by itself when the test ends. */
  remove(): void;
}

// Built before the first test begins, so that it isn't part of that test's time.
const compiled = await fetch('/frame.html');
if (!compiled.ok) throw new Error(await compiled.text());

/**
 * Host handles and the system are read once, when a program loads. So a test that needs another system, or a host
 * without some module, opens a phone of its own. `prepare` runs before anything asks the host.
 */
export async function openPhone(options: PhoneOptions = {}, prepare?: (host: Host) => void): Promise<Phone> {
  return open('/frame.html', options, prepare);
}

/** Opens one plug-in as the phone app would. */
export async function openPlugin(
  component: string,
  options: PhoneOptions = {},
  prepare?: (host: Host) => void,
): Promise<Phone> {
  return open('/plugin.html', { component, ...options }, prepare);
}

async function open(page: string, options: PhoneOptions, prepare?: (host: Host) => void): Promise<Phone> {
  const frame: HTMLIFrameElement & { prepareHost?: (host: Host) => void } = document.createElement('iframe');
  frame.prepareHost = prepare;
  frame.style.cssText = 'border: 0; width: 390px; height: 844px';
  const { world = crypto.randomUUID(), ...others } = options;
  const given = Object.entries({ world, ...others }).filter(
    (entry): entry is [string, string] => entry[1] !== undefined,
  );
  frame.src = `${page}?${new URLSearchParams(given)}`;
  const loaded = new Promise(resolve => frame.addEventListener('load', resolve, { once: true }));
  document.body.append(frame);
  onTestFinished(() => frame.remove());
  await loaded;
  const inside = frame.contentWindow;
  if (!inside) throw new Error(`${page} didn't open`);
  return {
    window: inside,
    host: inside.host,
    cloud: cloudOf(world),
    load: async <Module>(path: string) => {
      if (!inside.load) throw new Error('Only phones from openPhone load modules');
      return (await inside.load(path)) as Module;
    },
    remove: () => frame.remove(),
  };
}
