/*
 * Fills the phone page's selection controls and lists the host events that can be sent. Each entry
 * of a map from CSS selector to pairs of value and text becomes the options of one control, drawn
 * from the plug-ins, countries, languages, accounts and error codes. The last loop writes them
 * into the page as soon as the module is imported. It therefore has to run before stored settings
 * are restored, because a select can't take a value that none of its options has; phone.ts gets
 * this order by importing the module.
 */
import { ErrorCode } from '../../packages/sdk/src/errors/ErrorCode';
import type { HostEvents } from '../../packages/sdk/src/host/hostEvents';
import { countries } from '../../packages/sdk/src/region/countries/countries';
import { type Account, firstUid, seededAccounts } from '../cloud/accounts';
import { languages } from '../languages';
import { plugins } from '../plugins';
import { firstPages } from './firstPages';

/** The name of a language in that language. Browsers have another code for Latin American Spanish. */
function nameOfLanguage(code: string): string {
  const tag = code === 'es-LA' ? 'es-419' : code;
  // The tag serves both as the locale and as the language to name, so "de" gives "Deutsch · de".
  // The text ends with the code that was passed in, not with the browser's tag.
  return `${new Intl.DisplayNames(tag, { type: 'language' }).of(tag)} · ${code}`;
}

/** The events that can be sent, each with an example of its payload. */
export const events: { [Name in keyof HostEvents]: HostEvents[Name] } = {
  langDidChange: undefined,
  themeDidChange: { colorScheme: 'dark' },
  systemInsetsChanged: { top: 40, bottom: 20 },
  onAliOnepassTokenSuccess: { code: '600000', token: 'carrier-token' },
  onAliOnepassTokenFailed: { code: '700002' },
  MessageCenterEvent: { page: 'MessageCenterMain' },
  MessageCenterWillAppear: undefined,
  QXProfilePluginViewWillAppearEvent: undefined,
  QXProfilePluginViewWillDisappearEvent: undefined,
  QXDeviceDpsUpdateEvent: { 201: 1 },
  QXDeviceOTAProgressUpdateEvent: { progress: 50 },
  otaUpgradeEvent: {
    params: { duid: '', status: 'DOWNLOADING', progress: 50, errMsg: '', errorCode: '' },
  },
  QXDeviceShareUpdateDataListEvent: {},
};

/**
 * A region without a known name is shown by its code.
 */
const nameOfCountry = new Intl.DisplayNames('en', { type: 'region', fallback: 'code' });

type Choice = [value: string, text: string];

/** Describes how an account signs in. */
function waysIn({ email, phone, password, lockedUntil }: Partial<Account>): string {
  // The order of the checks decides the text: without e-mail and phone, neither a lock nor a
  // missing password is mentioned, and a lock hides a missing password. With both and no password,
  // the result is "e-mail and phone, no password".
  const names = [email && 'e-mail', phone && 'phone'].filter(Boolean).join(' and ');
  if (!names) return 'a third party';
  if (lockedUntil) return `${names}, locked`;
  return password ? names : `${names}, no password`;
}

/**
 * The value is the user's id, counted from firstUid by position, so reordering the seeded accounts
 * changes which id each choice signs in.
 */
const users = seededAccounts.map(
  (account, index): Choice => [String(firstUid + index), `${account.nickname} · ${waysIn(account)}`],
);

/** The feature levels at which plug-ins offer something new, the newest first. */
const apiLevels = ['10045', '10044', '10035', '10034', '10033'];

/** The error codes of failed updates. */
const updateFailures = [
  'CUSTOMIZED_ERROR',
  'DOWNLOAD_ERROR',
  'DNS_ERROR-DNS',
  'CONNECTION_ERROR',
  'DISCONNECTED',
  'INSTALL_ERROR',
  'CANCELLED',
  'LOW_POWER',
  'UNKNOWN',
];

/** The options of each control, by its CSS selector. */
const choices: Record<string, Choice[]> = {
  '[name=component]': Object.keys(plugins).map(name => [name, name]),
  '[name=country]': countries
    .map(({ abbr }): Choice => [abbr, `${nameOfCountry.of(abbr)} · ${abbr}`])
    .sort(([, one], [, other]) => one.localeCompare(other)),
  '[name=signedIn]': [['0', 'Nobody'], ...users],
  '[name=language]': languages.map(code => [code, nameOfLanguage(code)]),
  '#firstPages': firstPages.map(name => [name, '']),
  '[name=apiLevel]': apiLevels.map((level, index) => [level, index ? level : `${level}, the newest`]),
  '#updates': [['', 'Succeed'], ...updateFailures.map((code): Choice => [code, `Fail with ${code}`])],
  '[name=event]': Object.keys(events).map(name => [name, name]),
  '#codes': Object.entries(ErrorCode)
    .filter(([, code]) => typeof code === 'number')
    .map(([name, code]) => [String(code), name]),
};

export function offer(selector: string, offered: Choice[]): void {
  // Option takes the text first, the reverse of the order in a Choice.
  const options = offered.map(([value, text]) => new Option(text, value));
  // Earlier options are dropped, and a selector that matches nothing is skipped.
  document.querySelector(selector)?.replaceChildren(...options);
}

for (const [selector, offered] of Object.entries(choices)) offer(selector, offered);
