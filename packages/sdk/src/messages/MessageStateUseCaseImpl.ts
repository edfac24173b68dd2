import {
  connect,
  distinctUntilChanged,
  from,
  map,
  merge,
  mergeAll,
  mergeMap,
  type Observable,
  scan,
  startWith,
  switchMap,
  takeUntil,
  timer,
} from 'rxjs';
import { getDeviceRepository } from '../composition/getDeviceRepository';
import { online, quick } from '../limits/limits';
import { attempt } from '../log/attempt';
import { PROMOTION_ID, SHARE_ID, SYSTEM_ID } from './channelIds';
import type { DevicesRepositoryImpl } from './DevicesRepositoryImpl';
import type { MessageState, MessageStateUseCase } from './MessageStateUseCase';
import { messageKinds } from './messageKinds';
import type { ReadTimestampRepositoryImpl } from './ReadTimestampRepositoryImpl';
import { badgeKnown, pictureKnown, type StateChange } from './stateChanges';

const TAG = 'MessageStateUseCase';

export class MessageStateUseCaseImpl implements MessageStateUseCase {
  constructor(
    private readonly devicesRepo: DevicesRepositoryImpl,
    private readonly readTimestampRepo: ReadTimestampRepositoryImpl,
  ) {}

  getStateObservable(shown: MessageState): Observable<MessageState> {
    return this.followDevices(shown.devices).pipe(
      switchMap(devices => {
        const start: MessageState = { ...shown, devices };
        const duids = devices?.map(({ deviceId }) => deviceId) ?? [];
        return merge(this.getBadges(duids), this.getPictures(duids)).pipe(
          scan((state, change) => change(state), start),
          startWith(start),
          distinctUntilChanged(),
        );
      }),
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

  /**
   * The devices that the host has cached. Badges and pictures stay as they were shown. If the host takes long, this first
   * emits the devices that are shown already.
   */
  private followDevices(shown: MessageState['devices']): Observable<MessageState['devices']> {
    const known = new Map(shown?.map(item => [item.deviceId, item]));
    const waiting = merge(
      timer(quick.within).pipe(map(() => shown)),
      timer(online.within).pipe(map(() => shown ?? null)),
    );
    return this.devicesRepo.followDevices().pipe(
      map(devices =>
        devices.map(device => ({
          ...(known.get(device.getDuid()) ?? { unread: false, picture: '' }),
          deviceId: device.getDuid(),
          name: device.getDeviceName(),
        })),
      ),
      connect(found => merge(found, waiting.pipe(takeUntil(found)))),
      distinctUntilChanged(),
    );
  }

  private getBadges(duids: string[]): Observable<StateChange> {
    const ids = [...Object.keys(messageKinds), ...duids];
    return this.readTimestampRepo
      .getUnreadObservable(ids)
      .pipe(map(([id, isUnread]) => badgeKnown(id, isUnread)));
  }

  private getPictures(duids: string[]): Observable<StateChange> {
    return from(duids).pipe(
      mergeMap(async duid => {
        const picture = await attempt(TAG, this.getPicture(duid));
        return picture ? [pictureKnown(duid, picture)] : [];
      }),
      mergeAll(),
    );
  }
}
