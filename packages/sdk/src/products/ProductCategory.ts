/** A kind of appliance, by its code in the cloud. */
export class ProductCategory {
  static readonly RobotVacuum = new ProductCategory('robot.vacuum.cleaner');
  static readonly Handheld = new ProductCategory('norvane.wetdryvac');
  static readonly ClothesDryer = new ProductCategory('norvane.cd');
  static readonly WashingMachine = new ProductCategory('norvane.wm');
  static readonly LawnMower = new ProductCategory('norvane.mower');

  private constructor(readonly code: string) {}

  getCode(): string {
    return this.code;
  }
}
