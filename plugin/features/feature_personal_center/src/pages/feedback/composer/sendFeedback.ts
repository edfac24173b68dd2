import { full } from '@norvane/sdk/src/composition/editions/full';
import { getProductFeedbackService } from '@norvane/sdk/src/composition/getProductFeedbackService';
import type { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import type { Draft } from './draft';

/** Without a device, the feedback is about the app. */
export function sendFeedback({ content, pictures, isAnonymous }: Draft, device?: QXDeviceModel) {
  const type = device ? 'device' : 'app';
  return getProductFeedbackService(full).addFeedback(
    { content, model: device?.getProduct().model },
    pictures.map(({ path }) => path),
    isAnonymous ? 'anonymous' : type,
  );
}
