import { registryModule } from '../platform/modules';
import { recordAnswers } from './recordAnswers';

export interface HostDevicePictures {
  /** JSON text with `pluginPic` and `pluginPicWithDock`. */
  pluginPicUrl?: string;
  picurl?: string;
  cardpicurl?: string;
}

export interface QXAmbitDeviceTurboModuleSpec {
  getDevicePictures(duid: string): Promise<HostDevicePictures | null | undefined>;
}

export const QXAmbitDeviceTurboModule = recordAnswers(
  registryModule<QXAmbitDeviceTurboModuleSpec>('QXAmbitDeviceTurboModule'),
  ['getDevicePictures'],
);
