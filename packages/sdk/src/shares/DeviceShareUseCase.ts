import { combineLatest, defer, distinctUntilChanged, from, map, type Observable, switchMap } from 'rxjs';
import { recordsIn } from '../cloud/recordsIn';
import type { DeviceService } from '../devices/DeviceService';
import { followHome } from '../devices/followHome';
import { QXHostLog } from '../log/QXHostLog';
import type { ProductService } from '../products/ProductService';
import { userValue } from '../session/userValue';
import { whenQuiet } from '../state/whenQuiet';
import type { DeviceShareService } from './DeviceShareService';
import type { QXDeviceShareModel } from './QXDeviceShareModel';
import { ShareStatus } from './ShareStatus';
import { isSameRow, type Sources, shareList } from './shareList';
import type { IotReceivedDevice, IotSharedDevice } from './shareRecords';

/** The user's devices as far as they are shared: by them, or with them. */
export class DeviceShareUseCase {
  private readonly received = userValue<IotReceivedDevice[]>([]);
  private readonly shared = userValue<IotSharedDevice[]>([]);
  private readonly left = userValue<string[]>([]);
  readonly receivedDevicesObservable = this.received.observable;
  readonly sharedDevicesObservable = this.shared.observable;

  /**
   * Whether some received share waits for an answer. Whoever subscribes while none is known makes the cloud be asked,
   * and learns when that fails.
   */
  readonly hasPendingDevicesObservable: Observable<boolean> = defer(() => {
    const { value, observable } = this.received;
    return value.length > 0
      ? observable
      : from(this.received.load(() => this.getReceived())).pipe(switchMap(() => observable));
  }).pipe(map(hasPending), distinctUntilChanged());

  constructor(
    private readonly productService: ProductService,
    private readonly deviceShareService: DeviceShareService,
    private readonly deviceService: DeviceService,
  ) {}

  /** Asks the cloud for both lists of shares at once. Null until there is something to tell. */
  getDeviceListObservable(): Observable<QXDeviceShareModel[] | null> {
    return this.followSources().pipe(map(shareList));
  }

  /** Undefined until there is something to tell, null when there is no such device. */
  getDeviceByDuidObservable(duid: string): Observable<QXDeviceShareModel | null | undefined> {
    return this.followSources().pipe(
      map(sources => {
        const found = shareList(sources)?.find(row => row.getDuid() === duid);
        // What others share can be known before the user's own devices are.
        return found ?? (sources.products && sources.devices ? null : undefined);
      }),
      distinctUntilChanged((one, other) => (one && other ? isSameRow(one, other) : one === other)),
    );
  }

  /** Replaces both lists of shares, or neither. Never fails. */
  async initializeSharedDevices(): Promise<void> {
    try {
      await this.shared.load(async () => {
        let shared: IotSharedDevice[] = [];
        // Within the other load, since received shares are also asked for alone, and the newest answer counts of each.
        await this.received.load(async () => {
          const [received, sharedOut] = await Promise.all([this.getReceived(), this.getShared()]);
          shared = sharedOut;
          const counts = { received: received.length, shared: shared.length };
          QXHostLog.debug('DeviceShareUseCase', { ...counts, hasPending: hasPending(received) });
          return received;
        });
        return shared;
      });
    } catch (error) {
      QXHostLog.error('Error initializing shared devices:', error);
    }
  }

  /** The cloud has taken the user's answer to an offer, which holds even if the lists can't be had again. */
  offerAnswered(duid: string, isAccepted: boolean): void {
    const isAnswered = (share: IotReceivedDevice) => share.duid === duid;
    this.received.set(
      isAccepted
        ? this.received.value.map(share =>
            isAnswered(share) ? { ...share, status: ShareStatus.ACCEPTED } : share,
          )
        : this.received.value.filter(share => !isAnswered(share)),
    );
  }

  /** The user has left a device. The phone app can go on listing it among those of the home. */
  deviceLeft(duid: string): void {
    this.left.set([...this.left.value, duid]);
    this.offerAnswered(duid, false);
  }

  /** Reads again what the host keeps, and both lists of shares. */
  async refresh(): Promise<void> {
    this.productService.loadCache();
    this.deviceService.loadCache();
    await this.initializeSharedDevices();
  }

  private followSources(): Observable<Sources> {
    this.initializeSharedDevices();
    return combineLatest({
      home: followHome(this.productService, this.deviceService),
      received: this.received.observable,
      shared: this.shared.observable,
      left: this.left.observable,
    }).pipe(
      whenQuiet(),
      map(({ home, ...shares }) => ({ ...home, ...shares })),
    );
  }

  /** One without a name has an empty one. Without a status, nobody knows whether it is an offer. */
  private async getReceived(): Promise<IotReceivedDevice[]> {
    const received = recordsIn<IotReceivedDevice>((await this.deviceShareService.getReceivedDevices()) ?? []);
    return received
      .filter(({ duid, status }) => duid && status)
      .map(share => ({ ...share, name: String(share.name ?? '') }));
  }

  private async getShared(): Promise<IotSharedDevice[]> {
    return recordsIn((await this.deviceShareService.getSharedDevices()) ?? []);
  }
}

const hasPending = (received: IotReceivedDevice[]) =>
  received.some(({ status }) => status === ShareStatus.PENDING);
