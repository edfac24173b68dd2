import type { Edition } from '../../cloud/Edition';
import { harmonyIotClient, harmonyUserClient } from '../../http/hostClients';
import { gereralAccountClient } from '../gereralAccountClient';

/**
 * The edition of the repositories for devices and products, and of the message center's list of devices. Callers outside
 * know it as `signIn`.
 */
export const general: Edition = {
  user: harmonyUserClient,
  iot: harmonyIotClient,
  home: harmonyUserClient,
  signKeys: gereralAccountClient,
  paths: { products: '/api/v4/product', homes: '/v2/user/homes', smsCode: '/api/v3/sms/sendCode' },
  signsDocuments: true,
  readsAtStart: 'session and home',
};
