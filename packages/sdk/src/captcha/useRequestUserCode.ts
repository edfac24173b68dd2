import { useState } from 'react';
import { getProfileRepository } from '../composition/getProfileRepository';
import { codeRequests } from './codeRequests';
import { useRunCaptcha } from './useRunCaptcha';

/** Requests verification codes for the signed-in user. */
export function useRequestUserCode() {
  const captcha = useRunCaptcha('other', getProfileRepository);
  const [requestCode] = useState(() => codeRequests(captcha, getProfileRepository));
  return requestCode;
}
