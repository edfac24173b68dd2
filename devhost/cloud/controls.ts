import { type Account, firstUid } from './accounts';
import { type Endpoint, text } from './CloudRequest';
import { forceAnswer, releaseAnswers } from './forcedAnswers';
import { type News, news } from './news';
import { Refusal } from './Refusal';
import type { World } from './World';

/** The requests with which tests and the phone page control a world. */
export const controls: Record<string, Endpoint> = {
  'GET /requests': ({ world }) => world.requests,
  'POST /answers': forceAnswer,
  'POST /releases': releaseAnswers,
  'POST /settings': ({ world, fields }) => Object.assign(world.settings, fields),
  'POST /news': ({ world, fields }) => news[fields.what as News](world, Number(fields.to)),
  /** Tells whether the world knows the session. After a restart of the server, it doesn't. */
  'GET /session': ({ world, fields }) => ({
    isKnown: world.ownerOf('user', text(fields.token)) !== undefined,
  }),
  'POST /session'({ world, fields, files }) {
    const account = accountNamed(world, text(fields.account));
    account.lastCountry = text(fields.country) || undefined;
    return world.signIn(account, files);
  },
};

/** Finds an account by its id, e-mail address, phone number or third-party account. "1" is the first seeded one. */
function accountNamed({ accounts }: World, given: string): Account {
  const name = given === '1' ? String(firstUid) : given.replace(/^[ +]+/, '');
  const account = accounts.find(({ uid, email, phone = '', identities }) =>
    [String(uid), email, phone, phone.split(' ')[1], ...Object.values(identities)].includes(name),
  );
  if (!account) throw new Refusal(2008, `Nobody is called "${given}"`);
  return account;
}
