import type { Edition } from '../../cloud/Edition';
import { iotRequests, userRequests } from '../../http/hostRequests';
import { gereralUserClient } from '../gereralUserClient';

/** The edition of the personal center. */
export const full: Edition = {
  user: userRequests,
  iot: iotRequests,
  home: gereralUserClient,
  signKeys: userRequests,
  paths: { products: '/api/v5/product', homes: '/v3/user/homes', smsCode: '/api/v4/sms/code/send' },
  signsDocuments: false,
  readsAtStart: 'devices',
};
