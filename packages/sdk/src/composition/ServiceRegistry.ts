import type { Edition } from '../cloud/Edition';
import { full } from './editions/full';
import { general } from './editions/general';
import { shareFlow } from './editions/shareFlow';
import { getApiSecretService } from './getApiSecretService';
import { getDataCenterService } from './getDataCenterService';
import { getDeviceService } from './getDeviceService';
import { getDeviceShareService } from './getDeviceShareService';
import { getDeviceShareUseCase } from './getDeviceShareUseCase';
import { getDeviceUseCase } from './getDeviceUseCase';
import { getFirewareUpdateService } from './getFirewareUpdateService';
import { getHomeService } from './getHomeService';
import { getMessageSetService } from './getMessageSetService';
import { getOtaFirmwareUseCase } from './getOtaFirmwareUseCase';
import { getProductFeedbackService } from './getProductFeedbackService';
import { getProductService } from './getProductService';
import { getUserAuthService } from './getUserAuthService';
import { getUserInfoService } from './getUserInfoService';
import { getUserService } from './getUserService';

const shareFlowServices = {
  qxUserService: getUserService,
  qxDeviceShareService: getDeviceShareService,
  qxDeviceShareUseCase: getDeviceShareUseCase,
};

const signInServices = {
  qxUserService: getUserService,
  apiSecretService: getApiSecretService,
  qxUserAuthService: getUserAuthService,
  qxProductService: getProductService,
  qxHomeService: getHomeService,
  qxDeviceService: getDeviceService,
  qxUserInfoService: getUserInfoService,
  qxDeviceUseCase: getDeviceUseCase,
  qxFirewareUpdateService: getFirewareUpdateService,
  qxMessageSetService: getMessageSetService,
  qxProductFeedbackService: getProductFeedbackService,
};

const fullServices = {
  ...signInServices,
  qxAccountDataCenterService: getDataCenterService,
  qxDeviceShareService: getDeviceShareService,
  qxDeviceShareUseCase: getDeviceShareUseCase,
  qxOtaFirmwareUseCase: getOtaFirmwareUseCase,
};

/**
 * Builds the services in the order of the list. Some read from the host when they are built, so this is also the order
 * in which the host is asked.
 */
const all = <Services extends Record<string, (edition: Edition) => unknown>>(
  services: Services,
  edition: Edition,
) =>
  Object.fromEntries(Object.entries(services).map(([name, get]) => [name, get(edition)])) as {
    readonly [Name in keyof Services]: ReturnType<Services[Name]>;
  };

/** All services by edition. Reading an edition builds all of its services. */
export const ServiceRegistry = {
  get full() {
    return all(fullServices, full);
  },
  get signIn() {
    return all(signInServices, general);
  },
  get shareFlow() {
    return all(shareFlowServices, shareFlow);
  },
};
