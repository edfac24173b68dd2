import type { AccountRepository } from '@norvane/sdk/src/account/AccountRepository';
import type { AgreementInfo } from '@norvane/sdk/src/agreement/AgreementInfo';
import { getAccountRepository } from '@norvane/sdk/src/composition/getAccountRepository';
import { getAgreementRepository } from '@norvane/sdk/src/composition/getAgreementRepository';
import { getRegionRepository } from '@norvane/sdk/src/composition/getRegionRepository';
import { QXLog } from '@norvane/sdk/src/log/QXLog';

let selection: Promise<void> = Promise.resolve();

/**
 * Points the repositories at a country's data centre. Only the country chosen last counts: what an earlier choice
 * still finds out is dropped.
 */
export function selectDataCentre(abbr: string): void {
  const mine = switchTo(abbr, () => selection === mine);
  selection = mine;
  mine.catch(error => QXLog.warn('selectDataCentre', error));
}

async function switchTo(abbr: string, isSelected: () => boolean): Promise<void> {
  const address = await getRegionRepository().getDataCenterUrl(abbr);
  if (!isSelected()) return;
  const agreements = getAgreementRepository();
  getAccountRepository().changeDataCenter(address);
  await agreements.changeDataCenter(address);
  agreements
    .changeCountry(abbr)
    .catch(error => QXLog.info('selectDataCentre', 'the agreements will be asked for again', error));
}

/** Ends with the switch to the country chosen last. Fails when that failed: the country before gets nothing. */
async function switched(): Promise<void> {
  const awaited = selection;
  const [outcome] = await Promise.allSettled([awaited]);
  if (awaited !== selection) return switched();
  if (outcome.status === 'rejected') throw outcome.reason;
}

/** The account repository, once it points at the selected country's data centre. */
export async function accountOfSelectedCountry(): Promise<AccountRepository> {
  await switched();
  return getAccountRepository();
}

export async function agreementsOfSelectedCountry(): Promise<AgreementInfo> {
  await switched();
  return getAgreementRepository().getAgreementInfo();
}
