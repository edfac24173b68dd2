/** The field of the mall profile that an update changes. */
export enum MallUserProfileUpdateRequestKey {
  GENDER = 'GENDER',
  PET_TYPE = 'PET_TYPE',
  HOUSE_AREA = 'HOUSE_AREA',
  FLOOR_TYPE = 'FLOOR_TYPE',
  BIRTHDAY = 'BIRTHDAY',
  REGION = 'REGION',
}
