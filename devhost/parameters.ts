export type System = 'android' | 'ios' | 'harmony';

/** What the address of a plug-in's page decides about its phone. */
export interface Parameters {
  component?: string;
  system: System;
  /** The language of the phone, unless a person set another. */
  language?: string;
  /** The host's default region. */
  country: string;
  /** Who is signed in already: "1" for the first seeded user, "0" for nobody, or a seeded account's name. */
  signedIn?: string;
  /** The device whose plug-in runs: the user's first unless given. */
  duid?: string;
  /** The host is a build for testing. */
  testBuild: boolean;
  /** The carrier's one-click sign-in is offered. */
  oneClick: boolean;
  /** Gates features by the age of the phone app: the newest unless given. */
  apiLevel?: number;
  /** Host modules that this phone lacks, or single methods of them, as "Module.method". */
  without: string[];
  /** Each world is a cloud, a host memory and key-value stores of its own. */
  world: string;
  /** All that the address names beyond the above goes to the plug-in. */
  initialProperties: Record<string, unknown>;
}

export function readParameters(search: string): Parameters {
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
 * The address says how the phone begins. A page that is loaded again finds what was changed since, but only if it had
 * begun: one that is reloaded before that still has to take its address's word.
 */
export const hasBegun = navigation?.type === 'reload' && history.state?.hasBegun === true;
export const begin = () => history.replaceState({ hasBegun: true }, '');
