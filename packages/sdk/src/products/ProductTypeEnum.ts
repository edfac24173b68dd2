/** Product families that differ in how their firmware is updated. */
export enum ProductTypeEnum {
  MOWER = 'mower',
  WM = 'wm',
  WETDRYVAC = 'wetdryvac',
  VACUUM = 'vacuum',
}
