/** How long a device is shared. */
export enum ShareTimeType {
  UNLIMITED_TIME = 'UNLIMITED_TIME',
  ONE_DAY = 'ONE_DAY',
  THREE_DAYS = 'THREE_DAYS',
  FIVE_DAYS = 'FIVE_DAYS',
  ONE_WEEK = 'ONE_WEEK',
  TWO_WEEKS = 'TWO_WEEKS',
  FOUR_WEEKS = 'FOUR_WEEKS',
}
