export type System = 'android' | 'ios' | 'harmony';

/** The settings of the phone that are given in a page's address. */
export interface Parameters {
  component?: string;
  system: System;
  /** The phone's language, unless somebody has changed it since. */
  language?: string;
  /** How much larger than usual the phone's font setting makes texts. */
  fontScale: number;
  /** The host's default region. */
  country: string;
  /**
   * The user who is signed in at the start: "1" for the first seeded user, "0" for nobody, or the name of a seeded
   * account.
   */
  signedIn?: string;
  /** The id of the device whose plug-in runs. The user's first device by default. */
  duid?: string;
  /** True for a test build of the phone app. */
  testBuild: boolean;
  /** Whether one-click sign-in is available. */
  oneClick: boolean;
  /** The phone app's feature level. The newest by default. */
  apiLevel?: number;
  /** The host modules that this phone lacks. Single methods are written as "Module.method". */
  without: string[];
  /** The name of the world. Each one has its own cloud, phone app storage and key-value stores. */
  world: string;
  /** All other parameters are passed to the plug-in. */
  initialProperties: Record<string, unknown>;
}

function readParameters(search: string): Parameters {
  const given = new URLSearchParams(search);
  const take = (name: string) => {
    const value = given.get(name);
    given.delete(name);
    return value ?? undefined;
  };
  const flag = (name: string) => take(name) === '1';
  return {
    component: take('component'),
    system: (take('system') as System | undefined) ?? 'android',
    language: take('language'),
    fontScale: Number(take('fontScale')) || 1,
    country: take('country') ?? 'US',
    signedIn: take('signedIn'),
    duid: take('duid'),
    testBuild: flag('testBuild'),
    oneClick: flag('oneClick'),
    apiLevel: Number(take('apiLevel')) || undefined,
    without: take('without')?.split(',') ?? [],
    world: take('world') ?? 'home',
    initialProperties: Object.fromEntries(
      [...given].map(([name, value]) => [name, name === 'data' ? JSON.parse(value) : value]),
    ),
  };
}

export const parameters = readParameters(location.search);

const [navigation] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];

/**
 * Whether the page is being reloaded. Then changes made on the phone count more than the address. If the page was
 * reloaded before it had started, the address still counts.
 */
export const hasBegun = navigation?.type === 'reload' && history.state?.hasBegun === true;
export const begin = () => history.replaceState({ hasBegun: true }, '');
