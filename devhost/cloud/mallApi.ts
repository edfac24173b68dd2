import { BirthdayEditable } from '../../packages/sdk/src/profile/enums';
import { type Endpoints, forTokenIn } from './CloudRequest';
import { Refusal } from './Refusal';

const forMember = forTokenIn('x-ecapi-authorization', new Refusal(10001, '认证过期'));

/** "PET_TYPE" changes `petType`. */
const fieldOf = (key: string) =>
  key.toLowerCase().replace(/_(\w)/g, (_, letter: string) => letter.toUpperCase());

const region = (id: number, name: string, regions: object[] = []) => ({ id, name, regions });

const regions = [
  region(4496, '中国', [
    region(110000, '北京市', [region(110100, '北京市')]),
    region(330000, '浙江省', [region(330100, '杭州市'), region(330200, '宁波市')]),
  ]),
];

/** Answers stand beside the error code, not under "data" alone. */
export const mallApi: Endpoints = {
  'GET /api/members/user/profile': forMember((_, { mallProfile }) => ({ data: mallProfile })),
  'POST /api/members/user/profile/update': forMember(({ fields }, { mallProfile }) => {
    const changes: { key: string; value: unknown }[] = JSON.parse(String(fields.data));
    for (const { key, value } of changes) {
      // A birthday can be corrected once.
      if (key === 'BIRTHDAY' && mallProfile.birthday) mallProfile.birthdayEditable = BirthdayEditable.NO;
      Object.assign(mallProfile, { [fieldOf(key)]: value });
    }
    return {};
  }),
  'POST /v2/ecapi.region.list': forMember(() => ({ regions })),
};
