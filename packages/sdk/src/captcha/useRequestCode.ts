import { useState } from 'react';
import { getAccountRepository } from '../composition/getAccountRepository';
import type { CodeSender } from './CodeSender';
import { codeRequests } from './codeRequests';
import { useCaptcha } from './useCaptcha';

/** Requests verification codes for people who aren't signed in. */
export function useRequestCode() {
  const captcha = useCaptcha();
  const [requestCode] = useState(() => codeRequests(captcha, () => accountSender));
  return requestCode;
}

const accountSender: CodeSender = {
  sendSmsVerifyCode: (...request) => getAccountRepository().sendSmsVerifyCode(...request),
  // The account repository expects the platform before the captcha, the profile repository after it.
  emailVerifyCode: (type, email, captcha, platform, country) =>
    getAccountRepository().emailVerifyCode(type, email, platform, captcha, country),
};
