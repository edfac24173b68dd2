import type { CategoryRecord, ProductRecord, ProductResponse } from './ProductResponse';

/** A product of the catalogue and the category that lists it. */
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

/** The product of devices that aren't in the catalogue. Its `model` is empty. */
export const unknownProduct = new QXProductModel(
  {
    id: 0,
    name: '',
    model: '',
    packagename: '',
    ssid: '',
    picurl: '',
    cardpicurl: '',
    mediumCardpicurl: '',
    resetwifipicurl: '',
    resetwifitext: null,
    tuyaid: '',
    status: 0,
    qxiotid: '',
    pictures: [],
  },
  { id: 0, code: '', displayName: '', iconUrl: '', cardspec: '' },
);

/** All products of the catalogue. A product in two categories appears twice. */
export const productModels = ({ categoryDetailList }: ProductResponse): QXProductModel[] =>
  categoryDetailList.flatMap(({ category, productList = [] }) =>
    productList.map(product => new QXProductModel(product, category)),
  );
