import {
  distinctUntilChanged,
  ignoreElements,
  interval,
  map,
  merge,
  type Observable,
  of,
  startWith,
  switchMap,
  tap,
  timer,
} from 'rxjs';
import type { IotDeviceApi } from '../cloud/iot/IotDeviceApi';
import { transformIotResponsePromise, transformResponsePromise } from '../cloud/serviceReplies';
import type { HomeApi } from '../cloud/user/HomeApi';
import type { HomeService } from '../homes/HomeService';
import { online } from '../limits/limits';
import { attempt } from '../log/attempt';
import { QXLog } from '../log/QXLog';
import type { FeatureCacheService, HomeID } from '../session/FeatureCacheService';
import { loadForUser } from '../session/loadForUser';
import { isNobodySignedIn, noticeUser } from '../session/signedInUser';
import { userValue } from '../session/userValue';
import type { IotDevice, IotProduct } from './HomeDevices';
import { homeIn } from './homeIn';
import { mergeAndSortDevices } from './mergeAndSortDevices';

interface ToldHome {
  devices: IotDevice[];
  products: IotProduct[];
}

/** What the host says of the user's home. It is unknown when the host refuses to tell or doesn't answer. */
export type Home = ToldHome | 'loading' | 'unknown';

export const isTold = (home: Home): home is ToldHome => typeof home === 'object';

/** What the host says when the user has no home. */
const noHome: ToldHome = { devices: [], products: [] };
const hasHome = (home: Home): home is ToldHome => isTold(home) && home !== noHome;

const againMs = 2_000;

/** The devices of the user's home and their IoT products. */
export class DeviceService {
  private readonly home = userValue<Home>('loading');
  /** A home that is told again counts as new: whoever refreshes it waits to hear of it. */
  private readonly told = this.home.observable.pipe(distinctUntilChanged());
  /** Whoever follows this has the host asked again until it tells. After the usual limit, the home counts as unknown. */
  readonly homeObservable: Observable<Home> = this.told.pipe(
    switchMap(home => (isTold(home) ? of(home) : this.lookAgain(home))),
    distinctUntilChanged(),
  );
  /** Null until the host has told of a home, like the next. */
  readonly allIotDevicesObservable = this.told.pipe(map(home => (hasHome(home) ? home.devices : null)));
  readonly iotProductsObservable = this.told.pipe(map(home => (hasHome(home) ? home.products : null)));
  readonly mergeAndSortDevices = mergeAndSortDevices;

  constructor(
    private readonly featureCacheService: FeatureCacheService,
    private readonly homeService: HomeService,
    private readonly deviceApi: IotDeviceApi,
    private readonly homeApi: HomeApi,
    { readsAtStart = true } = {},
  ) {
    if (readsAtStart) this.loadCache();
  }

  getHomeID(): HomeID {
    return this.homeService.getHomeID();
  }

  /** Asks the host for the home, unless it is known or the host is just telling it. */
  loadMissing(): void {
    if (!hasHome(this.home.value) && !this.home.isAwaited) this.loadCache();
  }

  /** Asks the host for the home. Known devices stay until it sends others. */
  async loadCache(): Promise<void> {
    const finding = this.findHome();
    await this.home.load(async () => {
      const home = await this.askHost(finding);
      return hasHome(this.home.value) && !hasHome(home) ? undefined : home;
    });
  }

  getHomeDevicesCacheFirst(): Promise<void> {
    return this.loadCache();
  }

  /** Loads the devices from the cloud. When that fails, the present ones stay. */
  async getHomeDevicesFromServer(): Promise<void> {
    const loaded = this.home.load(async () => {
      const { qxHomeId } = this.getHomeID();
      if (qxHomeId === 0) return undefined;
      return toldIn(await transformIotResponsePromise(this.deviceApi.getHomeDevices(qxHomeId)));
    });
    await attempt('getHomeDevicesFromServer', loaded);
  }

  /** The devices and IoT products that the host has cached, for a single use: the observables don't change. */
  async fetchIotDeviceAndProduct(): Promise<[IotDevice[], IotProduct[]]> {
    this.findHome();
    return this.homeDevicesCacheFirst();
  }

  /** Like `fetchIotDeviceAndProduct`, but doesn't ask the host for the home's id. */
  async homeDevicesCacheFirst(): Promise<[IotDevice[], IotProduct[]]> {
    const kept = await loadForUser(() => this.featureCacheService.loadHomeDevices());
    const { devices, products } = toldIn(kept) ?? noHome;
    return [devices, products];
  }

  /** The user's own devices that the host has cached. Empty while the home's id is unknown. */
  async getDevicesAsync(): Promise<IotDevice[]> {
    if (this.getHomeID().qxHomeId === 0 || !(await this.homeService.refresh())) return [];
    const kept = await loadForUser(() => this.featureCacheService.loadHomeDevices());
    return homeIn(kept)?.devices ?? [];
  }

  refreshOrders(): void {
    attempt('refreshOrders', transformResponsePromise(this.homeApi.getDevicesOrder(this.getHomeID().homeId)));
  }

  private async askHost(finding: ReturnType<HomeService['find']>): Promise<Home> {
    const told: Home = await this.featureCacheService.findHomeDevices().then(
      kept => toldIn(kept) ?? 'loading',
      () => 'unknown',
    );
    // The host may have the devices and still not tell the home's id. Without them, the id shows whether there is a home.
    if (isTold(told)) return told;
    return { found: told, none: noHome, unknown: 'unknown' as const }[await finding];
  }

  private async findHome(): ReturnType<HomeService['find']> {
    if (this.getHomeID().qxHomeId !== 0) return 'found';
    QXLog.debug('DeviceService', 'refreshWhenNoCache homeId is 0');
    return this.homeService.find();
  }

  /**
   * The host doesn't tell when it has loaded the home. The first question comes at once, so that it is left out while the
   * load that brought `home` is still ending.
   */
  private lookAgain(home: Home): Observable<Home> {
    const asking = interval(againMs).pipe(
      startWith(0),
      tap(times => {
        if (!isNobodySignedIn()) this.loadMissing();
        // A phone app that has just started may not know its user yet. Later, it tells when somebody signs in.
        else if (times * againMs < online.within) noticeUser();
      }),
      ignoreElements(),
    );
    return merge(of(home), asking, timer(online.within).pipe(map(() => 'unknown' as const)));
  }
}

function toldIn(answer: unknown): ToldHome | undefined {
  const home = homeIn(answer);
  return home
    ? { devices: mergeAndSortDevices(home.devices, home.receivedDevices), products: home.products ?? [] }
    : undefined;
}
