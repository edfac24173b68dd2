/** What a server refuses with; `code` and `message` go into the envelope. */
export class Refusal {
  constructor(
    readonly code: number | string,
    readonly message: string,
  ) {}
}
