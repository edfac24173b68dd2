import type { InboxTrigger } from '../../packages/sdk/src/messages/inboxRecords';
import type { Share } from './appliances';
import { applianceOf } from './homes';
import { type PromotionName, promotions } from './promotions';
import type { World } from './World';

export interface Message {
  id: number;
  /** The id of the account that gets it. */
  to: number;
  trigger: `${InboxTrigger}`;
  subject: string;
  content: string;
  /** The id of the device that it is about. */
  duid?: string;
  promotion?: PromotionName;
  /** In milliseconds. */
  time: number;
}

export type Draft = Omit<Message, 'id' | 'time'>;

export const promote = (to: number, promotion: PromotionName): Draft => {
  const { title, text } = promotions[promotion];
  return { to, trigger: 'MARKETING', subject: title, content: text, promotion };
};

export const tellOfShare = (world: World, { duid, to }: Share): Draft => {
  const { owner, device } = applianceOf(world, duid);
  const from = world.accounts.find(({ uid }) => uid === owner)?.nickname;
  return {
    to,
    trigger: 'SHARE',
    subject: 'Device sharing',
    content: `${from} shares “${device.name}”`,
    duid,
  };
};

/** The messages of each appliance: one when all goes well, and a warning. */
const deviceNews: Record<string, [notification: string, warning: string]> = {
  vacuum: ['Cleaning is finished.', 'The dust container is full.'],
  wetdryvac: ['Self-cleaning is finished.', 'The waste water tank is full.'],
  washer: ['The laundry is clean.', 'The water tap is closed.'],
  dryer: ['The laundry is dry.', 'The lint filter is full.'],
  mower: ['The lawn is mown.', 'Somebody lifts the mower.'],
};

export function newsOf(duid: string, to: number): [notification: Draft, warning: Draft] {
  const [kind = ''] = duid.split('-');
  const [notification = '', warning = ''] = deviceNews[kind] ?? [];
  const draft = { to, duid, subject: 'Device' };
  return [
    { ...draft, trigger: 'NOTIFICATION', content: notification },
    { ...draft, trigger: 'WARNING', content: warning },
  ];
}

const hour = 3_600_000;

/** Sends the messages that every new account gets. */
export function greet(world: World, to: number): void {
  const system = (subject: string, content: string): Draft => ({ to, trigger: 'SYSTEM', subject, content });
  world.send(system('Welcome', 'Here you find what we and your devices have to tell.'), 400 * hour);
  world.send(system('Maintenance', 'Tonight from 2 to 4 devices answer at home only.'), 30 * hour);
  world.send(promote(to, 'cleaning'), 100 * hour);
}

/** Sends the messages about devices and shares from before the world began. */
export function tellThePast(world: World): void {
  const tellOfDevice = (duid: string, to: number) => {
    const [notification, warning] = newsOf(duid, to);
    world.send(notification, 20 * hour);
    world.send(warning, 45 * hour);
  };
  for (const { owner, device } of world.appliances) tellOfDevice(device.duid, owner);
  for (const share of world.shares) {
    world.send(tellOfShare(world, share), Date.now() - share.since * 1000);
    if (share.isAccepted) tellOfDevice(share.duid, share.to);
  }
}
