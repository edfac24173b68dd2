import { forceAnswer } from './forcedAnswers';
import type { Settings, World } from './World';

/** What tests and the phone ask of a world. */
export const controls: Record<string, (world: World, fields: object) => unknown> = {
  'GET /requests': world => world.requests,
  'POST /answers': forceAnswer,
  'POST /settings': (world, fields: Partial<Settings>) => Object.assign(world.settings, fields),
  /** A world that began anew has forgotten who was signed in. */
  'GET /session': (world, { token }: { token?: string }) => ({
    isKnown: world.ownerOf('user', token) !== undefined,
  }),
  /** Signs the first of the seeded users in. */
  'POST /session': (world, { country }: { country?: string }) => {
    const [user] = world.accounts;
    if (!user) throw new Error('The world has no users');
    user.lastCountry = country;
    return world.signIn(user);
  },
};
