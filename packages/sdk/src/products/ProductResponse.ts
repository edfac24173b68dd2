/** The catalogue of appliances, as the cloud answers it and the host keeps it. */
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

/** How a product looks in some of its colours. */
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
