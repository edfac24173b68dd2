import { combineLatest, defer, distinctUntilChanged, from, map, type Observable, switchMap } from 'rxjs';
import { recordsIn } from '../cloud/recordsIn';
import type { DeviceService } from '../devices/DeviceService';
import { followHome } from '../devices/followHome';
import { QXLog } from '../log/QXLog';
import type { ProductService } from '../products/ProductService';
import { userValue } from '../session/userValue';
import { whenQuiet } from '../state/whenQuiet';
import type { DeviceShareService } from './DeviceShareService';
import type { QXDeviceShareModel } from './QXDeviceShareModel';
import { ShareStatus } from './ShareStatus';
import { isSameRow, type Sources, shareList, usualDefaults } from './shareList';
import type { IotReceivedDevice, IotSharedDevice } from './shareRecords';

/** The devices that the user shares with others, and those that others share with the user. */
export class DeviceShareUseCase {
  /** Null until the cloud has told them. */
  private readonly received = userValue<IotReceivedDevice[] | null>(null);
  private readonly shared = userValue<IotSharedDevice[]>([]);
  readonly receivedDevicesObservable = this.received.observable.pipe(map(received => received ?? []));
  readonly sharedDevicesObservable = this.shared.observable;
  readonly compareDeviceModels = isSameRow;

  /**
   * Whether another user offers a device and waits for an answer. Subscribing loads the received shares if none are
   * known, and fails when that fails.
   */
  readonly hasPendingDevicesObservable: Observable<boolean> = defer(() => {
    const { value, observable } = this.received;
    return value?.length ? observable : from(this.findOffer()).pipe(switchMap(() => observable));
  }).pipe(map(hasPending), distinctUntilChanged());

  constructor(
    private readonly productService: ProductService,
    private readonly deviceShareService: DeviceShareService,
    private readonly deviceService: DeviceService,
    private readonly defaults = usualDefaults,
  ) {}

  /** Subscribing loads both lists of shares. Emits null until there is a list to show. */
  getDeviceListObservable(): Observable<QXDeviceShareModel[] | null> {
    return this.followSources().pipe(map(sources => shareList(sources, this.defaults)));
  }

  /** Emits null while the lists are loading, and when there is no such device. */
  getDeviceByDuidObservable(duid: string): Observable<QXDeviceShareModel | null> {
    return this.findDevice(duid).pipe(
      map(device => device ?? null),
      distinctUntilChanged(),
    );
  }

  /** Like `getDeviceByDuidObservable`, but emits undefined while the lists are loading. */
  findDevice(duid: string): Observable<QXDeviceShareModel | null | undefined> {
    return this.followSources().pipe(
      map(sources => {
        const found = shareList(sources, this.defaults)?.find(row => row.getDuid() === duid);
        // Received shares may be known before the user's own devices. Only with both, a missing device is really
        // missing.
        return found ?? (sources.products && sources.devices ? null : undefined);
      }),
      distinctUntilChanged((one, other) => (one && other ? isSameRow(one, other) : one === other)),
    );
  }

  /** The rows for these lists, which callers outside load themselves. */
  processDeviceData(
    products: Sources['products'],
    received: Sources['received'],
    shared: Sources['shared'],
    devices: Sources['devices'],
    iotProducts: Sources['iotProducts'],
  ): QXDeviceShareModel[] | null {
    return shareList({ products, received, shared, devices, iotProducts }, this.defaults);
  }

  /** Loads the received shares, and tells whether one of them waits for an answer. Fails when they can't be loaded. */
  async findOffer(): Promise<boolean> {
    await this.received.load(() => this.getReceived());
    return hasPending(this.received.value);
  }

  /** Loads both lists of shares. If one fails, both stay as they were. Never rejects. */
  async initializeSharedDevices(): Promise<void> {
    try {
      await this.shared.load(async () => {
        let shared: IotSharedDevice[] = [];
        // One load is nested in the other because received shares can also be loaded alone. This way the newest answer
        // counts for each list.
        await this.received.load(async () => {
          const [received, sharedOut] = await Promise.all([this.getReceived(), this.getShared()]);
          shared = sharedOut;
          QXLog.debug('DeviceShareUseCase', {
            received: received?.length,
            shared: shared.length,
            hasPending: hasPending(received),
          });
          return received;
        });
        return shared;
      });
    } catch (error) {
      QXLog.error('Error initializing shared devices:', error);
    }
  }

  /**
   * Call it when the cloud has accepted the user's answer to an offer. The list shows the answer even if it can't be
   * loaded again. Whoever leaves a shared device refuses it.
   */
  offerAnswered(duid: string, isAccepted: boolean): void {
    const received = this.received.value;
    if (!received) return;
    const isAnswered = (share: IotReceivedDevice) => share.duid === duid;
    this.received.set(
      isAccepted
        ? received.map(share => (isAnswered(share) ? { ...share, status: ShareStatus.ACCEPTED } : share))
        : received.filter(share => !isAnswered(share)),
    );
  }

  /** Loads again the devices that the host has cached, and both lists of shares. */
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
    }).pipe(
      whenQuiet(),
      map(({ home, received, shared }) => ({
        ...home,
        shared,
        // The phone app goes on listing received devices that were taken back or left. So its own list of them only
        // counts until the cloud has told them.
        devices: home.devices?.filter(({ share }) => !(received && share)) ?? null,
        // Without received shares, the list isn't known to be empty until the phone app has told the user's own devices.
        received: received?.length || home.devices ? received : null,
      })),
    );
  }

  /** A missing name becomes an empty one. Shares without a status are left out, since they may be offers or not. */
  private async getReceived(): Promise<IotReceivedDevice[] | null> {
    const received = await this.deviceShareService.getReceivedDevices();
    if (!received) return null;
    return recordsIn<IotReceivedDevice>(received)
      .filter(({ duid, status }) => duid && status)
      .map(share => ({ ...share, name: String(share.name ?? '') }));
  }

  private async getShared(): Promise<IotSharedDevice[]> {
    return recordsIn((await this.deviceShareService.getSharedDevices()) ?? []);
  }
}

const hasPending = (received: IotReceivedDevice[] | null) =>
  Boolean(received?.some(({ status }) => status === ShareStatus.PENDING));
