import type { Edition } from '../../cloud/Edition';
import { harmonyIotClient, harmonyUserClient } from '../../http/hostClients';
import { gereralAccountClient } from '../gereralAccountClient';

/** The edition of the sign-in plug-in, of the device repository and of the inbox. */
export const signIn: Edition = {
  user: harmonyUserClient,
  iot: harmonyIotClient,
  home: harmonyUserClient,
  signKeys: gereralAccountClient,
  paths: { products: '/api/v4/product', homes: '/v2/user/homes', smsCode: '/api/v3/sms/sendCode' },
  signsDocuments: true,
  readsAtStart: 'session and home',
};
