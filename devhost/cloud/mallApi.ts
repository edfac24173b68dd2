import { BirthdayEditable } from '../../packages/sdk/src/profile/BirthdayEditable';
import { FloorType } from '../../packages/sdk/src/profile/FloorType';
import { Gender } from '../../packages/sdk/src/profile/Gender';
import { HouseArea } from '../../packages/sdk/src/profile/HouseArea';
import type { MallUserProfile, RegionTreeNode } from '../../packages/sdk/src/profile/MallRemoteSource';
import { MallUserProfileUpdateRequestKey as Key } from '../../packages/sdk/src/profile/MallUserProfileUpdateRequestKey';
import { PetType } from '../../packages/sdk/src/profile/PetType';
import { type Endpoints, forTokenIn } from './CloudRequest';
import { Refusal } from './Refusal';

const forMember = forTokenIn('x-ecapi-authorization', new Refusal(10001, '认证过期'));

const region = (id: number, name: string, regions: RegionTreeNode[] = []) => ({ id, name, regions });

const provinces = [
  region(110000, '北京市', [region(110100, '北京市')]),
  region(330000, '浙江省', [region(330100, '杭州市'), region(330200, '宁波市')]),
];

const isOneOf = (choices: object) => (value: unknown) => Object.values(choices).includes(value);

/** The fields that can be changed, with the values that they accept. */
const fields: Record<Key, { name: keyof MallUserProfile; takes(value: unknown): boolean }> = {
  [Key.GENDER]: { name: 'gender', takes: isOneOf([Gender.MALE, Gender.FEMALE]) },
  [Key.PET_TYPE]: { name: 'petType', takes: isOneOf(PetType) },
  [Key.HOUSE_AREA]: { name: 'houseArea', takes: isOneOf(HouseArea) },
  [Key.FLOOR_TYPE]: {
    name: 'floorType',
    takes: value => Array.isArray(value) && value.length > 0 && value.every(isOneOf(FloorType)),
  },
  [Key.BIRTHDAY]: { name: 'birthday', takes: value => /^\d{4}-\d\d-\d\d$/.test(String(value)) },
  [Key.REGION]: {
    name: 'region',
    takes: isOneOf(provinces.flatMap(({ id, regions }) => regions.map(city => `${id}-${city.id}`))),
  },
};

function change(profile: MallUserProfile, { key, value }: { key: Key; value: unknown }): void {
  const field = fields[key];
  if (!field?.takes(value)) throw new Refusal(1002, `${key} can't become that`);
  // A birthday can be changed once after it was set.
  if (key === Key.BIRTHDAY && profile.birthday) {
    if (profile.birthdayEditable === BirthdayEditable.NO) throw new Refusal(3037, 'Corrected already');
    profile.birthdayEditable = BirthdayEditable.NO;
  }
  Object.assign(profile, { [field.name]: value });
}

/** The data are further fields beside the error code. */
export const mallApi: Endpoints = {
  'GET /api/members/user/profile': forMember((_, { mallProfile }) => ({ data: mallProfile })),
  'POST /api/members/user/profile/update': forMember((request, { mallProfile }) => {
    for (const update of JSON.parse(String(request.fields.data))) change(mallProfile, update);
    return {};
  }),
  'POST /v2/ecapi.region.list': forMember(() => ({ regions: [region(4496, '中国', provinces)] })),
};
