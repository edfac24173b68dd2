import type { MessengerSwitches } from '../../packages/sdk/src/messageSettings/messengerRecords';
import { BirthdayEditable } from '../../packages/sdk/src/profile/BirthdayEditable';
import { FloorType } from '../../packages/sdk/src/profile/FloorType';
import { Gender } from '../../packages/sdk/src/profile/Gender';
import { HouseArea } from '../../packages/sdk/src/profile/HouseArea';
import type { MallUserProfile } from '../../packages/sdk/src/profile/MallRemoteSource';
import { PetType } from '../../packages/sdk/src/profile/PetType';

/** The kinds of names with which users sign in. */
export type AccountName = 'phone' | 'email';

export interface Account {
  uid: number;
  /** Dial code and number, as "86 13800138000". */
  phone?: string;
  email?: string;
  password?: string;
  /** True when the account needs a password before a code can sign in. */
  mustSetPassword?: boolean;
  nickname: string;
  /** The address of the user's own picture. */
  avatar?: string;
  country?: string;
  /** The country of the last sign-in. */
  lastCountry?: string;
  /** The data centres that know the account. All of them by default. */
  dataCentres?: string[];
  /** Third-party accounts, by platform. */
  identities: Record<string, string>;
  /** Wrong passwords since the last sign-in. */
  wrongTries: number;
  /** Until this time, in milliseconds, no password is accepted. */
  lockedUntil: number;
  mallProfile: MallUserProfile;
  /** The users with whom devices were shared before. */
  contacts: Set<number>;
  consents: { improvementPlanAgree: boolean; recommendationAgree: boolean };
  messenger: Pick<
    MessengerSwitches,
    'systemSwitch' | 'shareSwitch' | 'marketingSwitch' | 'forbiddenDeviceDuids'
  >;
}

/** The user's id at the IoT API. */
export const iotIdOf = ({ uid }: Pick<Account, 'uid'>) => `iot-${uid}`;

const password = 'Passw0rd1';
const platforms = ['WECHAT', 'HARMONY', 'CTID', 'APPLE', 'FACEBOOK', 'GOOGLE'];

/** The id of the first account. The others follow in the order of the list below. */
export const firstUid = 1000;

/** The accounts of a new world. */
export const seededAccounts: Partial<Account>[] = [
  { email: 'user@example.com', password, nickname: 'Robin', contacts: new Set([1003, 1004, 1005]) },
  {
    phone: '86 13800138000',
    password,
    nickname: '小明',
    country: 'CN',
    dataCentres: ['cn', 'test'],
  },
  { email: 'nopassword@example.com', phone: '86 13800138039', mustSetPassword: true, nickname: 'Kim' },
  {
    email: 'bound@example.com',
    phone: '86 13800138028',
    password,
    nickname: 'Sam',
    identities: Object.fromEntries(platforms.map(platform => [platform, `${platform.toLowerCase()}-sam`])),
  },
  {
    email: 'locked@example.com',
    phone: '86 13800138040',
    password,
    nickname: 'Lee',
    lockedUntil: Number.POSITIVE_INFINITY,
  },
  { nickname: 'Noa', identities: { APPLE: 'apple-noa' } },
  {
    email: 'charlie@example.com',
    phone: '1 2025550123',
    password,
    nickname: 'Charlie',
    country: 'US',
    contacts: new Set([1000, 1007]),
  },
  { nickname: 'Mika', country: 'FR', identities: { GOOGLE: 'google-mika' } },
  { phone: '44 7700900123', nickname: 'Jo', country: 'GB' },
  { email: 'ada@example.com', nickname: 'Ada', country: 'SE' },
  {
    email: 'xiaohong@example.com',
    phone: '86 13900139000',
    password,
    nickname: '小红',
    country: 'CN',
    dataCentres: ['cn', 'test'],
    identities: { WECHAT: 'wechat-xiaohong' },
    mallProfile: {
      gender: Gender.FEMALE,
      birthday: '1992-02-29',
      birthdayEditable: BirthdayEditable.YES,
      petType: PetType.CAT_DOG,
      houseArea: HouseArea.BETWEEN_80_AND_120,
      region: '330000-330100',
      floorType: [FloorType.TILE, FloorType.WOODEN],
    },
  },
  { email: 'meiling@example.com', phone: '886 912345678', password, nickname: '美玲', country: 'TW' },
];
