import { CustomErrorCode } from '../errors/clientErrorCodes';
import { createCustomErrorByMessage } from '../errors/QXApiExecption';
import type { RegionRepository } from '../region/RegionRepository';
import type { AgreementInfo } from './AgreementInfo';
import type { AgreementLocalSource } from './AgreementLocalSource';
import type { AgreementRemoteSource, UserAgreementRemoteSource } from './AgreementRemoteSource';

/** The agreements of the country that a sign-in is for, and of any other. */
export class AgreementRepository {
  private currentCountry?: string;
  /** Another one each time the cache is cleared: what was asked for before isn't kept after it. */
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

  /** The cloud has renewed these, so the next question fetches them anew. */
  dropAgreementInfo(outdated: AgreementInfo): void {
    this.localSource.removeAgreementInfo(outdated);
  }

  /** The country stays chosen when its agreements can't be fetched: the next question tries again. */
  async changeCountry(abbr: string): Promise<AgreementInfo> {
    this.currentCountry = abbr;
    return this.getAgreementInfoByCountry(abbr);
  }

  async getAgreementInfo(): Promise<AgreementInfo> {
    if (!this.currentCountry) throw createCustomErrorByMessage('', CustomErrorCode.AGREEMENT_NO_COUNTRY);
    return this.getAgreementInfoByCountry(this.currentCountry);
  }

  /** Always from the country's own data centre. */
  async getAgreementInfoByCountry(abbr: string): Promise<AgreementInfo> {
    const cached = this.localSource.getAgreementInfo(abbr);
    if (cached) return cached;
    const { period } = this;
    const address = await this.regionRepository.getDataCenterUrl(abbr);
    const info = await this.remoteSource.getAppAgreementAndPolicy(address, abbr);
    if (period === this.period) this.localSource.addAgreementInfo(abbr, info);
    return info;
  }

  getUserAgreementInfoByCountry(abbr: string): Promise<AgreementInfo> {
    return this.userRemoteSource.getAppAgreementAndPolicy(abbr);
  }

  cancleAgreement(): Promise<unknown> {
    return this.userRemoteSource.cancleAgreement();
  }
}
