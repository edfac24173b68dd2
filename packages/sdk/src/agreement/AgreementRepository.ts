import { CustomErrorCode } from '../errors/clientErrorCodes';
import { createCustomErrorByMessage } from '../errors/QXApiExecption';
import type { RegionRepository } from '../region/RegionRepository';
import type { AgreementInfo } from './AgreementInfo';
import type { AgreementLocalSource } from './AgreementLocalSource';
import type { AgreementRemoteSource, UserAgreementRemoteSource } from './AgreementRemoteSource';

/** The agreements of each country, and which country the next sign-in is for. */
export class AgreementRepository {
  private currentCountry?: string;
  /** Replaced each time the cache is cleared. An answer to a request from before that isn't cached. */
  private period = {};

  constructor(
    private readonly localSource: AgreementLocalSource,
    private readonly remoteSource: AgreementRemoteSource,
    private readonly regionRepository: RegionRepository,
    private readonly userRemoteSource: UserAgreementRemoteSource,
  ) {}

  async changeDataCenter(url: string): Promise<void> {
    this.remoteSource.changeBaseUrl(url);
  }

  async clearCache(): Promise<void> {
    this.period = {};
    this.localSource.clearCache();
  }

  /** Call it when the cloud refuses these agreements as outdated: the next call fetches them anew. */
  dropAgreementInfo(outdated: AgreementInfo): void {
    this.localSource.removeAgreementInfo(outdated);
  }

  /**
   * Chooses the country of the next sign-in, also when fetching its agreements fails: `getAgreementInfo` then tries
   * again.
   */
  async changeCountry(abbr: string): Promise<AgreementInfo> {
    this.currentCountry = abbr;
    return this.getAgreementInfoByCountry(abbr);
  }

  async getAgreementInfo(): Promise<AgreementInfo> {
    if (!this.currentCountry) throw createCustomErrorByMessage('', CustomErrorCode.AGREEMENT_NO_COUNTRY);
    return this.getAgreementInfoByCountry(this.currentCountry);
  }

  /** Asks the country's own data centre, whichever one is chosen. */
  async getAgreementInfoByCountry(abbr: string): Promise<AgreementInfo> {
    const cached = this.localSource.getAgreementInfo(abbr);
    if (cached) return cached;
    const { period } = this;
    const address = await this.regionRepository.getDataCenterUrl(abbr);
    const info = await this.remoteSource.getAppAgreementAndPolicy(address, abbr);
    if (period === this.period) this.localSource.addAgreementInfo(abbr, info);
    return info;
  }

  /** The same for the signed-in user, asked through the phone app and not cached. */
  getUserAgreementInfoByCountry(abbr: string): Promise<AgreementInfo> {
    return this.userRemoteSource.getAppAgreementAndPolicy(abbr);
  }

  cancleAgreement(): Promise<unknown> {
    return this.userRemoteSource.cancleAgreement();
  }
}
