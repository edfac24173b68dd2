import { ApiSecretService } from '../crypto/ApiSecretService';
import { DeviceService } from '../devices/DeviceService';
import { DeviceUseCase } from '../devices/DeviceUseCase';
import { ProductFeedbackService } from '../feedback/ProductFeedbackService';
import { FirewareUpdateService } from '../firmware/FirewareUpdateService';
import { OtaFirmwareUseCase } from '../firmware/OtaFirmwareUseCase';
import { HomeService } from '../homes/HomeService';
import { readLoginStateFrom } from '../http/loginState';
import { MessageSetService } from '../messageSettings/MessageSetService';
import { ProductService } from '../products/ProductService';
import { DataCenterService } from '../region/DataCenterService';
import { DataCenterUtil } from '../region/DataCenterUtil';
import { FeatureCacheService } from '../session/FeatureCacheService';
import { UserAuthService } from '../session/UserAuthService';
import { UserInfoService } from '../session/UserInfoService';
import { UserService } from '../session/UserService';
import { DeviceShareService } from '../shares/DeviceShareService';
import { DeviceShareUseCase } from '../shares/DeviceShareUseCase';
import { ApiRegistry } from './ApiRegistry';
import { type EditionName, editions, perEdition } from './editions';

/** The order counts: some services begin to read at once, and the host is asked in this order. */
function build(name: EditionName) {
  const { readsAtStart } = editions[name];
  const readsSession = { readsAtStart: readsAtStart === 'session and home' };
  const readsDevices = { readsAtStart: readsAtStart === 'devices' };
  const featureCache = new FeatureCacheService();
  const qxUserService = new UserService(featureCache, readsSession);

  const apis = ApiRegistry[name];
  const apiSecretService = new ApiSecretService(apis.qxAuthApi);
  const qxUserAuthService = new UserAuthService(apis.qxUserAuthApi, apiSecretService);
  const qxProductService = new ProductService(featureCache, apis.qxUserProductApi);
  const qxHomeService = new HomeService(featureCache, apis.qxUserHomeApi, readsSession);
  const qxDeviceService = new DeviceService(
    featureCache,
    qxHomeService,
    apis.qxIotDeviceApi,
    apis.qxUserHomeApi,
    readsDevices,
  );
  const qxFirewareUpdateService = new FirewareUpdateService(apis.qxFirmwareUpdateApi);
  const qxDeviceShareService = new DeviceShareService(apis.qxIotDeviceShareApi);

  return {
    apiSecretService,
    qxUserService,
    qxUserAuthService,
    qxProductService,
    qxHomeService,
    qxDeviceService,
    qxUserInfoService: new UserInfoService(apis.qxUserApi),
    qxAccountDataCenterService: new DataCenterService(new DataCenterUtil()),
    qxDeviceUseCase: new DeviceUseCase(qxProductService, qxDeviceService),
    qxFirewareUpdateService,
    qxMessageSetService: new MessageSetService(apis.qxMessageSetApi),
    qxProductFeedbackService: new ProductFeedbackService(apis.qxproductFeedbackApi),
    qxDeviceShareService,
    qxDeviceShareUseCase: new DeviceShareUseCase(qxProductService, qxDeviceShareService, qxDeviceService),
    qxOtaFirmwareUseCase: new OtaFirmwareUseCase(qxProductService, qxFirewareUpdateService, qxDeviceService),
  };
}

type Services = ReturnType<typeof build>;

/** The services by edition. Each edition offers what it is meant for. */
export const ServiceRegistry: {
  readonly full: Services;
  /** Holds no lists of devices, so it has nothing that is made of them. */
  readonly signIn: Omit<
    Services,
    | 'qxAccountDataCenterService'
    | 'qxDeviceUseCase'
    | 'qxDeviceShareService'
    | 'qxDeviceShareUseCase'
    | 'qxOtaFirmwareUseCase'
  >;
  readonly shareFlow: Pick<Services, 'qxUserService' | 'qxDeviceShareService' | 'qxDeviceShareUseCase'>;
} = perEdition(build);

// Of all editions, this one reads the host's session by itself.
readLoginStateFrom(() => ServiceRegistry.signIn.qxUserService);
