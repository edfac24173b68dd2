import { reportFailure } from '../errors/reportFailure';
import { say } from '../strings/localizationStrings';

/** Tells the user when the phone app refuses a setting. Resolves with whether it has taken it. */
export async function reportIfRefused(tag: string, change: Promise<unknown>): Promise<boolean> {
  try {
    await change;
    return true;
  } catch (error) {
    reportFailure(tag, error, say('u_setting_unchanged'));
    return false;
  }
}
