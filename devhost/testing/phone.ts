import { expect, onTestFinished } from 'vitest';
import { type Cloud, cloudOf } from '../cloudOf';
import type { Host, Prepare } from '../host';
import type { System } from '../parameters';

export interface PhoneOptions {
  system?: System;
  language?: string;
  fontScale?: string;
  country?: string;
  /** The user who is signed in: "1" for the first seeded one, or another one's e-mail address or phone number. */
  signedIn?: string;
  testBuild?: '1';
  oneClick?: '1';
  apiLevel?: string;
  /** The host modules that this phone lacks, separated by commas. Single methods are written as "Module.method". */
  without?: string;
  /** The name of the world. A new one by default. */
  world?: string;
  [initialProperty: string]: string | undefined;
}

export interface Phone {
  cloud: Cloud;
  window: Window;
  host: Host;
  /** Loads a module of this repository on that phone: `load<typeof import('./x')>('/packages/sdk/src/x.ts')`. */
  load<Module>(path: string): Promise<Module>;
  /** Closes the phone. At the end of the test, that happens by itself. */
  remove(): void;
}

// Loaded here, so that building the pages and the cloud doesn't count towards the first test's time limit.
const compiled = await fetch('/frame.html');
if (!compiled.ok) throw new Error(await compiled.text());
await cloudOf('start').requests();

/**
 * Opens a phone without a plug-in, for tests of single modules. The code reads the system and the host's modules only
 * once, when it is loaded. So each test that needs other ones opens a new phone.
 */
export async function openPhone(options: PhoneOptions = {}, prepare?: Prepare): Promise<Phone> {
  return open('/frame.html', options, prepare);
}

/** Opens a plug-in on a new phone. */
export async function openPlugin(
  component: string,
  options: PhoneOptions = {},
  prepare?: Prepare,
): Promise<Phone> {
  return open('/plugin.html', { component, ...options }, prepare);
}

async function open(page: string, options: PhoneOptions, prepare?: Prepare): Promise<Phone> {
  const frame: HTMLIFrameElement & { prepareHost?: Prepare } = document.createElement('iframe');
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
  // A test that looks for something else wouldn't notice a page that can't be drawn: the plug-in goes on without it.
  onTestFinished(() => {
    const errors = inside.host?.calls.filter(({ method }) => method === 'error') ?? [];
    expect(errors.filter(({ args }) => args[0] === 'PageBoundary')).toEqual([]);
  });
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
