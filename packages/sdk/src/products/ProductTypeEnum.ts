/** The product family by which firmware updates behave. */
export enum ProductTypeEnum {
  MOWER = 'mower',
  WM = 'wm',
  WETDRYVAC = 'wetdryvac',
  VACUUM = 'vacuum',
}
