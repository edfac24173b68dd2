import { reportFailure } from '../errors/reportFailure';
import { say } from '../strings/localizationStrings';

/** Whether the phone app has taken a setting. Where it hasn't, the user is told. */
export async function settingTaken(tag: string, change: Promise<unknown>): Promise<boolean> {
  try {
    await change;
    return true;
  } catch (error) {
    reportFailure(tag, error, say('u_setting_unchanged'));
    return false;
  }
}
