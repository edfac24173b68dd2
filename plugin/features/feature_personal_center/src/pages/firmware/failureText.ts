import type { UpgradeStatusResponse } from '@norvane/sdk/src/firmware/otaRecords';
import { ProductTypeEnum } from '@norvane/sdk/src/products/ProductTypeEnum';
import type { Texts } from '@norvane/sdk/src/strings/LocalizedStringSet';
import type { TextKey } from '../../shell/strings/localizationStrings';

/** What a device says of itself when it can't update now. */
const notReady: Record<ProductTypeEnum, TextKey> = {
  [ProductTypeEnum.WM]: 'u_upgrade_not_prepare_wm',
  [ProductTypeEnum.WETDRYVAC]: 'u_upgrade_not_prepare_wdv',
  [ProductTypeEnum.MOWER]: 'u_upgrade_not_prepare_mower',
  [ProductTypeEnum.VACUUM]: 'u_upgrade_not_prepare_vacuum',
};

/** Some devices name a failure, others tell its place in this list. */
const failures: [name: string, text: TextKey][] = [
  ['DOWNLOAD_ERROR', 'u_downloading_network_interrupt'],
  ['DNS_ERROR-DNS', 'u_downloading_failed_retry'],
  ['CONNECTION_ERROR', 'u_downloading_network_anomaly'],
  ['DISCONNECTED', 'u_downloading_connection_issue'],
  ['INSTALL_ERROR', 'u_installation_failed'],
  ['CANCELLED', 'u_installation_canceled'],
  ['LOW_POWER', 'u_low_battery_upgrade'],
  ['UNKNOWN', 'u_firmware_update_failed'],
];

/** Why an update has failed. Support knows the failures by their number. */
export function failureText(
  texts: Texts<TextKey>,
  { errCode, errMsg }: Pick<UpgradeStatusResponse, 'errCode' | 'errMsg'>,
  type: ProductTypeEnum,
): string {
  const failure = errCode || errMsg;
  if (failure === 'CUSTOMIZED_ERROR' || failure === '0') return texts[notReady[type]];
  const place = failures.findIndex(([name], at) => failure === name || failure === String(at + 1));
  const [, text] = failures[place] ?? ['', 'u_firmware_update_failed'];
  return `${texts[text]}(${place < 0 ? failures.length + 1 : place + 1})`;
}
