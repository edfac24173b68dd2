import type { CloudRequest, Endpoint, Endpoints } from './CloudRequest';
import { Refusal } from './World';

const profiles = new WeakMap<object, Record<string, unknown>>();

const fieldNames: Record<string, string> = {
  GENDER: 'gender',
  PET_TYPE: 'petType',
  HOUSE_AREA: 'houseArea',
  FLOOR_TYPE: 'floorType',
  BIRTHDAY: 'birthday',
  REGION: 'region',
};

function profileOf({ world, headers }: CloudRequest): Record<string, unknown> {
  const user = world.tokens.get(headers['x-ecapi-authorization'] ?? '');
  if (!user) throw new Refusal(10001, '认证过期');
  const profile = profiles.get(user) ?? {
    gender: 'UNKNOWN',
    birthday: '',
    birthdayEditable: 1,
    floorType: [],
  };
  profiles.set(user, profile);
  return profile;
}

const forMember =
  (endpoint: Endpoint): Endpoint =>
  request => {
    profileOf(request);
    return endpoint(request);
  };

/** Answers stand beside the error code, not under "data" alone. */
export const mallApi: Endpoints = {
  'GET /api/members/user/profile': request => ({ data: profileOf(request) }),
  'POST /api/members/user/profile/update': request => {
    const changes: { key: string; value: unknown }[] = JSON.parse(String(request.fields.data));
    const profile = profileOf(request);
    for (const { key, value } of changes) profile[fieldNames[key] ?? key] = value;
    return {};
  },
  'POST /v2/ecapi.region.list': forMember(() => ({
    regions: [
      {
        id: '4496',
        name: '中国',
        regions: [
          { id: '110000', name: '北京市', regions: [{ id: '110100', name: '北京市' }] },
          {
            id: '330000',
            name: '浙江省',
            regions: [
              { id: '330100', name: '杭州市' },
              { id: '330200', name: '宁波市' },
            ],
          },
        ],
      },
    ],
  })),
};
