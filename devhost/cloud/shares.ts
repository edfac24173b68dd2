import { ShareStatus } from '../../packages/sdk/src/shares/ShareStatus';
import { ShareTimeType } from '../../packages/sdk/src/shares/ShareTimeType';
import type {
  IotReceivedDevice,
  IotSharedDevice,
  SharedUserRecord,
} from '../../packages/sdk/src/shares/shareRecords';
import { type Account, iotIdOf } from './accounts';
import { daySeconds, now, type Share } from './appliances';
import { type AccountEndpoint, text } from './CloudRequest';
import { applianceOf, forDeviceOwner } from './homes';
import { type Message, tellOfShare } from './messages';
import { Refusal } from './Refusal';
import { randomText, type World } from './World';

const mostShares = 3;

/** The duration of shares in days. Unlimited ones aren't listed. */
const validities: Record<string, number> = {
  [ShareTimeType.ONE_DAY]: 1,
  [ShareTimeType.THREE_DAYS]: 3,
  [ShareTimeType.FIVE_DAYS]: 5,
  [ShareTimeType.ONE_WEEK]: 7,
  [ShareTimeType.TWO_WEEKS]: 14,
  [ShareTimeType.FOUR_WEEKS]: 28,
};

const statusOf = ({ isAccepted }: Share) => (isAccepted ? ShareStatus.ACCEPTED : ShareStatus.PENDING);

function received(world: World, share: Share): IotReceivedDevice {
  const { owner, device } = applianceOf(world, share.duid);
  const { duid, name, productId } = device;
  const days = validities[share.validity ?? ''];
  return {
    duid,
    name,
    productId,
    token: share.token,
    status: statusOf(share),
    shareTime: share.since,
    uuid: iotIdOf({ uid: owner }),
    nickname: nicknameOf(world, owner),
    ...(days && { shareType: 'LIMITED_TIME', shareExpiredTime: share.since + days * daySeconds }),
  };
}

const nicknameOf = ({ accounts }: World, uid: number) =>
  accounts.find(account => account.uid === uid)?.nickname ?? '';

function shareFor({ uid }: Account, { shares }: World, token: unknown): Share {
  const share = shares.find(candidate => candidate.to === uid && candidate.token === token);
  if (!share) throw new Refusal('userinfo.err.device.share.expired', 'The share is over');
  return share;
}

function end(world: World, isOver: (share: Share) => boolean): void {
  world.shares = world.shares.filter(share => !isOver(share));
}

/** Offers a device to another user and sends that user a message. */
export function offer(world: World, share: Share): Message {
  world.shares.push(share);
  return world.send(tellOfShare(world, share));
}

/** Accepts the owner's first offer that hasn't been answered yet. */
export function acceptFrom(world: World, owner: number): Message {
  const share = world.shares.find(
    ({ duid, isAccepted }) => !isAccepted && applianceOf(world, duid).owner === owner,
  );
  if (!share) throw new Refusal('userinfo.err.device.share.expired', 'Nobody has been offered a device');
  share.isAccepted = true;
  const { duid, to } = share;
  const content = `${nicknameOf(world, to)} accepted “${applianceOf(world, duid).device.name}”`;
  return world.send({ to: owner, trigger: 'SHARE', subject: 'Device sharing', content, duid });
}

const share: AccountEndpoint = ({ world, fields }, account) => {
  const to = world.accounts.find(candidate => iotIdOf(candidate) === fields.to);
  if (!to) throw new Refusal('userinfo.err', 'Unknown user');
  if (to === account) throw new Refusal('3014', 'Cannot share with oneself');
  const duids = text(fields.duids).split(',');
  for (const duid of duids) {
    if (applianceOf(world, duid).owner !== account.uid) {
      throw new Refusal('userinfo.err.invalid.device', 'Not your device');
    }
    // A user who has a share of this device already gets a new one instead.
    const others = world.shares.filter(known => known.duid === duid && known.to !== to.uid);
    if (others.length >= mostShares) {
      throw new Refusal('userinfo.err.device.share.exceed.limit', 'Shared with too many');
    }
  }
  end(world, known => known.to === to.uid && duids.includes(known.duid));
  const validity = fields.type as ShareTimeType | undefined;
  for (const duid of duids) {
    offer(world, { token: randomText(16), duid, to: to.uid, since: now(), isAccepted: false, validity });
  }
  account.contacts.add(to.uid);
};

export const shareEndpoints: Record<string, AccountEndpoint> = {
  'GET /user/deviceshare/query/shareddevices': ({ world }, { uid }): IotSharedDevice[] =>
    world.appliances
      .filter(({ owner, device }) => owner === uid && world.shares.some(({ duid }) => duid === device.duid))
      .map(({ device: { duid, name, productId } }) => ({ duid, name, productId })),
  'GET /user/deviceshare/query/receiveddevices': ({ world }, { uid }) =>
    world.shares.filter(({ to }) => to === uid).map(share => received(world, share)),
  'GET /user/deviceshare/query/{duid}/users': forDeviceOwner(({ device }, { world }): SharedUserRecord[] =>
    world.shares
      .filter(({ duid }) => duid === device.duid)
      .map(share => ({
        uuid: iotIdOf({ uid: share.to }),
        nickname: nicknameOf(world, share.to),
        shareTime: share.since,
        status: statusOf(share),
      })),
  ),
  'POST /v2/user/deviceshare/share': share,
  'POST /user/deviceshare/share': share,
  'POST /user/deviceshare/accept'({ world, fields }, account) {
    const accepted = shareFor(account, world, fields.t);
    if (received(world, accepted).uuid !== fields.from) {
      throw new Refusal('userinfo.err.device.share.expired', 'Shared by somebody else');
    }
    accepted.isAccepted = true;
  },
  'POST /user/deviceshare/reject'({ world, fields }, account) {
    const rejected = shareFor(account, world, fields.t);
    end(world, known => known === rejected);
  },
  'POST /user/deviceshare/cancel'({ world, fields }, { uid }) {
    const { by } = fields;
    if (applianceOf(world, by).owner !== uid) {
      throw new Refusal('userinfo.err.invalid.device', 'Not your device');
    }
    const ids = text(fields.ids).split(',');
    end(world, ({ duid, to }) => duid === by && ids.includes(iotIdOf({ uid: to })));
  },
  'POST /user/deviceshare/remove'({ world, fields }, { uid }) {
    const ids = text(fields.ids).split(',');
    end(world, ({ duid, to }) => to === uid && ids.includes(duid));
  },
};
