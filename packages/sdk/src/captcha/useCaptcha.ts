import { getAccountRepository } from '../composition/getAccountRepository';
import type { Country } from '../region/countries/CountryListDocument';
import type { AFSCallback } from './CaptchaResult';
import { runCaptcha } from './runCaptcha';

const captcha = (country: Pick<Country, 'abbr'>, done: AFSCallback) =>
  runCaptcha({
    countryAbbr: country.abbr,
    action: 'login',
    getCaptchaKey: platform => getAccountRepository().getCaptchaKey(platform, country.abbr),
    done,
  });

/** The captcha before somebody is signed in. */
export const useCaptcha = () => captcha;
