import type { CloudRequest, Endpoint, Endpoints } from './CloudRequest';
import { signed, text } from './CloudRequest';
import { apiDigestBase64, encodeContent } from './secrets';
import { Refusal, randomText } from './World';

const code = '123456';

/** Codes stay valid: a check comes before the request that they protect. */
export function checkCode({ world, fields }: CloudRequest, target: string): void {
  if (world.codesSent.has(target) && text(fields.code) === code) return;
  throw target.includes('@') ? new Refusal(2018, 'Wrong e-mail code') : new Refusal(2005, 'Wrong code');
}

export const phoneOf = ({ countryCode, mobile }: CloudRequest['fields']) =>
  `${text(countryCode)} ${text(mobile)}`;

interface Captcha {
  recaptcha?: { token?: string } | null;
  intelligentCaptcha?: { captchaVerifyParam?: string } | null;
}

/** Each solved captcha sends one code. */
function useCaptcha({ world, fields }: CloudRequest): void {
  const { recaptcha, intelligentCaptcha } = (fields.captcha ?? {}) as Captcha;
  const proof = recaptcha?.token ?? intelligentCaptcha?.captchaVerifyParam ?? '';
  if (!world.captchas.delete(proof.replace(/^passed-/, '')))
    throw new Refusal(9003, 'The captcha is not solved');
}

/** The body has to be the very text that the phone app signed. */
const digested =
  (endpoint: Endpoint): Endpoint =>
  request => {
    const digest = apiDigestBase64(
      `${request.path}::${request.text}`,
      request.headers['x-sign-timestamp'] ?? '',
    );
    if (request.headers['x-sign'] !== digest) throw new Refusal(1003, 'The signature is wrong');
    useCaptcha(request);
    return endpoint(request);
  };

/** Both the account and the user API offer these. */
export const codeEndpoints: Endpoints = {
  'POST /api/v3/key/sign': ({ world, api, fields }) => {
    const key = randomText(16);
    world.signKeys.set(`${api} ${text(fields.s)}`, key);
    return { k: key };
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
  'POST /api/v4/sms/code/send': digested(({ world, fields }) => {
    if (!text(fields.mobile)) throw new Refusal(2002, 'No phone number');
    world.codesSent.add(phoneOf(fields));
  }),
  'POST /api/v5/email/code/send': digested(({ world, fields }) => {
    if (!text(fields.email).includes('@')) throw new Refusal(2003, 'No e-mail address');
    world.codesSent.add(text(fields.email));
  }),
  'POST /api/v4/sms/code/validate': request => checkCode(request, phoneOf(request.fields)),
  'POST /api/v4/email/code/validate': request => checkCode(request, text(request.fields.email)),
};
