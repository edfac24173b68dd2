import './plainStore';
import { DeviceEventEmitter } from 'react-native-web';
import { type HostCall, hostModule, type Reply } from './hostModule';
import { registry, table } from './modules';
import { network } from './network';
import { parameters } from './parameters';
import { hasLeftPlugin, pressBack } from './react-native/BackHandler';

/** The phone app around one plug-in, as tests and the phone page reach it. */
export interface Host {
  calls: HostCall[];
  emit(event: string, payload?: unknown): void;
  /** Decides what a method answers from now on: a value, or a function of the arguments; a throw is a refusal. */
  answer(module: string, method: string, reply: Reply): void;
  /** The hardware back key. Answers whether the plug-in left. */
  back(): boolean;
  setOnline(isOnline: boolean): void;
  /** The plug-in has closed itself. */
  readonly closed: boolean;
}

declare global {
  interface Window {
    host: Host;
    prepareHost?: (host: Host) => void;
  }
}

const replies = new Map<string, { reply: Reply }>();

export const host: Host = {
  calls: [],
  emit: (event, payload) => DeviceEventEmitter.emit(event, payload),
  answer: (module, method, reply) => void replies.set(`${module}.${method}`, { reply }),
  back: pressBack,
  setOnline: network.setOnline,
  get closed() {
    return hasLeftPlugin();
  },
};

/** What the plug-in asks of the phone under that name is recorded, and can be answered otherwise. */
export const onPhone = <Facility extends object>(name: string, implementation: Facility) =>
  hostModule(name, implementation, {
    system: parameters.system,
    lacks: (module, method) => parameters.without.includes(`${module}.${method}`),
    record: call => host.calls.push(call),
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
)?.(host);
