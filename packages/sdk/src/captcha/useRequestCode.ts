import { useState } from 'react';
import { getAccountRepository } from '../composition/getAccountRepository';
import { codeRequests } from './codeRequests';
import { useCaptcha } from './useCaptcha';

/** Verification codes for somebody who isn't signed in. */
export function useRequestCode() {
  const captcha = useCaptcha();
  const [requestCode] = useState(() => codeRequests(captcha, getAccountRepository));
  return requestCode;
}
