import { parameters } from '../parameters';

/** The phone app's version and feature level. */
export const hostApp = {
  apiLevel: parameters.apiLevel ?? 10045,
  versionName: '5.0.0',
  versionCode: 110,
  isForTesting: parameters.testBuild,
};
