/**
 * A numeric flag of the mall profile: 1 or 0, not a boolean.
 */
export enum BirthdayEditable {
  YES = 1,
  NO = 0,
}
