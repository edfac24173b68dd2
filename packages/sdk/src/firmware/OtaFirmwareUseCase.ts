import { BehaviorSubject, combineLatest, distinctUntilChanged, map, type Observable, switchMap } from 'rxjs';
import { recordsIn } from '../cloud/recordsIn';
import type { DeviceService } from '../devices/DeviceService';
import { followHome } from '../devices/followHome';
import type { IotDevice, IotProduct } from '../devices/HomeDevices';
import { QXLog } from '../log/QXLog';
import type { ProductService } from '../products/ProductService';
import type { QXProductModel } from '../products/QXProductModel';
import { userValue } from '../session/userValue';
import { whenQuiet } from '../state/whenQuiet';
import type { FirewareUpdateService } from './FirewareUpdateService';
import { firmwareList } from './firmwareList';
import type { OtaStatusInfo, OtaVersionInfo } from './otaRecords';
import type { QXOtaFirmwareModel } from './QXOtaFirmwareModel';

const idsOf = (devices: IotDevice[]) => devices.map(({ duid }) => duid).join(',');

/**
 * The home's devices with their firmware. Call `setLanguage` first: the cloud sends the release notes in that language.
 */
export class OtaFirmwareUseCase {
  private readonly language = new BehaviorSubject('zh-Hans');
  /** Null when the last request to the cloud failed. */
  private readonly versions = userValue<OtaVersionInfo[] | null>([]);
  readonly languageObservable = this.language.asObservable();
  /** The cloud's answer for the latest device list. */
  readonly firmwareUpdateResponseObservable = this.versions.observable.pipe(map(versions => versions ?? []));
  /** False when the cloud gave no answer for the latest device list. */
  readonly hasAnswerObservable = this.versions.observable.pipe(map(versions => versions !== null));
  /** Whether a device that is online has an update, according to the latest answer. Following it sends no requests. */
  readonly hasUpdatableDevicesObservable: Observable<boolean>;

  constructor(
    private readonly productService: ProductService,
    private readonly firewareUpdateService: FirewareUpdateService,
    private readonly deviceService: DeviceService,
  ) {
    this.hasUpdatableDevicesObservable = combineLatest([
      this.firmwareUpdateResponseObservable,
      deviceService.allIotDevicesObservable,
    ]).pipe(
      map(([versions, devices]) => {
        const online = new Set(devices?.filter(device => device.online).map(({ duid }) => duid));
        return hasUpdate(versions.filter(({ duid }) => online.has(duid)));
      }),
      distinctUntilChanged(),
    );
  }

  setLanguage(code: string): void {
    if (code !== this.language.value) this.language.next(code);
  }

  /**
   * Emits a new list for each change of devices, products or language. When a newer change comes before the cloud's
   * answer, that answer is dropped.
   */
  getOtaDeviceListObservable(): Observable<QXOtaFirmwareModel[]> {
    return combineLatest([followHome(this.productService, this.deviceService), this.language]).pipe(
      whenQuiet(),
      switchMap(([{ products, devices, iotProducts }, language]) =>
        this.processOtaDeviceData(products, devices, iotProducts, language),
      ),
    );
  }

  /**
   * Emits when the device appears, disappears or is offered a newer firmware, but not while an update makes progress.
   */
  getOtaDeviceByDuidObservable(duid: string): Observable<QXOtaFirmwareModel | null> {
    return this.getOtaDeviceListObservable().pipe(
      map(list => list.find(device => device.getDuid() === duid) ?? null),
      distinctUntilChanged((one, other) => one?.getLastVersion() === other?.getLastVersion()),
    );
  }

  /** Emits the devices in the order of the ids, and again when one of them appears or disappears. */
  getOtaDevicesByDuidsObservable(duids: string[]): Observable<QXOtaFirmwareModel[]> {
    return this.getOtaDeviceListObservable().pipe(
      map(list => duids.flatMap(duid => list.find(device => device.getDuid() === duid) ?? [])),
      distinctUntilChanged(
        (one, other) =>
          one.length === other.length && one.every((device, at) => device.getDuid() === other[at]?.getDuid()),
      ),
    );
  }

  getUpdatableDevicesCheckObservable(): Observable<boolean> {
    return combineLatest([this.deviceService.allIotDevicesObservable, this.language]).pipe(
      whenQuiet(),
      switchMap(([devices, language]) => this.checkUpdatableDevices(devices, language)),
    );
  }

  /** Whether a device that is online has an update. Also false when the cloud can't be asked. */
  async checkUpdatableDevices(devices: IotDevice[] | null, language: string): Promise<boolean> {
    try {
      return await this.askForUpdate(devices, language);
    } catch (error) {
      QXLog.error('Error checking updatable devices:', error);
      return false;
    }
  }

  /** The same for the user's own devices, without those that others share. */
  async checkHasUpdatableDevices(): Promise<boolean> {
    return this.checkUpdatableDevices(await this.deviceService.getDevicesAsync(), this.language.value);
  }

  /** Like `checkHasUpdatableDevices`, but fails when the phone app names no devices, or the cloud can't be asked. */
  async findUpdate(): Promise<boolean> {
    const devices = await this.deviceService.getDevicesAsync();
    if (devices.length === 0) throw new Error('No device to ask for');
    return this.askForUpdate(devices, this.language.value);
  }

  refresh(): void {
    this.productService.loadCache();
  }

  /**
   * Joins these lists with the cloud's answers. Uses both answers or neither: a status without its version would show an
   * update that isn't offered.
   */
  async processOtaDeviceData(
    products: QXProductModel[] | null,
    devices: IotDevice[] | null,
    iotProducts: IotProduct[] | null,
    language: string,
  ): Promise<QXOtaFirmwareModel[]> {
    if (!products || !devices?.length || !iotProducts) return [];
    const duids = idsOf(devices);
    let statuses: OtaStatusInfo[] = [];
    const versions = await this.versions.load(async () => {
      try {
        const [offered, underWay] = await Promise.all([
          this.firewareUpdateService.getFirmwareUpdateResponse(duids, language),
          this.firewareUpdateService.getFirmwareUpdateStatus(duids),
        ]);
        const found = recordsIn<OtaVersionInfo>(offered ?? []);
        statuses = recordsIn(underWay ?? []);
        return found;
      } catch (error) {
        QXLog.error('Error fetching firmware data:', error);
        return null;
      }
    });
    // The user has changed meanwhile, so these devices belong to the former one.
    if (versions === undefined) return [];
    return firmwareList({ products, devices, iotProducts }, versions ?? [], statuses);
  }

  private async askForUpdate(devices: IotDevice[] | null, language: string): Promise<boolean> {
    const online = devices?.filter(device => device.online) ?? [];
    if (online.length === 0) return false;
    const versions = await this.firewareUpdateService.getFirmwareUpdateResponse(idsOf(online), language);
    return hasUpdate(versions ?? []);
  }
}

const hasUpdate = (versions: OtaVersionInfo[]) =>
  versions.some(({ firmwareUpdateResponse }) => firmwareUpdateResponse?.updatable === true);
