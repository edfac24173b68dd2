import { useState } from 'react';
import { getProfileRepository } from '../composition/getProfileRepository';
import { codeRequests } from './codeRequests';
import { useUserCaptcha } from './useUserCaptcha';

/** Requests verification codes for the signed-in user. */
export function useRequestUserCode() {
  const captcha = useUserCaptcha();
  const [requestCode] = useState(() => codeRequests(captcha, getProfileRepository));
  return requestCode;
}
