import { type IotApiResponse, isSuccessIot } from '../cloud/envelopes';
import { recordsIn } from '../cloud/recordsIn';
import { transformIotResponsePromise } from '../cloud/serviceReplies';
import type { SpecQXPluginHttpTurboModule } from '../host/QXPluginHttpTurboModule';
import { getObjectFromJson } from '../text/getObjectFromJson';
import { PROMOTION_ID, SHARE_ID, SYSTEM_ID } from './channelIds';
import type { IotInboxApi } from './IotInboxApi';
import { type InboxLatestEntry, type InboxMessage, InboxTrigger } from './inboxRecords';

const typeMap = new Map([
  [PROMOTION_ID, InboxTrigger.MARKETING],
  [SYSTEM_ID, InboxTrigger.SYSTEM],
  [SHARE_ID, InboxTrigger.SHARE],
]);

export class IotInboxApiRemote implements IotInboxApi {
  constructor(private readonly httpClient: SpecQXPluginHttpTurboModule) {}

  async getInboxLatestDetail(): Promise<InboxLatestEntry[] | undefined> {
    const reply = await this.httpClient.iotGet('user/inbox/latest/detail', {}, {});
    const envelope: IotApiResponse = Object(getObjectFromJson(reply));
    return isSuccessIot(envelope) ? recordsIn<InboxLatestEntry>(envelope.result ?? []) : undefined;
  }

  async getInboxMessages(id: string): Promise<InboxMessage[]> {
    const type = typeMap.get(id);
    if (type) return this.getNewest(type);
    const device = `&duid=${encodeURIComponent(id)}`;
    const pages = [
      this.getNewest(InboxTrigger.NOTIFICATION, device),
      this.getNewest(InboxTrigger.WARNING, device),
    ];
    return (await Promise.all(pages)).flat();
  }

  async deleteMessage(_id: string, ids: string[]): Promise<true> {
    const reply = this.httpClient.iotPostJsonV2('/user/inbox/delete', JSON.stringify(ids), {});
    await transformIotResponsePromise(reply);
    return true;
  }

  private async getNewest(type: InboxTrigger, device = ''): Promise<InboxMessage[]> {
    const path = `/user/inbox?offset=0&limit=20&type=${type}${device}`;
    const page = await transformIotResponsePromise<{ list?: unknown } | undefined>(
      this.httpClient.iotGet(path, {}, {}),
    );
    return recordsIn(page?.list ?? []);
  }
}
