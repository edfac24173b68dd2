import { getProfileRepository } from '../composition/getProfileRepository';
import type { Country } from '../region/countries/CountryListDocument';
import type { AFSCallback } from './CaptchaResult';
import type { Progress } from './codeRequests';
import { runCaptcha } from './runCaptcha';

const captcha = (country: Pick<Country, 'abbr'>, done: AFSCallback, progress?: Progress) =>
  runCaptcha({
    countryAbbr: country.abbr,
    action: 'other',
    getCaptchaKey: platform => getProfileRepository().getCaptchaKey(platform),
    done,
    progress,
  });

/** The captcha for the signed-in user. */
export const useUserCaptcha = () => captcha;
