import type { AgreementInfo } from './AgreementInfo';

/** Keeps what was fetched for each country until the plug-in ends or the environment changes. */
export class AgreementLocalSource {
  private readonly infos = new Map<string, AgreementInfo>();

  clearCache(): void {
    this.infos.clear();
  }

  getAgreementInfo(abbr: string): AgreementInfo | undefined {
    return this.infos.get(abbr);
  }

  addAgreementInfo(abbr: string, info: AgreementInfo): void {
    this.infos.set(abbr, info);
  }

  removeAgreementInfo(info: AgreementInfo): void {
    for (const [abbr, kept] of this.infos) if (kept === info) this.infos.delete(abbr);
  }
}
