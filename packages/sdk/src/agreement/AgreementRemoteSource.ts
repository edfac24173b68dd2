import { BaseApi } from '../cloud/BaseApi';
import type { AgreementInfo } from './AgreementInfo';
import { agreementsIn } from './agreementsIn';

const latest = '/api/v4/app/agreement/latest';

export class AgreementRemoteSource extends BaseApi {
  /** `address` is that of the data centre to ask, which needn't be the one that the shared client points to. */
  async getAppAgreementAndPolicy(address: string, country: string): Promise<AgreementInfo> {
    return agreementsIn(await this.get(address + latest, { country }));
  }
}

/** The agreements of the signed-in user, requested through the host. */
export class UserAgreementRemoteSource extends BaseApi {
  async getAppAgreementAndPolicy(country: string): Promise<AgreementInfo> {
    return agreementsIn(await this.get(latest, { country }));
  }

  cancleAgreement(): Promise<unknown> {
    return this.post('/api/v1/user/app/agreement/cancel', {});
  }
}
