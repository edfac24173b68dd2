/*
 * Answers one-off questions about the user's devices: the list joined with its products, the
 * warranty card, the current values and the pictures. The list comes from the product catalogue
 * and the device service, joined by `joinDevices`; the rest comes from remote sources and the
 * host. Times are handled in seconds until they are turned into UTC days.
 */
import { QXAmbitDeviceTurboModule } from '../host/QXAmbitDeviceTurboModule';
import { QXPluginHttpTurboModule } from '../host/QXPluginHttpTurboModule';
import { QXLog } from '../log/QXLog';
import type { ProductCategory } from '../products/ProductCategory';
import type { ProductService } from '../products/ProductService';
import { productModels } from '../products/QXProductModel';
import type { DeviceRemoteSource, DeviceShadow } from './DeviceRemoteSource';
import type { DeviceService } from './DeviceService';
import { type DeviceLists, type DeviceSources, joinDevices } from './joinDevices';
import { PicturedDeviceModel } from './PicturedDeviceModel';
import type { QXDeviceModel } from './QXDeviceModel';
import { WarrantyCard } from './WarrantyCard';
import type { WarrantyCardRemoteSource } from './WarrantyCardRemoteSource';

interface Services {
  qxProductService: Pick<ProductService, 'findCatalogue'>;
  qxDeviceService: Pick<DeviceService, 'fetchIotDeviceAndProduct'>;
}

/** The addresses of a device's pictures. A missing picture has an empty one. */
export interface DevicePictures {
  pluginPic: string;
  pluginPicWithDock: string;
  picurl: string;
  cardpicurl: string;
}

/** The user's devices, for pages that need them once. Nothing is cached here: each call asks the host or the cloud. */
export class DeviceRepositoryDefault {
  constructor(
    private readonly deviceRemoteSource: DeviceRemoteSource,
    private readonly warrantyCardRemoteSource: WarrantyCardRemoteSource,
    /** A function, because services start reading when they are built. */
    private readonly services: () => Services,
  ) {}

  async getAllDevices(): Promise<QXDeviceModel[]> {
    // Called here and not in the constructor, so that creating the repository doesn't start the
    // services' reading.
    const { qxProductService, qxDeviceService } = this.services();
    // Awaited before the devices are requested, so a failure here ends the call without that
    // request.
    const catalogue = await qxProductService.findCatalogue();
    const [devices, iotProducts] = await qxDeviceService.fetchIotDeviceAndProduct();
    // Without a catalogue, the missing value itself is passed on to the join.
    const products = catalogue && productModels(catalogue);
    return this.processDeviceData(products, devices, iotProducts).allDevices;
  }

  processDeviceData(...sources: DeviceSources): DeviceLists {
    // The sources keep their order of products, devices and IoT products. `PicturedDeviceModel`
    // goes last, as the class for the joined devices.
    return joinDevices(...sources, PicturedDeviceModel);
  }

  async getDevicesByCategory(category: ProductCategory): Promise<QXDeviceModel[]> {
    // Loads the complete list each time and filters it afterwards, so asking for several
    // categories repeats the requests.
    const devices = await this.getAllDevices();
    return devices.filter(device => device.getCategory().code === category.getCode());
  }

  /** Null when the device has no serial number or was never activated, and when the cloud knows no card for it. */
  async getWarrantyCard(sn: string, activationSeconds: number): Promise<WarrantyCard | null> {
    if (!sn || !activationSeconds) return null;
    // The host's time comes first. If it is 0 or missing, the phone's clock steps in, divided by
    // 1000 because `utcDay` takes seconds. A rejected call isn't caught.
    const now = (await QXPluginHttpTurboModule.getTimestamp()) || Date.now() / 1000;
    const answer = await this.warrantyCardRemoteSource.requestWarrantyCard(
      sn,
      utcDay(activationSeconds),
      utcDay(now),
    );
    return answer && new WarrantyCard(answer);
  }

  loadShadow(duid: string): Promise<DeviceShadow> {
    return this.deviceRemoteSource.loadShadow(duid);
  }

  async getDevicePictures(duid: string): Promise<DevicePictures> {
    // Without the host module, `pictures` is undefined and the four addresses end up empty.
    const pictures = await QXAmbitDeviceTurboModule?.getDevicePictures(duid);
    // `pluginPicUrl` is JSON text that holds two addresses, whereas `picurl` and `cardpicurl` are
    // used as they are.
    const { pluginPic, pluginPicWithDock } = pluginPictures(pictures?.pluginPicUrl);
    return {
      pluginPic: pluginPic || '',
      pluginPicWithDock: pluginPicWithDock || '',
      picurl: pictures?.picurl || '',
      cardpicurl: pictures?.cardpicurl || '',
    };
  }
}

/**
 * Cuts the ISO text after its ten characters of year, month and day. Second 86,399 is still the
 * first day of the epoch and 86,400 the second, whatever the phone's time zone. A number outside
 * the range of `Date` throws.
 */
const utcDay = (seconds: number) => new Date(seconds * 1000).toISOString().slice(0, 10);

/**
 * Missing or broken text gives an empty object, and so does the JSON text `null`, so the caller
 * can always destructure the result. The fields themselves aren't checked.
 */
function pluginPictures(text?: string): Partial<DevicePictures> {
  if (!text) return {};
  try {
    return JSON.parse(text) ?? {};
  } catch (error) {
    QXLog.warn('Failed to parse pluginPicUrl', error);
    return {};
  }
}
