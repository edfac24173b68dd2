import { IotDeviceApi } from '../cloud/iot/IotDeviceApi';
import { IotDeviceShareApi } from '../cloud/iot/IotDeviceShareApi';
import { IotFirmwareUpdateApi } from '../cloud/iot/IotFirmwareUpdateApi';
import { IotInboxApi } from '../cloud/iot/IotInboxApi';
import { IotMessageSetApi } from '../cloud/iot/IotMessageSetApi';
import { UserApi as IotUserApi } from '../cloud/iot/UserApi';
import { AccountApi } from '../cloud/user/AccountApi';
import { AuthApi } from '../cloud/user/AuthApi';
import { HomeApi } from '../cloud/user/HomeApi';
import { ProductApi } from '../cloud/user/ProductApi';
import { ProductFeedbackApi } from '../cloud/user/ProductFeedbackApi';
import { UserApi } from '../cloud/user/UserApi';
import { UserAuthApi } from '../cloud/user/UserAuthApi';
import { gereralAccountClient } from '../http/GeneralHttpClient';
import { editions, perEdition } from './editions';

/** The catalogues of the cloud's APIs. */
export const ApiRegistry = perEdition(name => {
  const { user, iot, signKeys, direct, paths } = editions[name];
  return {
    qxIotDeviceApi: new IotDeviceApi(iot, paths.homes),
    qxIotInboxApi: new IotInboxApi(direct.iot),
    qxIotUserApi: new IotUserApi(direct.iot),
    qxFirmwareUpdateApi: new IotFirmwareUpdateApi(iot),
    qxMessageSetApi: new IotMessageSetApi(iot),
    qxIotDeviceShareApi: new IotDeviceShareApi(iot, user),
    qxAccountApi: new AccountApi(gereralAccountClient, user),
    qxAuthApi: new AuthApi(signKeys),
    qxUserHomeApi: new HomeApi(direct.user),
    qxUserProductApi: new ProductApi(user, paths.products),
    qxUserApi: new UserApi(user),
    qxUserAuthApi: new UserAuthApi(user, paths.smsCode),
    qxproductFeedbackApi: new ProductFeedbackApi(user),
  };
});
