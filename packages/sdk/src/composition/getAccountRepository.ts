import { AccountLocalSource } from '../account/AccountLocalSource';
import { AccountRemoteSource } from '../account/AccountRemoteSource';
import { AccountRepository } from '../account/AccountRepository';
import { QXAuthTurboModule } from '../host/QXAuthTurboModule';
import { QXPluginHttpTurboModule } from '../host/QXPluginHttpTurboModule';
import { gereralAccountClient } from './gereralAccountClient';
import { getAgreementRepository } from './getAgreementRepository';
import { getApiSecretRepository } from './getApiSecretRepository';
import { getFeatureStorage } from './getFeatureStorage';
import { getRegionRepository } from './getRegionRepository';
import { once } from './once';

export const accountLocalSource = () => new AccountLocalSource(getFeatureStorage());
export const accountRemoteSource = () => new AccountRemoteSource(gereralAccountClient);

export const getAccountRepository = once(
  () =>
    new AccountRepository(
      accountLocalSource(),
      accountRemoteSource(),
      getAgreementRepository(),
      getApiSecretRepository(),
      QXAuthTurboModule,
      getRegionRepository(),
      QXPluginHttpTurboModule,
    ),
);
