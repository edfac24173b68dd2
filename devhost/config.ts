/*
 * Assembles the SDK's settings from constants that the simulated cloud also uses and from the
 * page's parameters. A test build also lists the first account's uid as a test account.
 */
import type { Config } from '../packages/sdk/src/config';
import { supportContacts } from '../packages/sdk/src/supportContacts';
import { firstUid } from './cloud/accounts';
import { agreed } from './cloud/agreed';
import { parameters } from './parameters';

/**
 * The same path that cloudOf posts to, made absolute, so tests control the cloud that the SDK
 * asks.
 */
const world = `${location.origin}/cloud/${parameters.world}`;

/** The settings for the development host. All addresses lead to this page's own world. */
export const config: Config = {
  accountApi: {
    CN: `${world}/cn`,
    US: `${world}/us`,
    EU: `${world}/eu`,
    RU: `${world}/ru`,
    test: `${world}/test`,
  },
  mallApi: `${world}/mall`,
  iotApi: `${world}/iot`,
  fileServer: `${world}/files`,
  captcha: { slider: world, recaptcha: world },
  signKeyRotation: agreed.signKeyRotation,
  chineseFilings: ['ICP备12345678号-1A', '网信算备310110123456789012345号'],
  support: supportContacts,
  testAccounts: parameters.testBuild ? [String(firstUid)] : [],
  defaultHeaders: { clientId: 'stand-in', phoneModel: 'Browser', appName: 'com.norvane.devhost' },
};
