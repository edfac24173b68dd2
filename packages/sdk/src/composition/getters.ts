/*
 * Resolves repositories from the shared `container` by their key in `TYPES`. The lookup happens
 * when a getter is called, not when this module is imported, so bindings need to be in place only
 * by the first call.
 */
import type { AccountRepository } from '../account/AccountRepository';
import type { AgreementRepository } from '../agreement/AgreementRepository';
import type { DeviceRepositoryDefault } from '../devices/DeviceRepositoryDefault';
import type { AppEnvRepository } from '../environment/AppEnvRepository';
import type { AppSystemRepositoryDefault } from '../environment/AppSystemRepositoryDefault';
import type { ProductRepositoryDefault } from '../products/ProductRepositoryDefault';
import type { ProfileRepository } from '../profile/ProfileRepository';
import type { RegionRepository } from '../region/RegionRepository';
import type { StatisticsRepositoryDefault } from '../statistics/StatisticsRepositoryDefault';
import { container } from './container';
import { TYPES } from './TYPES';

/**
 * The type argument is the caller's word: nothing checks that it fits what is bound under the key,
 * so change the two together.
 */
const getter =
  <Repository>(key: keyof typeof TYPES) =>
  () =>
    container.get<Repository>(TYPES[key]);

export const getAccountRepository = getter<AccountRepository>('AccountRepository');
/**
 * `getProfileRepository.ts` exports a getter of the same name that bypasses the container. The
 * import path decides which one a caller gets, as for the region, statistics and product
 * repositories.
 */
export const getProfileRepository = getter<ProfileRepository>('ProfileRepository');
export const getRegionRepository = getter<RegionRepository>('RegionRepository');
export const getAgreementRepository = getter<AgreementRepository>('AgreementRepository');
export const getAppEnvRepository = getter<AppEnvRepository>('AppEnvRepository');
export const getAppSystemRepository = getter<AppSystemRepositoryDefault>('AppSystemRepository');
export const getStatisticsRepository = getter<StatisticsRepositoryDefault>('StatisticsRepository');
export const getDeviceRepository = getter<DeviceRepositoryDefault>('DeviceRepository');
export const getProductRepository = getter<ProductRepositoryDefault>('ProductRepository');
