import type { VerifyCodeRequestType } from '../../packages/sdk/src/account/VerifyCodeRequestType';
import type { AccountName } from './accounts';
import { type CloudRequest, type Endpoint, type Endpoints, text } from './CloudRequest';
import { Refusal } from './Refusal';
import { apiDigestBase64, encodeContent } from './secrets';
import { signed } from './signed';
import { randomText } from './World';

const code = '123456';

/** The phone number or e-mail address in a request, in the form in which accounts store it. */
export const nameIn = ({ countryCode, mobile, email }: CloudRequest['fields'], kind: AccountName) =>
  kind === 'phone' ? `${text(countryCode)} ${text(mobile)}` : text(email);

const wrongCode = { phone: 2005, email: 2018 };

export type Purpose = `${VerifyCodeRequestType}`;

const sending = (api: string, purpose: unknown, name: string) => `${api} ${purpose} ${name}`;

/**
 * Checks a code. It is only valid for its purpose and at the API that sent it. Checking doesn't use it up, because the
 * request that it protects follows later.
 */
export function checkCode(
  { world, api, fields }: CloudRequest,
  kind: AccountName,
  ...purposes: Purpose[]
): void {
  const name = nameIn(fields, kind);
  const wasSent = purposes.some(purpose => world.codesSent.has(sending(api, purpose, name)));
  if (!wasSent || fields.code !== code) throw new Refusal(wrongCode[kind], 'Wrong code');
}

/** Uses a code up after it has changed an account. */
export function spendCode({ world, api, fields }: CloudRequest, kind: AccountName, purpose: Purpose): void {
  world.codesSent.delete(sending(api, purpose, nameIn(fields, kind)));
}

interface Captcha {
  recaptcha?: { token?: string } | null;
  intelligentCaptcha?: { captchaVerifyParam?: string } | null;
}

/** Checks the solved captcha and uses it up: each one is good for one code. */
function spendCaptcha({ world, fields }: CloudRequest): void {
  const { recaptcha, intelligentCaptcha } = (fields.captcha ?? {}) as Captcha;
  const proof = recaptcha?.token ?? intelligentCaptcha?.captchaVerifyParam;
  const [, id = ''] = /^passed-(\w+)$/.exec(text(proof)) ?? [];
  if (!world.captchas.delete(id)) throw new Refusal(9003, 'The captcha is not solved');
}

const malformed = { phone: 2002, email: 2003 };

/** Sends a code. That needs a solved captcha and the signature of exactly this body. */
const sendCode =
  (kind: AccountName): Endpoint =>
  request => {
    const { world, api, path, text: body, headers, fields } = request;
    const digest = apiDigestBase64(`${path}::${body}`, headers['x-sign-timestamp'] ?? '');
    if (headers['x-sign'] !== digest) throw new Refusal(1003, 'The signature is wrong');
    spendCaptcha(request);
    const name = nameIn(fields, kind);
    if (!/^\d+ \d+$|.@./.test(name)) throw new Refusal(malformed[kind], 'Nowhere to send a code to');
    if (fields.type === 'bind' && world.accounts.some(account => account[kind] === name)) {
      throw new Refusal(2007, 'Belongs to somebody already');
    }
    world.codesSent.add(sending(api, fields.type, name));
  };

/** Endpoints of both the account API and the user API. */
export const codeEndpoints: Endpoints = {
  'POST /api/v3/key/sign'({ world, api, fields }) {
    if (!text(fields.s)) throw new Refusal(1001, 'No seed');
    const k = randomText(16);
    world.signKeys.set(`${api} ${text(fields.s)}`, k);
    return { k };
  },
  'POST /api/v4/key/captcha': signed(({ world, headers, fields }) => {
    const id = randomText(8);
    world.captchas.add(id);
    const isSlider = text(fields.platform) === '';
    return {
      type: isSlider ? 'INTELLIGENT_CAPTCHA' : 'RECAPTCHA',
      content: encodeContent(isSlider ? `cn,norvane,${id}` : id, headers['x-tovra-k'] ?? ''),
    };
  }),
  'POST /api/v4/sms/code/send': sendCode('phone'),
  'POST /api/v5/email/code/send': sendCode('email'),
  'POST /api/v4/sms/code/validate': request => checkCode(request, 'phone', request.fields.type as Purpose),
  'POST /api/v4/email/code/validate': request => checkCode(request, 'email', request.fields.type as Purpose),
};
