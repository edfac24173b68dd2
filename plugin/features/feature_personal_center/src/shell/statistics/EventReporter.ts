import { getStatisticsRepository } from '@norvane/sdk/src/composition/getStatisticsRepository';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { isHarmony } from '@norvane/sdk/src/platform/platform';
import { ProfileBuildInfo } from '../ProfileBuildInfo';

export enum EventIds {
  home_page = 'HomePage',
  feed_back = 'FeedBack',
}

export enum EventNames {
  home_page_card_style = 'HomePageCardStyle',
  click_service_phone = 'Click_service_phone',
  click_service_email = 'Click_service_email',
}

/** Counts what users do besides the taps that components record themselves. */
export const EventReporter = {
  reportEvent(id: EventIds, name: EventNames, params?: Record<string, string>): void {
    // On HarmonyOS these events aren't counted.
    if (isHarmony()) return;
    const counted = { ...params, pluginV: ProfileBuildInfo.pluginVersion };
    getStatisticsRepository().onClick(id, name, counted);
    QXLog.debug('reportEvent', id, name, counted);
  },
};
