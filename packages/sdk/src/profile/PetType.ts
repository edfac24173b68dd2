/**
 * Pet choices of the mall profile, as texts that JSON keeps unchanged.
 */
export enum PetType {
  NONE = 'NONE',
  CAT_DOG = 'CAT_DOG',
  OTHER = 'OTHER',
}
