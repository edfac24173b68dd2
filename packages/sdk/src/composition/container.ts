import { AccountLocalSource } from '../account/AccountLocalSource';
import { AccountRemoteSource } from '../account/AccountRemoteSource';
import { AccountRepository } from '../account/AccountRepository';
import { AgreementLocalSource } from '../agreement/AgreementLocalSource';
import { AgreementRemoteSource, UserAgreementRemoteSource } from '../agreement/AgreementRemoteSource';
import { AgreementRepository } from '../agreement/AgreementRepository';
import { ApiSecretLocalSource } from '../crypto/ApiSecretLocalSource';
import { ApiSecretRemoteSource } from '../crypto/ApiSecretRemoteSource';
import { ApiSecretRepository } from '../crypto/ApiSecretRepository';
import { DeviceRemoteSource } from '../devices/DeviceRemoteSource';
import { DeviceRepositoryDefault } from '../devices/DeviceRepositoryDefault';
import { WarrantyCardRemoteSource } from '../devices/WarrantyCardRemoteSource';
import { AppEnvRepository } from '../environment/AppEnvRepository';
import { AppSystemRepositoryDefault } from '../environment/AppSystemRepositoryDefault';
import { QXAmbitUserTurboModule } from '../host/QXAmbitUserTurboModule';
import { QXAuthTurboModule } from '../host/QXAuthTurboModule';
import { QXPluginHttpTurboModule } from '../host/QXPluginHttpTurboModule';
import { QXPluginStateSyncTurboModule } from '../host/QXPluginStateSyncTurboModule';
import { QXProfileTurboModule } from '../host/QXProfileTurboModule';
import { gereralAccountClient, gereralMallClient } from '../http/GeneralHttpClient';
import { appIotClient, appUserClient } from '../http/hostClients';
import { ProductRepositoryDefault } from '../products/ProductRepositoryDefault';
import { MallRemoteSource } from '../profile/MallRemoteSource';
import { ProfileLocalSource } from '../profile/ProfileLocalSource';
import { ProfileRemoteSource } from '../profile/ProfileRemoteSource';
import { ProfileRepository } from '../profile/ProfileRepository';
import { RegionLocalSource } from '../region/RegionLocalSource';
import { RegionRemoteSource } from '../region/RegionRemoteSource';
import { RegionRepository } from '../region/RegionRepository';
import { FeatureCacheService } from '../session/FeatureCacheService';
import { StatisticsRepositoryDefault } from '../statistics/StatisticsRepositoryDefault';
import { QXStorage } from '../storage/QXStorage';
import { DependencyContainer } from './DependencyContainer';
import { ServiceRegistry } from './ServiceRegistry';
import { TYPES } from './TYPES';

type Key = keyof typeof TYPES;
/** A class whose constructor takes what the keys stand for, in their order, and only keeps it. */
type Constructor = new (...parts: never[]) => object;

/** Made once, at first use, and kept. */
const singletons: [Key, Constructor, ...Key[]][] = [
  [
    'AccountRepository',
    AccountRepository,
    'AccountLocalSource',
    'AccountRemoteSource',
    'AgreementRepository',
    'ApiSecretRepository',
    'QXAuthTurboModule',
    'RegionRepository',
    'QXPluginHttpTurboModule',
  ],
  [
    'ProfileRepository',
    ProfileRepository,
    'ProfileLocalSource',
    'ProfileRemoteSource',
    'MallRemoteSource',
    'UserApiSecretRepository',
    'QXPluginHttpTurboModule',
    'QXProfileTurboModule',
    'QXAmbitUserTurboModule',
  ],
  ['ApiSecretRepository', ApiSecretRepository, 'ApiSecretLocalSource', 'ApiSecretRemoteSource'],
  ['UserApiSecretRepository', ApiSecretRepository, 'UserApiSecretLocalSource', 'UserApiSecretRemoteSource'],
  ['RegionRepository', RegionRepository, 'RegionRemoteSource', 'RegionLocalSource', 'QXAuthTurboModule'],
  [
    'AgreementRepository',
    AgreementRepository,
    'AgreementLocalSource',
    'AgreementRemoteSource',
    'RegionRepository',
    'UserAgreementRemoteSource',
  ],
  ['AppEnvRepository', AppEnvRepository],
  ['AppSystemRepository', AppSystemRepositoryDefault],
  ['StatisticsRepository', StatisticsRepositoryDefault],
];

/** Made anew for each object that takes one. */
const sources: [Key, Constructor, ...Key[]][] = [
  ['AccountRemoteSource', AccountRemoteSource, 'AuthHttpClient'],
  ['AccountLocalSource', AccountLocalSource, 'QXFeatureStorage'],
  ['ProfileRemoteSource', ProfileRemoteSource, 'UserHttpClient'],
  ['MallRemoteSource', MallRemoteSource, 'MallHttpClient'],
  ['ProfileLocalSource', ProfileLocalSource, 'QXFeatureStorage'],
  ['ApiSecretRemoteSource', ApiSecretRemoteSource, 'AuthHttpClient'],
  ['ApiSecretLocalSource', ApiSecretLocalSource],
  ['UserApiSecretRemoteSource', ApiSecretRemoteSource, 'UserHttpClient'],
  ['UserApiSecretLocalSource', ApiSecretLocalSource],
  ['RegionRemoteSource', RegionRemoteSource, 'AuthHttpClient'],
  ['RegionLocalSource', RegionLocalSource, 'QXPluginStateSyncTurboModule', 'QXFeatureStorage'],
  ['AgreementLocalSource', AgreementLocalSource],
  ['AgreementRemoteSource', AgreementRemoteSource, 'AuthHttpClient'],
  ['UserAgreementRemoteSource', UserAgreementRemoteSource, 'UserHttpClient'],
  ['DeviceRemoteSource', DeviceRemoteSource, 'IotHttpClient'],
  ['WarrantyCardRemoteSource', WarrantyCardRemoteSource, 'UserHttpClient'],
];

/** Host modules may be missing; then that is what is handed out. */
const constants: [Key, object | undefined][] = [
  ['AuthHttpClient', gereralAccountClient],
  ['UserHttpClient', appUserClient],
  ['MallHttpClient', gereralMallClient],
  ['IotHttpClient', appIotClient],
  ['QXAuthTurboModule', QXAuthTurboModule],
  ['QXProfileTurboModule', QXProfileTurboModule],
  ['QXAmbitUserTurboModule', QXAmbitUserTurboModule],
  ['QXPluginStateSyncTurboModule', QXPluginStateSyncTurboModule],
  ['QXPluginHttpTurboModule', QXPluginHttpTurboModule],
];

/** Builds every repository of a plug-in, with all that it stands on. */
export const container = new DependencyContainer();

/** Builds an object of the class from what is bound to the keys. */
const builder = (Class: Constructor, parts: Key[]) => (): object =>
  new Class(...(parts.map(part => container.get(TYPES[part])) as never[]));

for (const [key, Class, ...parts] of singletons) container.bindSingleton(TYPES[key], builder(Class, parts));
for (const [key, Class, ...parts] of sources) container.bind(TYPES[key], builder(Class, parts));
for (const [key, value] of constants) container.bind(TYPES[key], () => value);
container.bindSingleton(TYPES.QXFeatureStorage, () => new QXStorage('qx_feature_storage'));
container.bindSingleton(
  TYPES.DeviceRepository,
  () =>
    new DeviceRepositoryDefault(
      container.get(TYPES.DeviceRemoteSource),
      container.get(TYPES.WarrantyCardRemoteSource),
      () => ServiceRegistry.signIn,
    ),
);
container.bindSingleton(
  TYPES.ProductRepository,
  () => new ProductRepositoryDefault(new FeatureCacheService()),
);
