import { online } from '../limits/limits';
import { registryModule } from '../platform/modules';
import { hostContract } from './hostContract';

export interface HostDevicePictures {
  /** JSON text with `pluginPic` and `pluginPicWithDock`. */
  pluginPicUrl?: string;
  picurl?: string;
  cardpicurl?: string;
}

export interface QXAmbitDeviceTurboModuleSpec {
  getDevicePictures(duid: string): Promise<HostDevicePictures | null | undefined>;
}

export const QXAmbitDeviceTurboModule = hostContract(
  registryModule<QXAmbitDeviceTurboModuleSpec>('QXAmbitDeviceTurboModule'),
  { getDevicePictures: { ...online, isRecord: true } },
);
