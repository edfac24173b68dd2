import './plainStore';
import { DeviceEventEmitter } from 'react-native-web';
import { type HostCall, hostModule, type Reply } from './hostModule';
import { registry, table } from './modules';
import { network } from './network';
import { parameters } from './parameters';
import { hasLeftPlugin, pressBack } from './react-native/BackHandler';

/** The phone app around a plug-in, as tests and the phone page control it. */
export interface Host {
  calls: HostCall[];
  emit(event: string, payload?: unknown): void;
  /**
   * Chooses the answer of a method from now on: a value, or a function of the arguments. If the function throws, the
   * method rejects.
   */
  answer(module: string, method: string, reply: Reply): void;
  /** Lets all answers take that long from now on, in milliseconds. */
  slowDown(ms: number): void;
  /** Presses the hardware back key and returns whether that closed the plug-in. */
  back(): boolean;
  setOnline(isOnline: boolean): void;
  /** True while a call has no answer yet. */
  readonly isAsked: boolean;
  /** True when the plug-in has closed itself. */
  readonly closed: boolean;
}

/** Prepares a phone in its window, before any code calls the host. */
export type Prepare = (host: Host, window: Window & typeof globalThis) => void;

declare global {
  interface Window {
    host: Host;
    prepareHost?: Prepare;
  }
}

const replies = new Map<string, { reply: Reply }>();
let delay = 0;
let openQuestions = 0;

export const host: Host = {
  calls: [],
  emit: (event, payload) => DeviceEventEmitter.emit(event, payload),
  answer: (module, method, reply) => void replies.set(`${module}.${method}`, { reply }),
  slowDown(ms) {
    delay = ms;
  },
  back: pressBack,
  setOnline: network.setOnline,
  get isAsked() {
    return openQuestions > 0;
  },
  get closed() {
    return hasLeftPlugin();
  },
};

/** Makes a module of the phone under this name. Calls of it are recorded, and its answers can be replaced. */
export const onPhone = <Facility extends object>(name: string, implementation: Facility) =>
  hostModule(name, implementation, {
    system: parameters.system,
    lacks: (module, method) => parameters.without.includes(`${module}.${method}`),
    record: call => host.calls.push(call),
    follow(outcome) {
      openQuestions += 1;
      return outcome.finally(() => {
        openQuestions -= 1;
      });
    },
    delay: () => delay,
    chosenReply: (module, method) => replies.get(`${module}.${method}`),
  }) as Facility;

const offered = (modules: Record<string, object>) =>
  Object.fromEntries(
    Object.entries(modules)
      .filter(([name]) => !parameters.without.includes(name))
      .map(([name, implementation]) => [name, onPhone(name, implementation)]),
  );

export const registryModules = offered(registry);
export const tableModules = parameters.system === 'harmony' ? {} : offered(table);

window.host = host;
(
  window.prepareHost ?? (window.frameElement as { prepareHost?: Window['prepareHost'] } | null)?.prepareHost
)?.(host, window);
