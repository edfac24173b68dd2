import { ShareTimeType } from '@norvane/sdk/src/shares/ShareTimeType';
import type { TextKey } from '../../../shell/strings/localizationStrings';

/** How long a share can hold. */
export const shareTimes = {
  [ShareTimeType.ONE_DAY]: 'share_time_1_day',
  [ShareTimeType.THREE_DAYS]: 'share_time_3_days',
  [ShareTimeType.FIVE_DAYS]: 'share_time_5_days',
  [ShareTimeType.ONE_WEEK]: 'share_time_7_days',
  [ShareTimeType.TWO_WEEKS]: 'share_time_14_days',
  [ShareTimeType.FOUR_WEEKS]: 'share_time_30_days',
  [ShareTimeType.UNLIMITED_TIME]: 'share_time_unlimited',
} satisfies Record<ShareTimeType, TextKey>;

/** In the order of the table. */
export const offeredTimes = Object.keys(shareTimes) as ShareTimeType[];
