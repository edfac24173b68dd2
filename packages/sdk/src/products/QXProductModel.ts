import type { CategoryRecord, ProductRecord, ProductResponse } from './ProductResponse';

/** A product of the catalogue with the category that it is listed under. */
export class QXProductModel {
  constructor(
    private readonly product: ProductRecord,
    private readonly category: CategoryRecord,
  ) {}

  getProduct(): ProductRecord {
    return this.product;
  }

  getCategory(): CategoryRecord {
    return this.category;
  }
}

/** Stands in for the product of a device that the catalogue doesn't know. Its empty model tells it. */
export const unknownProduct = new QXProductModel(
  {
    ...{ id: 0, name: '', model: '', packagename: '', ssid: '', picurl: '', cardpicurl: '' },
    ...{ mediumCardpicurl: '', resetwifipicurl: '', resetwifitext: null, tuyaid: '', status: 0, qxiotid: '' },
    pictures: [],
  },
  { id: 0, code: '', displayName: '', iconUrl: '', cardspec: '' },
);

/** A product that is listed under two categories gives two models. */
export const productModels = ({ categoryDetailList }: ProductResponse): QXProductModel[] =>
  categoryDetailList.flatMap(({ category, productList = [] }) =>
    productList.map(product => new QXProductModel(product, category)),
  );
