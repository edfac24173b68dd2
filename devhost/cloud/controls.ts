import { type Endpoint, text } from './CloudRequest';
import { forceAnswer } from './forcedAnswers';
import { type News, news } from './news';
import { Refusal } from './Refusal';

/** What tests and the phone ask of a world. */
export const controls: Record<string, Endpoint> = {
  'GET /requests': ({ world }) => world.requests,
  'POST /answers': forceAnswer,
  'POST /settings': ({ world, fields }) => Object.assign(world.settings, fields),
  'POST /news': ({ world, fields }) => news[fields.what as News](world, Number(fields.to)),
  /** A world that began anew has forgotten who was signed in. */
  'GET /session': ({ world, fields }) => ({
    isKnown: world.ownerOf('user', text(fields.token)) !== undefined,
  }),
  /** Signs somebody in: "1" is the first of the seeded users. */
  'POST /session'({ world, fields, files }) {
    const name = text(fields.account).replace(/^[ +]*/, '');
    const { accounts } = world;
    const account =
      name === '1'
        ? accounts[0]
        : accounts.find(({ email, phone = '', identities }) =>
            [email, phone, phone.split(' ')[1], ...Object.values(identities)].includes(name),
          );
    if (!account) throw new Refusal(2008, `Nobody is called ${name}`);
    account.lastCountry = text(fields.country) || undefined;
    return world.signIn(account, files);
  },
};
