import { getPluginScope } from './helpers/getPluginScope';
import { HostConfig } from './helpers/HostConfig';
import { localStorage } from './helpers/localStorage';
import { selectPhotos, uploadFilesToOss } from './helpers/media';
import { reloadPlugin } from './helpers/reloadPlugin';
import { sendBugToZentao } from './helpers/sendBugToZentao';
import { Themer } from './helpers/Themer';

/** What the library of components, and plug-ins beside it, need of the phone app. */
export const HostHelpers = {
  HostConfig,
  Themer,
  reloadPlugin,
  selectPhotos,
  uploadFilesToOss,
  sendBugToZentao,
  getPluginScope,
  localStorage,
};
