import { map } from 'rxjs';
import { transformResponsePromise } from '../cloud/serviceReplies';
import type { ProductApi } from '../cloud/user/ProductApi';
import { QXLog } from '../log/QXLog';
import type { FeatureCacheService } from '../session/FeatureCacheService';
import { LoadedValue } from '../state/LoadedValue';
import { catalogueIn } from './catalogueIn';
import type { ProductResponse } from './ProductResponse';
import { productModels, type QXProductModel } from './QXProductModel';

interface Catalogue {
  response: ProductResponse;
  models: QXProductModel[];
}

/** The catalogue of appliances: null until it is first loaded. */
export class ProductService {
  private readonly catalogue = new LoadedValue<Catalogue | null>(null);
  readonly productResponseObservable = this.catalogue.observable.pipe(map(held => held?.response ?? null));
  readonly productListObservable = this.catalogue.observable.pipe(map(held => held?.models ?? null));

  constructor(
    private readonly featureCacheService: FeatureCacheService,
    private readonly productApi: ProductApi,
  ) {
    this.loadCache();
  }

  loadMissing(): void {
    if (this.catalogue.isMissing) this.loadCache();
  }

  /** Reads again what the host keeps. Where that is nothing, and nothing is held here, the cloud is asked. */
  async loadCache(): Promise<void> {
    const kept = await this.load(() => this.featureCacheService.loadProducts());
    if (!kept) await this.getProductReponseCacheFirst();
  }

  async getProductReponseCacheFirst(): Promise<ProductResponse | null> {
    const held = this.catalogue.value?.response;
    return held?.categoryDetailList.length ? held : this.getProductsFromServer();
  }

  /** Null when the server can't be asked; the catalogue stays as it is then. */
  async getProductsFromServer(): Promise<ProductResponse | null> {
    try {
      return await this.load(async () =>
        catalogueIn(await transformResponsePromise(this.productApi.getProducts())),
      );
    } catch (error) {
      QXLog.error('getProductsFromServer', error);
      return null;
    }
  }

  refresh(): void {
    this.getProductsFromServer();
  }

  refreshWhenNoCache(): void {
    this.getProductReponseCacheFirst();
  }

  /** What the host keeps at the moment. Where that is nothing, it comes from the cloud. */
  async findCatalogue(): Promise<ProductResponse | null> {
    return (await this.featureCacheService.loadProducts()) ?? this.getProductReponseCacheFirst();
  }

  /** The products that the host keeps, for one use: nothing is published, and no cloud is asked. */
  async fetchProducts(): Promise<QXProductModel[] | null> {
    const response = await this.featureCacheService.loadProducts();
    return response && productModels(response);
  }

  getProductResetWifiInfo(model: string): Promise<unknown> {
    return transformResponsePromise(this.productApi.getProductResetWifiInfo(model));
  }

  getProductResetWifiInfoFromServer(model: string): Promise<unknown> {
    return this.getProductResetWifiInfo(model);
  }

  private async load(ask: () => Promise<ProductResponse | null>): Promise<ProductResponse | null> {
    const found = await this.catalogue.load(async () => {
      const response = await ask();
      return response ? { response, models: productModels(response) } : undefined;
    });
    return found?.response ?? null;
  }
}
