import { useState } from 'react';
import { getAccountRepository } from '../composition/getAccountRepository';
import type { CodeSender } from './CodeSender';
import { codeRequests } from './codeRequests';
import { useCaptcha } from './useCaptcha';

/** Verification codes for somebody who isn't signed in. */
export function useRequestCode() {
  const captcha = useCaptcha();
  const [requestCode] = useState(() => codeRequests(captcha, () => accountSender));
  return requestCode;
}

const accountSender: CodeSender = {
  sendSmsVerifyCode: (...request) => getAccountRepository().sendSmsVerifyCode(...request),
  // This repository takes the platform before the captcha, the other one after it.
  emailVerifyCode: (type, email, captcha, platform, country) =>
    getAccountRepository().emailVerifyCode(type, email, platform, captcha, country),
};
