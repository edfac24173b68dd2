/*
 * Derives the app's catalogue, the list of IoT products and the product pictures from one table of
 * kinds. The keys of that table tie everything together: product ids and picture addresses are
 * made from them, and appliancePicture reads the key back out of an address. The seeded devices
 * use the same keys for their product ids, so a renamed key has to be renamed there too.
 */
import type { IotProduct } from '../../packages/sdk/src/devices/HomeDevices';
import { ProductCategory } from '../../packages/sdk/src/products/ProductCategory';
import type { ProductResponse } from '../../packages/sdk/src/products/ProductResponse';
import { drawAppliance } from './drawAppliance';

/**
 * The two category fields describe the group. The others are spread into the product unchanged, so
 * a field added here also appears in the catalogue.
 */
interface Kind {
  category: ProductCategory;
  categoryName: string;
  name: string;
  model: string;
  productTags?: { name: string }[];
}

/** The maker's products. Their names here are also used in ids and in the addresses of pictures. */
const kinds: Record<string, Kind> = {
  vacuum: {
    category: ProductCategory.RobotVacuum,
    categoryName: 'Robot vacuums',
    name: 'Robot Vacuum One',
    model: 'norvane.vacuum.one',
  },
  wetdryvac: {
    category: ProductCategory.Handheld,
    categoryName: 'Wet-dry vacuums',
    name: 'Wet-Dry Vacuum',
    model: 'norvane.wetdryvac.one',
    productTags: [{ name: 'SilentOta' }],
  },
  washer: {
    category: ProductCategory.WashingMachine,
    categoryName: 'Washing machines',
    name: 'Washing Machine',
    model: 'norvane.wm.one',
  },
  dryer: {
    category: ProductCategory.ClothesDryer,
    categoryName: 'Dryers',
    name: 'Clothes Dryer',
    model: 'norvane.cd.one',
  },
  mower: {
    category: ProductCategory.LawnMower,
    categoryName: 'Lawn mowers',
    name: 'Lawn Mower',
    model: 'norvane.mower.one',
  },
};

/**
 * A device carries this as `productId` and the catalogue as `qxiotid`, which links the two.
 */
export const iotProductId = (kind: string) => `product-${kind}`;

export const iotProducts: IotProduct[] = Object.entries(kinds).map(([kind, { model }]) => ({
  id: iotProductId(kind),
  model,
}));

/** The colours of the products: white (W) and black (B). */
const colours: Record<string, string> = { W: '#f4f4f6', B: '#3a3a3e' };

/**
 * Ids follow the order of the table: vacuum gets category 1 and product 100, wetdryvac 2 and 101.
 * A kind inserted between them would shift the later ids.
 */
export function catalogue(files: string): ProductResponse {
  const picture = (kind: string, colour = 'W') => `${files}/appliances/${kind}-${colour}.svg`;
  return {
    categoryDetailList: Object.entries(kinds).map(([kind, { category, categoryName, ...product }], at) => ({
      category: {
        id: at + 1,
        code: category.getCode(),
        displayName: categoryName,
        cardspec: '',
        iconUrl: picture(kind),
      },
      productList: [
        {
          id: 100 + at,
          ...product,
          qxiotid: iotProductId(kind),
          status: 1,
          picurl: picture(kind),
          cardpicurl: picture(kind),
          mediumCardpicurl: picture(kind),
          pictures: Object.keys(colours).map(colour => ({
            colors: [colour],
            picUrl: picture(kind, colour),
            cardPicUrl: picture(kind, colour),
          })),
          packagename: '',
          ssid: '',
          tuyaid: '',
          resetwifipicurl: '',
          resetwifitext: null,
        },
      ],
    })),
  };
}

/** The picture at an address from the catalogue. */
export function appliancePicture(place: string): string | undefined {
  // "files/appliances/vacuum-W.svg" gives "vacuum" and "W". The pattern takes one character for
  // the colour, so longer keys in `colours` would find no picture.
  const [, kind = '', colour = ''] = /^files\/appliances\/(\w+)-(\w)\.svg$/.exec(place) ?? [];
  return kind in kinds && colours[colour] ? drawAppliance(kind, colours[colour]) : undefined;
}
