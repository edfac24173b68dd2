import { getPluginScope } from './helpers/getPluginScope';
import { HostConfig } from './helpers/HostConfig';
import { localStorage } from './helpers/localStorage';
import { selectPhotos, uploadFilesToOss } from './helpers/media';
import { reloadPlugin } from './helpers/reloadPlugin';
import { sendBugToZentao } from './helpers/sendBugToZentao';
import { Themer } from './helpers/Themer';

/** What the components of this library use of the phone app. Plug-ins may use it, too. */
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
