import { map } from 'rxjs';
import { transformResponsePromise } from '../cloud/serviceReplies';
import type { ProductApi } from '../cloud/user/ProductApi';
import { incompleteAnswer } from '../errors/incompleteAnswer';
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

/** The catalogue of the maker's products. It is null until it is first loaded. */
export class ProductService {
  private readonly catalogue = new LoadedValue<Catalogue | null>(null);
  readonly productResponseObservable = this.catalogue.observable.pipe(map(held => held?.response ?? null));
  readonly productListObservable = this.catalogue.observable.pipe(map(held => held?.models ?? null));
  readonly parseProductResponse = productModels;

  constructor(
    private readonly featureCacheService: FeatureCacheService,
    private readonly productApi: ProductApi,
  ) {
    this.loadCache();
  }

  loadMissing(): void {
    if (!this.catalogue.value && !this.catalogue.isAwaited) this.loadCache();
  }

  /** Loads the catalogue that the host has cached. If there is none, here neither, the cloud is asked. */
  async loadCache(): Promise<void> {
    const kept = await this.load(() => this.featureCacheService.loadProducts());
    if (!kept) await this.getProductReponseCacheFirst();
  }

  async getProductReponseCacheFirst(): Promise<ProductResponse | null> {
    const held = this.catalogue.value?.response;
    return held?.categoryDetailList.length ? held : this.getProductsFromServer();
  }

  /** Loads the catalogue from the cloud. When that fails, it returns null, and the present catalogue stays. */
  async getProductsFromServer(): Promise<ProductResponse | null> {
    try {
      return await this.load(async () => {
        const catalogue = catalogueIn(await transformResponsePromise(this.productApi.getProducts()));
        if (!catalogue) throw incompleteAnswer('the catalogue');
        return catalogue;
      });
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

  /** The catalogue that the host has cached, else the one known here, else the cloud's. */
  async findCatalogue(): Promise<ProductResponse | null> {
    return (await this.featureCacheService.loadProducts()) ?? this.getProductReponseCacheFirst();
  }

  /**
   * The products that the host has cached, for a single use: the observables don't change, and the cloud isn't asked.
   */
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
