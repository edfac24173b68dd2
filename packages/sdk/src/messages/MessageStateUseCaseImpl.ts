import {
  connect,
  distinct,
  distinctUntilChanged,
  map,
  merge,
  mergeAll,
  mergeMap,
  type Observable,
  scan,
} from 'rxjs';
import { getDeviceRepository } from '../composition/getDeviceRepository';
import { attempt } from '../log/attempt';
import { PROMOTION_ID, SHARE_ID, SYSTEM_ID } from './channelIds';
import type { DevicesRepositoryImpl } from './DevicesRepositoryImpl';
import type { MessageState, MessageStateUseCase } from './MessageStateUseCase';
import { messageKinds } from './messageKinds';
import type { ReadTimestampRepositoryImpl } from './ReadTimestampRepositoryImpl';
import { badgeKnown, devicesKnown, pictureKnown, type StateChange } from './stateChanges';

const TAG = 'MessageStateUseCase';

/**
 * Callers outside build this class themselves and pass only these two values, so it gets the repository for pictures
 * itself.
 */
export class MessageStateUseCaseImpl implements MessageStateUseCase {
  constructor(
    private readonly devicesRepo: DevicesRepositoryImpl,
    private readonly readTimestampRepo: ReadTimestampRepositoryImpl,
  ) {}

  getStateObservable(shown: MessageState): Observable<MessageState> {
    return this.devicesRepo.followDevices().pipe(
      connect(found => {
        const duids = merge(
          shown.devices?.map(({ deviceId }) => deviceId) ?? [],
          found.pipe(mergeMap(devices => devices?.map(device => device.getDuid()) ?? [])),
        ).pipe(distinct());
        return merge(found.pipe(map(devicesKnown)), this.getBadges(duids), this.getPictures(duids));
      }),
      scan((state, change) => change(state), shown),
      distinctUntilChanged(),
    );
  }

  async invoke(): ReturnType<MessageStateUseCase['invoke']> {
    const devices = await this.devicesRepo.getDevices();
    const ids = [SYSTEM_ID, SHARE_ID, PROMOTION_ID, ...devices.map(device => device.getDuid())];
    const flags = await this.readTimestampRepo.isUnreadMulti(ids);
    const isUnread = (id: string) => flags.get(id) ?? false;
    const items = devices.map(async device => {
      const [deviceId, name] = [device.getDuid(), device.getDeviceName()];
      return { deviceId, name, unread: isUnread(deviceId), picture: await this.getPicture(deviceId) };
    });
    return [isUnread(PROMOTION_ID), isUnread(SYSTEM_ID), isUnread(SHARE_ID), await Promise.all(items)];
  }

  async getPicture(duid: string): Promise<string> {
    const { picurl, cardpicurl } = await getDeviceRepository().getDevicePictures(duid);
    return picurl || cardpicurl;
  }

  /** The lists that every user has don't wait for the devices, nor do those of devices that show already. */
  private getBadges(duids: Observable<string>): Observable<StateChange> {
    return this.readTimestampRepo
      .getUnreadObservable(merge(Object.keys(messageKinds), duids))
      .pipe(map(([id, isUnread]) => badgeKnown(id, isUnread)));
  }

  private getPictures(duids: Observable<string>): Observable<StateChange> {
    return duids.pipe(
      mergeMap(async duid => {
        const picture = await attempt(TAG, this.getPicture(duid));
        return picture ? [pictureKnown(duid, picture)] : [];
      }),
      mergeAll(),
    );
  }
}
