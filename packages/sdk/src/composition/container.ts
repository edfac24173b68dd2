import { AgreementLocalSource } from '../agreement/AgreementLocalSource';
import { ApiSecretLocalSource } from '../crypto/ApiSecretLocalSource';
import { QXAmbitUserTurboModule } from '../host/QXAmbitUserTurboModule';
import { QXAuthTurboModule } from '../host/QXAuthTurboModule';
import { QXPluginHttpTurboModule } from '../host/QXPluginHttpTurboModule';
import { QXPluginStateSyncTurboModule } from '../host/QXPluginStateSyncTurboModule';
import { QXProfileTurboModule } from '../host/QXProfileTurboModule';
import { appIotClient, appUserClient } from '../http/hostClients';
import { containerOf } from './containerOf';
import { gereralAccountClient } from './gereralAccountClient';
import { gereralMallClient } from './gereralMallClient';
import { accountLocalSource, accountRemoteSource, getAccountRepository } from './getAccountRepository';
import {
  agreementRemoteSource,
  getAgreementRepository,
  userAgreementRemoteSource,
} from './getAgreementRepository';
import { apiSecretRemoteSource, getApiSecretRepository } from './getApiSecretRepository';
import { getAppEnvRepository } from './getAppEnvRepository';
import { getAppSystemRepository } from './getAppSystemRepository';
import { deviceRemoteSource, getDeviceRepository, warrantyCardRemoteSource } from './getDeviceRepository';
import { getFeatureStorage } from './getFeatureStorage';
import { getProductRepository } from './getProductRepository';
import {
  getProfileRepository,
  mallRemoteSource,
  profileLocalSource,
  profileRemoteSource,
} from './getProfileRepository';
import { getRegionRepository, regionLocalSource, regionRemoteSource } from './getRegionRepository';
import { getStatisticsRepository } from './getStatisticsRepository';
import { getUserApiSecretRepository, userApiSecretRemoteSource } from './getUserApiSecretRepository';

export const bindings = {
  AccountRepository: getAccountRepository,
  AccountRemoteSource: accountRemoteSource,
  AccountLocalSource: accountLocalSource,
  ProfileRepository: getProfileRepository,
  ProfileRemoteSource: profileRemoteSource,
  MallRemoteSource: mallRemoteSource,
  ProfileLocalSource: profileLocalSource,
  AuthHttpClient: () => gereralAccountClient,
  UserHttpClient: () => appUserClient,
  MallHttpClient: () => gereralMallClient,
  IotHttpClient: () => appIotClient,
  ApiSecretRepository: getApiSecretRepository,
  ApiSecretRemoteSource: apiSecretRemoteSource,
  ApiSecretLocalSource: () => new ApiSecretLocalSource(),
  UserApiSecretRepository: getUserApiSecretRepository,
  UserApiSecretLocalSource: () => new ApiSecretLocalSource(),
  UserApiSecretRemoteSource: userApiSecretRemoteSource,
  QXAuthTurboModule: () => QXAuthTurboModule,
  QXProfileTurboModule: () => QXProfileTurboModule,
  QXAmbitUserTurboModule: () => QXAmbitUserTurboModule,
  RegionRepository: getRegionRepository,
  RegionRemoteSource: regionRemoteSource,
  RegionLocalSource: regionLocalSource,
  AgreementLocalSource: () => new AgreementLocalSource(),
  AgreementRemoteSource: agreementRemoteSource,
  UserAgreementRemoteSource: userAgreementRemoteSource,
  AgreementRepository: getAgreementRepository,
  QXPluginStateSyncTurboModule: () => QXPluginStateSyncTurboModule,
  AppEnvRepository: getAppEnvRepository,
  QXPluginHttpTurboModule: () => QXPluginHttpTurboModule,
  DeviceRemoteSource: deviceRemoteSource,
  WarrantyCardRemoteSource: warrantyCardRemoteSource,
  DeviceRepository: getDeviceRepository,
  AppSystemRepository: getAppSystemRepository,
  ProductRepository: getProductRepository,
  StatisticsRepository: getStatisticsRepository,
  QXFeatureStorage: getFeatureStorage,
};

/** All repositories and their dependencies by key, for callers outside. */
export const container = containerOf(bindings);
