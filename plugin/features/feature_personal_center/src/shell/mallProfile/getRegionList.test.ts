import { openPhone } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';

test("the next user's mall token is never asked for in the name of the former one", async () => {
  const phone = await openPhone({ signedIn: 'xiaohong@example.com' });
  const { noticeUser } = await phone.load<typeof import('@norvane/sdk/src/session/signedInUser')>(
    '/packages/sdk/src/session/signedInUser.ts',
  );
  const { getRegionList } = await phone.load<typeof import('./getRegionList')>(
    '/plugin/features/feature_personal_center/src/shell/mallProfile/getRegionList.ts',
  );
  await noticeUser();
  phone.host.answer('QXAmbitUserTurboModule', 'getQXUid', '1001');
  expect(await getRegionList('1010')).toBeNull();
  expect(await phone.cloud.requests('/api/v1/mall/at')).toEqual([]);
});
