import { transformResponsePromise } from '../cloud/serviceReplies';
import type { ProductApi } from '../cloud/user/ProductApi';
import { QXHostLog } from '../log/QXHostLog';
import type { FeatureCacheService } from '../session/FeatureCacheService';
import { LoadedValue } from '../state/LoadedValue';
import { catalogueIn } from './catalogueIn';
import type { ProductResponse } from './ProductResponse';
import { productModels, type QXProductModel } from './QXProductModel';

/** The catalogue of appliances: null until it is first loaded. */
export class ProductService {
  private readonly response = new LoadedValue<ProductResponse | null>(null);
  private readonly list = new LoadedValue<QXProductModel[] | null>(null);
  readonly productResponseObservable = this.response.observable;
  readonly productListObservable = this.list.observable;

  constructor(
    private readonly featureCacheService: FeatureCacheService,
    private readonly productApi: ProductApi,
  ) {
    this.loadCache();
  }

  /** Reads again what the host keeps. */
  async loadCache(): Promise<void> {
    await this.load(this.featureCacheService.loadProducts());
  }

  async getProductReponseCacheFirst(): Promise<ProductResponse | null> {
    const held = this.response.value;
    return held?.categoryDetailList.length ? held : this.getProductsFromServer();
  }

  /** Null when the server can't be asked; the catalogue stays as it is then. */
  getProductsFromServer(): Promise<ProductResponse | null> {
    return this.load(transformResponsePromise(this.productApi.getProducts()).then(catalogueIn));
  }

  refresh(): void {
    this.getProductsFromServer();
  }

  refreshWhenNoCache(): void {
    this.getProductReponseCacheFirst();
  }

  /** The products that the host keeps, for one use: nothing is published. */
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

  private async load(answer: Promise<ProductResponse | null>): Promise<ProductResponse | null> {
    const publishResponse = this.response.begin();
    const publishList = this.list.begin();
    try {
      const response = await answer;
      if (!response) return null;
      const models = productModels(response);
      publishResponse(response);
      publishList(models);
      return response;
    } catch (error) {
      QXHostLog.error('getProductsFromServer', error);
      return null;
    }
  }
}
