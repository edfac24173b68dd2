/** A refusal of the cloud. Its code and message are put into the envelope. */
export class Refusal {
  constructor(
    readonly code: number | string,
    readonly message: string,
  ) {}
}
