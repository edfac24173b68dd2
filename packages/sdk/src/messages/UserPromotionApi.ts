import { isSuccess, type UserApiResponse } from '../cloud/envelopes';
import { QXPluginHttpTurboModule as host } from '../host/QXPluginHttpTurboModule';
import { getObjectFromJson } from '../text/getObjectFromJson';
import type { LatestActivity, PromotionActivity } from './inboxRecords';
import { messagesIn } from './messagesIn';

/** Promotions from the user API. The answers are undefined when the server refuses. */
export class UserPromotionApi {
  async getPromotion(): Promise<PromotionActivity[] | undefined> {
    const activities = await this.get<unknown>('/api/v1/activity/recent', []);
    return activities === undefined ? undefined : messagesIn(activities);
  }

  getPromotionLatest(): Promise<LatestActivity | undefined> {
    return this.get('/api/v1/activity/latest', {});
  }

  private async get<Data>(path: string, none: Data): Promise<Data | undefined> {
    const envelope: UserApiResponse = Object(getObjectFromJson(await host.userGet(path, {}, {})));
    return isSuccess(envelope) ? ((envelope.data ?? none) as Data) : undefined;
  }
}
