/**
 * Gender values of the mall profile; being texts, they enter an update's JSON unchanged.
 */
export enum Gender {
  MALE = 'MALE',
  FEMALE = 'FEMALE',
  SECRET = 'SECRET',
  UNKNOWN = 'UNKNOWN',
}
