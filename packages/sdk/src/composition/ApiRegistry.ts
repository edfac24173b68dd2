import { iotDeviceApi } from '../cloud/iot/IotDeviceApi';
import { iotDeviceShareApi } from '../cloud/iot/IotDeviceShareApi';
import { iotFirmwareUpdateApi } from '../cloud/iot/IotFirmwareUpdateApi';
import { iotMessageSetApi } from '../cloud/iot/IotMessageSetApi';
import { iotUserApi } from '../cloud/iot/IotUserApi';
import { iotInboxEndpoints } from '../cloud/iot/iotInboxEndpoints';
import { accountApi } from '../cloud/user/AccountApi';
import { authApi } from '../cloud/user/AuthApi';
import { homeApi } from '../cloud/user/HomeApi';
import { productApi } from '../cloud/user/ProductApi';
import { productFeedbackApi } from '../cloud/user/ProductFeedbackApi';
import { userApi } from '../cloud/user/UserApi';
import { userAuthApi } from '../cloud/user/UserAuthApi';
import { full } from './editions/full';
import { general } from './editions/general';
import { shareFlow } from './editions/shareFlow';
import { gereralAccountClient } from './gereralAccountClient';
import { gereralIotClient } from './gereralIotClient';
import { perEdition } from './perEdition';

const apisOf = perEdition(edition => {
  // Requests for the inbox and the IoT session go straight to the cloud, except in the general edition.
  const direct = edition === general ? general : { iot: gereralIotClient };
  return {
    qxIotDeviceApi: iotDeviceApi(edition),
    qxIotInboxApi: iotInboxEndpoints(direct),
    qxIotUserApi: iotUserApi(direct),
    qxFirmwareUpdateApi: iotFirmwareUpdateApi(edition),
    qxMessageSetApi: iotMessageSetApi(edition),
    qxIotDeviceShareApi: iotDeviceShareApi(edition),
    qxAccountApi: accountApi({ ...edition, account: gereralAccountClient }),
    qxAuthApi: authApi(edition),
    qxUserHomeApi: homeApi(edition),
    qxUserProductApi: productApi(edition),
    qxUserApi: userApi(edition),
    qxUserAuthApi: userAuthApi(edition),
    qxproductFeedbackApi: productFeedbackApi(edition),
  };
});

/** The APIs by edition, for callers outside who want the envelopes. */
export const ApiRegistry = {
  get full() {
    return apisOf(full);
  },
  get signIn() {
    return apisOf(general);
  },
  get shareFlow() {
    return apisOf(shareFlow);
  },
};
