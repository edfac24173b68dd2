import { type SupportContacts, supportContacts } from './supportContacts';

/**
 * What a maker sets for its own cloud and app. Addresses end without a slash. Some texts name the maker, too, and
 * `ProductCategory` has its kinds of devices.
 */
export interface Config {
  /** Base addresses of the account API, one for each data centre and one for testing. */
  accountApi: Record<'CN' | 'US' | 'EU' | 'RU' | 'test', string>;
  mallApi: string;
  iotApi: string;
  /** The server with the agreements' style sheet, the default avatar and the tutorials. */
  fileServer: string;
  /** Hosts of the captcha vendors' scripts. */
  captcha: { slider: string; recaptcha: string };
  /**
   * How many characters are moved from the start of a sign key to its end to get the encryption key. The cloud has to
   * use the same number.
   */
  signKeyRotation: number;
  /** The app's registration numbers in China, as an internet service and for its algorithms. */
  chineseFilings: string[];
  support: SupportContacts;
  /** The ids of users who see the hidden menus for testing. */
  testAccounts: string[];
  /** Values for the request headers until the host has told the real ones. */
  defaultHeaders: { clientId: string; phoneModel: string; appName: string };
}

export const config: Config = {
  accountApi: {
    CN: 'https://cn.account.norvane.example',
    US: 'https://us.account.norvane.example',
    EU: 'https://eu.account.norvane.example',
    RU: 'https://ru.account.norvane.example',
    test: 'https://test.account.norvane.example',
  },
  mallApi: 'https://mall.norvane.example',
  iotApi: 'https://cn.iot.norvane.example',
  fileServer: 'https://files.norvane.example',
  captcha: { slider: 'https://slider.captcha.example', recaptcha: 'https://recaptcha.example' },
  signKeyRotation: 5,
  chineseFilings: ['ICP备00000000号-1A', '网信算备000000000000000000000号'],
  support: supportContacts,
  testAccounts: [],
  defaultHeaders: {
    clientId: 'norvane-client',
    phoneModel: 'Norvane Phone',
    appName: 'com.norvane.app',
  },
};
