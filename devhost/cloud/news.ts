import { ShareTimeType } from '../../packages/sdk/src/shares/ShareTimeType';
import { firstUid } from './accounts';
import { appliance, now } from './appliances';
import { replyTo } from './feedback';
import { type Message, newsOf, promote } from './messages';
import { acceptFrom, offer } from './shares';
import { randomText, type World } from './World';

const sam = firstUid + 3;

export type News = 'acceptance' | 'message' | 'promotion' | 'reply' | 'share' | 'warning';

/** Events that a test or a person can trigger for an account. Each returns the message about it, if there is one. */
export const news: Record<News, (world: World, to: number) => Message | undefined> = {
  acceptance: acceptFrom,
  message: (world, to) =>
    world.send({ to, trigger: 'SYSTEM', subject: 'New version', content: 'The app has learned something.' }),
  promotion: (world, to) => world.send(promote(to, 'garden')),
  /** The maker replies to the user's feedback. */
  reply(world, to) {
    replyTo(world, to);
    return world.send({ to, trigger: 'SYSTEM', subject: 'Your feedback', content: 'We have an answer.' });
  },
  /** Another user offers to share a new device for a limited time. */
  share(world, to) {
    const owner = to === firstUid ? sam : firstUid;
    const duid = `vacuum-${owner}-${randomText(4)}`;
    world.appliances.push(
      appliance({ owner, kind: 'vacuum', name: 'Workshop', ageInDays: 0, device: { duid } }),
    );
    const validity = ShareTimeType.ONE_WEEK;
    return offer(world, { token: randomText(16), duid, to, since: now(), isAccepted: false, validity });
  },
  warning(world, to) {
    const own = world.appliances.find(({ owner }) => owner === to);
    return own && world.send({ ...newsOf(own.device.duid, to)[1], subject: own.device.name });
  },
};
