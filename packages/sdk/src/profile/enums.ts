/**
 * Fixed choices for captchas and for fields of the mall profile. Apart from the numeric
 * `BirthdayEditable`, each member's value is the text of its own name.
 */
export enum CaptchaType {
  /** The slider captcha. */
  INTELLIGENT_CAPTCHA = 'INTELLIGENT_CAPTCHA',
  RECAPTCHA = 'RECAPTCHA',
}

export enum Gender {
  MALE = 'MALE',
  FEMALE = 'FEMALE',
  SECRET = 'SECRET',
  UNKNOWN = 'UNKNOWN',
}

/**
 * Numbers, since `mallUserProfileIn` drops a `birthdayEditable` of another type. `NO` is falsy.
 */
export enum BirthdayEditable {
  YES = 1,
  NO = 0,
}

export enum PetType {
  NONE = 'NONE',
  CAT_DOG = 'CAT_DOG',
  OTHER = 'OTHER',
}

export enum HouseArea {
  WITHIN_60 = 'WITHIN_60',
  BETWEEN_60_AND_80 = 'BETWEEN_60_AND_80',
  BETWEEN_80_AND_120 = 'BETWEEN_80_AND_120',
  BETWEEN_120_AND_150 = 'BETWEEN_120_AND_150',
  ABOVE_150 = 'ABOVE_150',
}

export enum FloorType {
  TILE = 'TILE',
  MARBLE = 'MARBLE',
  WOODEN = 'WOODEN',
  LOW_PILE_CARPET = 'LOW_PILE_CARPET',
  HIGH_PILE_CARPET = 'HIGH_PILE_CARPET',
  PLASTIC = 'PLASTIC',
  OTHER = 'OTHER',
}
