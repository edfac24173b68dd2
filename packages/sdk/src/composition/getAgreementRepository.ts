import { AgreementLocalSource } from '../agreement/AgreementLocalSource';
import { AgreementRemoteSource, UserAgreementRemoteSource } from '../agreement/AgreementRemoteSource';
import { AgreementRepository } from '../agreement/AgreementRepository';
import { appUserClient } from '../http/hostClients';
import { gereralAccountClient } from './gereralAccountClient';
import { getRegionRepository } from './getRegionRepository';
import { once } from './once';

export const agreementRemoteSource = () => new AgreementRemoteSource(gereralAccountClient);
export const userAgreementRemoteSource = () => new UserAgreementRemoteSource(appUserClient);

export const getAgreementRepository = once(
  () =>
    new AgreementRepository(
      new AgreementLocalSource(),
      agreementRemoteSource(),
      getRegionRepository(),
      userAgreementRemoteSource(),
    ),
);
