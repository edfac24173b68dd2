/** The catalogue of the maker's products, as the cloud sends it and the host caches it. */
export interface ProductResponse {
  categoryDetailList: { category: CategoryRecord; productList?: ProductRecord[] }[];
}

export interface CategoryRecord {
  id: number;
  /** The code of a `ProductCategory`. */
  code: string;
  displayName: string;
  iconUrl: string;
  cardspec: string;
}

/** The pictures of a product in some of its colours. */
export interface ProductPicture {
  /** Colour codes of one character each. */
  colors?: string[];
  picUrl: string;
  cardPicUrl: string;
}

export interface ProductRecord {
  id: number;
  name: string;
  model: string;
  packagename: string;
  ssid: string;
  picurl: string;
  cardpicurl: string;
  mediumCardpicurl: string;
  resetwifipicurl: string;
  resetwifitext: string | null;
  tuyaid: string;
  status: number;
  /** The id of the IoT product that belongs to this one. */
  qxiotid: string;
  pictures?: ProductPicture[];
  ncMode?: string;
  scope?: string;
  productTags?: { name: string }[];
}
