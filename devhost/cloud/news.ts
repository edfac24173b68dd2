import { firstUid } from './accounts';
import { appliance, now } from './appliances';
import { type Message, newsOf, promote } from './messages';
import { offer } from './shares';
import { randomText, type World } from './World';

const sam = firstUid + 3;

export type News = 'message' | 'promotion' | 'share' | 'warning';

/** What can reach an account from outside. Answers the message that tells of it, if one does. */
export const news: Record<News, (world: World, to: number) => Message | undefined> = {
  message: (world, to) =>
    world.send({ to, trigger: 'SYSTEM', subject: 'New version', content: 'The app has learned something.' }),
  promotion: (world, to) => world.send(promote(to, 'garden')),
  /** Somebody has a new device and lets the user have a part in it. */
  share(world, to) {
    const owner = to === firstUid ? sam : firstUid;
    const duid = `vacuum-${owner}-${randomText(4)}`;
    world.appliances.push(
      appliance({ owner, kind: 'vacuum', name: 'Workshop', ageInDays: 0, device: { duid } }),
    );
    return offer(world, { token: randomText(16), duid, to, since: now(), isAccepted: false });
  },
  warning(world, to) {
    const own = world.appliances.find(({ owner }) => owner === to);
    return own && world.send(newsOf(own.device.duid, to)[1]);
  },
};
