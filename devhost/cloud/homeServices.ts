/*
 * Serves the product catalogue, warranties, sharing contacts and consents of a signed-in user.
 * Each endpoint gets the account along with the request. Contacts and consents are changed
 * directly on that account, so the next request sees the change, while appliances and other
 * accounts are looked up in the world.
 */
import type { WarrantyResponse } from '../../packages/sdk/src/devices/WarrantyCard';
import type { ShareContactRecord } from '../../packages/sdk/src/session/userRecords';
import { type Account, iotIdOf } from './accounts';
import { type AccountEndpoint, flag, text } from './CloudRequest';
import { catalogue } from './catalogue';
import { homeOf } from './homes';
import { Refusal } from './Refusal';

const products: AccountEndpoint = ({ files }) => catalogue(files);

/**
 * A phone number is stored as country code, space and number, and only the part after the space is
 * given out: "+1 5550100" becomes "5550100".
 */
const contact = (account: Account): ShareContactRecord => ({
  qxuid: String(account.uid),
  qxiotUuid: iotIdOf(account),
  nickname: account.nickname,
  mobile: account.phone?.split(' ')[1],
  email: account.email,
});

/**
 * Without the check for an empty name, a search for nothing would find an account whose e-mail
 * address is stored as empty.
 */
const isNamed = (name: string) => (account: Account) =>
  name !== '' && [account.email, account.phone?.split(' ')[1]].includes(name);

/**
 * Both tests are needed: the pattern fixes the form, which the comparison of dates as text relies
 * on, and the parsing rejects values such as month 13.
 */
const isDate = (given: string) => /^\d{4}-\d\d-\d\d$/.test(given) && !Number.isNaN(Date.parse(given));

/** The user API's endpoints for devices, for the people with whom they are shared, and for the user's consents. */
export const homeServiceEndpoints: Record<string, AccountEndpoint> = {
  'GET /api/v5/product': products,
  'GET /api/v4/product': products,
  'GET /api/v1/getHomeDetail': (_, account) => homeOf(account),
  'GET /api/v1/home/{home}/devices/order': ({ world }, { uid }) =>
    world.appliances.filter(({ owner }) => owner === uid).map(({ device }) => device.duid),
  'POST /api/v1/user/warranty/{sn}/info'({ world, fields }, { uid }): WarrantyResponse | undefined {
    const SN = text(fields.sn);
    // A serial number that isn't among the user's own appliances gets an empty answer, not a
    // refusal, and its dates aren't checked.
    if (!world.appliances.some(({ owner, device }) => owner === uid && device.sn === SN)) return undefined;
    const [requestDate, activationDate] = [text(fields.requestDate), text(fields.activationDate)];
    if (!isDate(requestDate) || !isDate(activationDate)) throw new Refusal(1002, 'Dates are YYYY-MM-DD');
    const end = new Date(activationDate);
    // Works in UTC, in which a bare date is parsed, so the day doesn't shift with the time zone.
    // 2024-05-10 becomes 2026-05-10, while 2024-02-29 rolls over to 2026-03-01.
    end.setUTCFullYear(end.getUTCFullYear() + 2);
    const warrantyEndDate = end.toISOString().slice(0, 10);
    // Dates in this form sort as text in the order of time. The last day still counts as within
    // the warranty.
    const warrantyStatus = requestDate <= warrantyEndDate ? 'INW' : 'OOW';
    return { status: 'Success', SN, activationDate, warrantyEndDate, warrantyStatus };
  },
  'GET /api/v2/appconfig': () => ({
    entryConfigs: [
      { name: 'MEMBER_CENTER', enabled: true, target: 'member' },
      { name: 'SERVICE_CENTER', enabled: true, target: 'service' },
    ],
  }),

  'GET /api/v1/queryUser'({ world, fields }) {
    const found = world.accounts.find(isNamed(text(fields.username)));
    if (!found) throw new Refusal(2008, 'Unknown user');
    return contact(found);
  },
  'POST /api/v1/getDeviceShareHistoryUsers': ({ world }, { contacts }) =>
    world.accounts.filter(({ uid }) => contacts.has(uid)).map(contact),
  'POST /api/v1/removeDeviceShareHistoryUser'({ fields }, { contacts }) {
    // The contacts are kept as numbers, so the id from the request has to be converted to be
    // found.
    contacts.delete(Number(fields.user));
  },

  'GET /api/v1/checkAppAgreement': (_, { consents }) => consents,
  'POST /api/v1/signOrCancelImprovementPlan'({ fields }, { consents }) {
    consents.improvementPlanAgree = flag(fields.status, ['1', '0']);
  },
  'POST /api/v1/recommendation/agreement/update'({ fields }, { consents }) {
    consents.recommendationAgree = flag(fields.status, ['ACCEPT', 'REJECT']);
  },
};
