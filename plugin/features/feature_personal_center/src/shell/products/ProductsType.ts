import { ProductCategory } from '@norvane/sdk/src/products/ProductCategory';

/** Kinds of appliances as support tells them apart. */
export enum ProductsType {
  ProductsTypeSweeper = 'ProductsTypeSweeper',
  ProductsTypeLawnMower = 'ProductsTypeLawnMower',
  ProductsTypeWashingMachine = 'ProductsTypeWashingMachine',
  ProductsTypeClothesDryer = 'ProductsTypeClothesDryer',
  ProductsTypeScrubber = 'ProductsTypeScrubber',
}

const categories: Record<ProductsType, ProductCategory> = {
  [ProductsType.ProductsTypeSweeper]: ProductCategory.RobotVacuum,
  [ProductsType.ProductsTypeLawnMower]: ProductCategory.LawnMower,
  [ProductsType.ProductsTypeWashingMachine]: ProductCategory.WashingMachine,
  [ProductsType.ProductsTypeClothesDryer]: ProductCategory.ClothesDryer,
  [ProductsType.ProductsTypeScrubber]: ProductCategory.Handheld,
};

export const translateProductsType = (type?: ProductsType): ProductCategory | undefined =>
  type && categories[type];
