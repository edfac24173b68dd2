import { getAccountRepository } from '../composition/getAccountRepository';
import { useRunCaptcha } from './useRunCaptcha';

/** Runs captchas for people who aren't signed in. An open one is cancelled when the component unmounts. */
export const useCaptcha = () => useRunCaptcha('login', getAccountRepository);
