import { createServer, loadConfigFromFile } from 'vite';
import { playBrowser } from './playBrowser.js';

/** @import { System } from '../../../devhost/parameters' */

/** @typedef {Awaited<ReturnType<typeof startPhoneApp>>} PhoneApp */

/**
 * Loads the development phone and its cloud into this process. A user is signed in.
 *
 * @param {System} system
 */
export async function startPhoneApp(system) {
  const project = await loadConfigFromFile({ command: 'serve', mode: 'development' });
  const server = await createServer({
    ...project?.config,
    configFile: false,
    logLevel: 'error',
    // This is only needed for pages in a browser.
    optimizeDeps: { noDiscovery: true },
    server: { port: 0, hmr: false, watch: null },
  });
  await server.listen();
  // Otherwise, requests fail after a busy time: the server closes the connection that they are about to use.
  Object.assign(server.httpServer ?? {}, { keepAliveTimeout: 0 });
  const [origin = ''] = server.resolvedUrls?.local ?? [];
  const world = 'images';
  playBrowser(`${origin}plugin.html?system=${system}&world=${world}&signedIn=1`);

  /** @template Module @param {string} path @returns {Promise<Module>} */
  const load = async path => /** @type {Module} */ (await server.ssrLoadModule(path));
  /** @type {typeof import('../../../devhost/host')} */
  const { host, registryModules, tableModules } = await load('/devhost/host.ts');
  /** @type {typeof import('../../../devhost/session')} */
  const { endSession, prepareSession } = await load('/devhost/session.ts');
  /** @type {typeof import('../../../devhost/handOver')} */
  const { handOver } = await load('/devhost/handOver.ts');
  /** @type {typeof import('../../../devhost/config')} */
  const { config: standIn } = await load('/devhost/config.ts');
  /** @type {typeof import('../../../packages/sdk/src/config')} */
  const { config } = await load('/packages/sdk/src/config.ts');
  // The server leaves packages to Node. Loaded through the server, this would be a second emitter, on which the phone app
  // tells nothing.
  const { DeviceEventEmitter } = await import('react-native-web');

  /** @type {(config: import('../../../packages/sdk/src/config').Config) => Record<string, string>} */
  const serversOf = ({ accountApi, mallApi, iotApi, fileServer }) => ({
    ...accountApi,
    mallApi,
    iotApi,
    fileServer,
  });
  const servers = Object.entries(serversOf(config));
  const standIns = serversOf(standIn);

  /** @type {Set<(event: string, ...payload: unknown[]) => void>} */
  const listeners = new Set();
  const tell = DeviceEventEmitter.emit.bind(DeviceEventEmitter);
  DeviceEventEmitter.emit = (/** @type {string} */ event, /** @type {unknown[]} */ ...payload) => {
    tell(event, ...payload);
    for (const listener of listeners) listener(event, ...payload);
  };

  return {
    system,
    host,
    modules: { ...tableModules, ...registryModules },
    listeners,
    async begin(/** @type {string} */ component) {
      // All plug-ins get the same user, whoever has signed in through an earlier one.
      endSession();
      await prepareSession();
      return handOver(component);
    },
    /** Sends requests for the real cloud to the development cloud. */
    fetch(/** @type {string} */ address, /** @type {RequestInit} */ request) {
      const [name = '', base = ''] = servers.find(([, base]) => address.startsWith(base)) ?? [];
      return fetch(address.replace(base, standIns[name] ?? ''), request);
    },
  };
}
