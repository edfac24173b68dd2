import type { AccountRepository } from '@norvane/sdk/src/account/AccountRepository';
import {
  getAccountRepository,
  getAgreementRepository,
  getRegionRepository,
} from '@norvane/sdk/src/composition/getters';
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
  if (!isSelected()) return selection;
  getAccountRepository().changeDataCenter(address);
  await getAgreementRepository().changeDataCenter(address);
  getAgreementRepository()
    .changeCountry(abbr)
    .catch(error => QXLog.info('selectDataCentre', 'the agreements will be asked for again', error));
}

/**
 * The account repository once it points at the selected country's data centre. Fails when the switch failed: nothing
 * is ever sent to the country before.
 */
export async function accountOfSelectedCountry(): Promise<AccountRepository> {
  await selection;
  return getAccountRepository();
}
