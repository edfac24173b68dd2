import { full } from '@norvane/sdk/src/composition/editions/full';
import { getDeviceShareUseCase } from '@norvane/sdk/src/composition/getDeviceShareUseCase';
import { once } from '@norvane/sdk/src/composition/once';
import { ShareStatus } from '@norvane/sdk/src/shares/ShareStatus';
import { skip } from 'rxjs';
import { globalUpdateStore } from '../../shell/updates/globalUpdateStore';

/**
 * Keeps the red dot of device sharing up to date, also when an answer to an offer arrives after its page was left. The
 * first value is skipped: it can be an empty list from before the cloud has answered.
 */
export const followOffers = once(() =>
  getDeviceShareUseCase(full)
    .receivedDevicesObservable.pipe(skip(1))
    .subscribe(received =>
      globalUpdateStore.hasDeviceShareUpdates.set(
        received.some(({ status }) => status === ShareStatus.PENDING),
      ),
    ),
);
