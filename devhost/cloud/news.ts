import { appliance, now } from './appliances';
import { newsOf, promote } from './messages';
import { offer } from './shares';
import { randomText, type World } from './World';

const robin = 1000;
const sam = 1003;

/** What can happen to a user from outside, by the name under which the phone page asks for it. */
export const news = {
  message: (world: World, to: number) =>
    world.send({ to, trigger: 'SYSTEM', subject: 'New version', content: 'The app has learned something.' }),
  promotion: (world: World, to: number) => world.send(promote(to, 'garden')),
  warning(world: World, to: number) {
    const own = world.appliances.find(({ owner }) => owner === to);
    if (own) world.send(newsOf(own.device.duid, to)[1]);
  },
  /** Somebody has got another device and lets the user have a part in it. */
  share(world: World, to: number) {
    const owner = to === sam ? robin : sam;
    const duid = `vacuum-${owner}-${randomText(4)}`;
    world.appliances.push(
      appliance({ owner, kind: 'vacuum', name: 'Workshop', ageInDays: 0, device: { duid } }),
    );
    offer(world, { token: randomText(16), duid, to, since: now(), isAccepted: false });
  },
};

export type News = keyof typeof news;
