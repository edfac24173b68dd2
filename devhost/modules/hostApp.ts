import { parameters } from '../parameters';

/** The phone app itself: the build, and the level by which plug-ins tell what it can do. */
export const hostApp = {
  apiLevel: parameters.apiLevel ?? 10045,
  versionName: '5.0.0',
  versionCode: 110,
  isForTesting: parameters.testBuild,
};
