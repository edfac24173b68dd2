/** The cloud's answer to a request for a device's warranty. */
export interface WarrantyResponse {
  /** "Success" for a device with a warranty. */
  status: string;
  SN: string;
  activationDate: string;
  warrantyEndDate?: string;
  warrantyStatus: string;
}

export class WarrantyCard {
  readonly SN: string;
  readonly activationDate: string;
  readonly warrantyEndDate: string;
  readonly warrantyStatus: string;
  readonly isValid: boolean;

  constructor({ status, SN, activationDate, warrantyEndDate = '', warrantyStatus }: WarrantyResponse) {
    this.SN = SN;
    this.activationDate = activationDate;
    this.warrantyEndDate = warrantyEndDate;
    this.warrantyStatus = warrantyStatus;
    this.isValid = status === 'Success';
  }
}
