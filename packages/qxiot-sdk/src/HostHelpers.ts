/** What the library of components, and plug-ins beside it, need of the phone app. */
export { getPluginScope } from './helpers/getPluginScope';
export { HostConfig } from './helpers/HostConfig';
export { localStorage } from './helpers/localStorage';
export { selectPhotos, uploadFilesToOss } from './helpers/media';
export { reloadPlugin } from './helpers/reloadPlugin';
export { type InternalBugReport, sendBugToZentao } from './helpers/sendBugToZentao';
export { Themer } from './helpers/Themer';
