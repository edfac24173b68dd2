/*
 * Checks the sentence that failureText makes of a failed update's code and message, and the number
 * in brackets behind it.
 */
import { ProductTypeEnum } from '@norvane/sdk/src/products/ProductTypeEnum';
import { expect, test } from 'vitest';
import { localizationStrings as texts } from '../../shell/strings/localizationStrings';
import { failureText } from './failureText';

const { VACUUM, WM } = ProductTypeEnum;

// LOW_POWER stands seventh in the list, so its name and the code 7 read the same. A text that
// isn't among the eight entries gets 9, one past the end.
test.each([
  ['LOW_POWER', '', VACUUM, `${texts.u_low_battery_upgrade}(7)`],
  ['7', '', VACUUM, `${texts.u_low_battery_upgrade}(7)`],
  ['', 'DOWNLOAD_ERROR', VACUUM, `${texts.u_downloading_network_interrupt}(1)`],
  ['CUSTOMIZED_ERROR', '', WM, texts.u_upgrade_not_prepare_wm],
  ['0', '', VACUUM, texts.u_upgrade_not_prepare_vacuum],
  ['UNKNOWN', '', VACUUM, `${texts.u_firmware_update_failed}(8)`],
  ['', 'the flash is worn out', VACUUM, `${texts.u_firmware_update_failed}(9)`],
  ['9', '', VACUUM, `${texts.u_firmware_update_failed}(9)`],
  ['', '', VACUUM, `${texts.u_firmware_update_failed}(9)`],
])('code "%s" with message "%s" of a %s reads "%s"', (errCode, errMsg, type, text) => {
  expect(failureText(texts, { errCode, errMsg }, type)).toBe(text);
});
