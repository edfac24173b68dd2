import type { IotDevice } from '../../packages/sdk/src/devices/HomeDevices';
import { ShareTimeType } from '../../packages/sdk/src/shares/ShareTimeType';
import { firstUid } from './accounts';
import { iotProductId } from './catalogue';

export interface Appliance {
  /** The id of the account that owns it. */
  owner: number;
  device: IotDevice;
  /** The current values by data point. */
  shadow: Record<string, unknown>;
  /** A newer firmware that it can install. */
  newFirmware?: { version: string; desc: string };
  /** The time at which the update began, in milliseconds. */
  updatingSince?: number;
  /** The error code with which the update fails. */
  failure?: string;
}

/** A device that its owner shares with another user. */
export interface Share {
  token: string;
  duid: string;
  to: number;
  /** In seconds since 1970. */
  since: number;
  isAccepted: boolean;
  validity?: ShareTimeType;
}

export const now = () => Math.floor(Date.now() / 1000);
export const daySeconds = 86_400;
const daysAgo = (days: number) => now() - days * daySeconds;

interface Seed extends Pick<Partial<Appliance>, 'newFirmware' | 'shadow'> {
  owner: number;
  kind: string;
  name: string;
  ageInDays: number;
  device?: Partial<IotDevice>;
}

export function appliance({
  owner,
  kind,
  name,
  ageInDays,
  device,
  shadow = {},
  newFirmware,
}: Seed): Appliance {
  const duid = `${kind}-${owner}`;
  const activeTime = daysAgo(ageInDays);
  return {
    owner,
    shadow,
    newFirmware,
    device: {
      duid,
      name,
      productId: iotProductId(kind),
      online: true,
      share: false,
      sn: `NV${kind.slice(0, 2).toUpperCase()}W${owner}`,
      localKey: `key-of-${duid}`,
      setting: '{}',
      fv: '1.0.2',
      pv: '1.0',
      newFeatureSet: '0040',
      silentOtaSwitch: false,
      activeTime,
      createTime: activeTime,
      ...device,
    },
  };
}

/** The ids of the seeded accounts, in their order. */
const [robin, ming, kim, sam] = [firstUid, firstUid + 1, firstUid + 2, firstUid + 3];
const [charlie, mika, jo, ada] = [firstUid + 6, firstUid + 7, firstUid + 8, firstUid + 9];

/** The devices of the seeded users. */
export const seededAppliances = (): Appliance[] =>
  [
    {
      owner: robin,
      kind: 'vacuum',
      name: 'Living room',
      ageInDays: 400,
      newFirmware: { version: '1.1.0', desc: 'Cleans along edges more thoroughly.' },
    },
    { owner: robin, kind: 'wetdryvac', name: 'Kitchen', ageInDays: 90, device: { pv: 'B01' } },
    { owner: robin, kind: 'washer', name: 'Washing machine', ageInDays: 700, device: { online: false } },
    // The mower is connected through mobile data.
    {
      owner: robin,
      kind: 'mower',
      name: 'Garden',
      ageInDays: 30,
      shadow: { 145: 3 },
      newFirmware: { version: '1.3.0', desc: 'Goes around hedgehogs.' },
    },
    { owner: sam, kind: 'dryer', name: "Sam's dryer", ageInDays: 200 },
    { owner: kim, kind: 'vacuum', name: 'Summer house', ageInDays: 60 },
    { owner: ming, kind: 'vacuum', name: '客厅', ageInDays: 10 },
    // A mower whose warranty has ended.
    { owner: charlie, kind: 'mower', name: 'Meadow', ageInDays: 1200 },
    { owner: charlie, kind: 'vacuum', name: 'Studio', ageInDays: 50 },
    // A dryer that is too old to update by itself.
    { owner: charlie, kind: 'dryer', name: 'Attic', ageInDays: 1500, device: { newFeatureSet: '0000' } },
  ].map(appliance);

export const seededShares = (): Share[] => [
  { token: 'share-1', duid: `dryer-${sam}`, to: robin, since: daysAgo(20), isAccepted: true },
  { token: 'share-2', duid: `vacuum-${kim}`, to: robin, since: daysAgo(1), isAccepted: false },
  { token: 'share-3', duid: `vacuum-${robin}`, to: sam, since: daysAgo(10), isAccepted: true },
  {
    token: 'share-4',
    duid: `dryer-${sam}`,
    to: charlie,
    since: daysAgo(3),
    isAccepted: true,
    validity: ShareTimeType.FOUR_WEEKS,
  },
  {
    token: 'share-8',
    duid: `vacuum-${kim}`,
    to: charlie,
    since: daysAgo(1),
    isAccepted: false,
    validity: ShareTimeType.ONE_WEEK,
  },
  // This device is shared with as many users as possible.
  ...[mika, jo, ada].map((to, at) => ({
    token: `share-${5 + at}`,
    duid: `vacuum-${charlie}`,
    to,
    since: daysAgo(5),
    isAccepted: true,
  })),
];
