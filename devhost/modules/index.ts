import { errorFirstCallback, sync } from '../hostModule';
import { parameters } from '../parameters';

/** The host modules by name. */
export const registry: Record<string, object> = {
  QXPluginHttpTurboModule: {
    getHttpHeaders: () => ({}),
    updateTimestamp: sync(() => {}),
    getTimestamp: () => undefined,
  },
  QXAppSysTurboModule: { getNetworkReachable: () => ({ isReachable: true }) },
};

/** The classic native modules of iOS and Android by name. */
export const table: Record<string, object> = {
  QXAppSysModule: {},
  LocalizationModule: {
    language: parameters.language,
    getLanguage: errorFirstCallback(() => parameters.language),
  },
};
