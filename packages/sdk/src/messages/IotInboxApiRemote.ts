/*
 * Reads and deletes the user's inbox messages in the cloud through the host. A list's id is first
 * turned into one or two queries, and both reading and clearing fetch pages for each of them.
 * Clearing alternates between fetching a page and deleting its old messages until a page brings
 * nothing new.
 */
import { type IotApiResponse, isSuccessIot } from '../cloud/envelopes';
import { recordsIn } from '../cloud/recordsIn';
import { transformIotResponsePromise } from '../cloud/serviceReplies';
import { QXPluginHttpTurboModule as host } from '../host/QXPluginHttpTurboModule';
import { expectSameUser } from '../session/expectSameUser';
import { getObjectFromJson } from '../text/getObjectFromJson';
import type { IotInboxApi, ShownMessages } from './IotInboxApi';
import { type InboxLatestEntry, type InboxMessage, InboxTrigger } from './inboxRecords';
import { kindOf } from './messageKinds';
import { messagesIn } from './messagesIn';

/** The queries that make up one list. A device's list consists of two in the cloud. */
function queriesOf(id: string): string[] {
  const kind = kindOf(id);
  if (kind) return [`type=${kind.trigger}`];
  const device = `duid=${encodeURIComponent(id)}`;
  return [`type=${InboxTrigger.NOTIFICATION}&${device}`, `type=${InboxTrigger.WARNING}&${device}`];
}

export class IotInboxApiRemote implements IotInboxApi {
  async getInboxLatestDetail(): Promise<InboxLatestEntry[] | undefined> {
    const reply = await host.iotGet('user/inbox/latest/detail', {}, {});
    // `Object` turns a null reply into an empty object, so that the check can read its fields.
    const envelope: IotApiResponse = Object(getObjectFromJson(reply));
    return isSuccessIot(envelope) ? recordsIn<InboxLatestEntry>(envelope.result ?? []) : undefined;
  }

  async getInboxMessages(id: string): Promise<InboxMessage[]> {
    // A device's notifications come before its warnings; the two pages aren't merged by time. If
    // one query fails, the whole list fails.
    return (await Promise.all(queriesOf(id).map(query => this.getPage(query)))).flat();
  }

  async deleteMessage(_id: string, ids: string[]): Promise<true> {
    const reply = host.iotPostJsonV2('/user/inbox/delete', JSON.stringify(ids), {});
    await transformIotResponsePromise(reply);
    return true;
  }

  async deleteOlder(id: string, shown: ShownMessages): Promise<true> {
    await Promise.all(queriesOf(id).map(query => this.deletePages(id, query, shown)));
    return true;
  }

  private async deletePages(list: string, query: string, shown: ShownMessages): Promise<void> {
    // Starts with the shown messages, which should be gone by now. A page that holds nothing
    // beyond these ids marks the end.
    const seen = new Set(shown.ids);
    const isOld = ({ id, createTime }: InboxMessage) =>
      shown.ids.includes(String(id)) || (createTime ?? '') < shown.newest;
    // The newer messages stay, and come first. They can fill whole pages, so the next request skips them.
    let newer = 0;
    // If a page has 5 newer and 15 old messages, the 15 are deleted and the next request starts at
    // offset 5. Counting the deleted ones too would skip messages that have moved up.
    for (;;) {
      const page = messagesIn<InboxMessage>(await this.getPage(query, newer));
      // Checked between fetching and deleting, because another user may have signed in while the
      // page was on its way.
      await expectSameUser(shown.isSameUser);

      const old = page.filter(isOld).map(({ id }) => String(id));
      // Also true for an empty page, which then ends the loop without an error.
      const isEnd = page.every(({ id }) => seen.has(String(id)));
      // Old messages that were already seen should have been deleted. Without this error, the loop
      // would either request the same page forever or report a success that didn't happen.
      if (isEnd && old.length > 0) throw new Error('The cloud still lists messages that it has deleted');
      if (isEnd) return;

      if (old.length > 0) await this.deleteMessage(list, old);
      newer += page.length - old.length;
      for (const { id } of page) seen.add(String(id));
    }
  }

  /** One page of messages, newest first. The cloud sends at most this many at once. */
  private async getPage(query: string, offset = 0): Promise<InboxMessage[]> {
    const page = await transformIotResponsePromise<{ list?: unknown } | undefined>(
      host.iotGet(`/user/inbox?offset=${offset}&limit=20&${query}`, {}, {}),
    );
    return recordsIn(page?.list ?? []);
  }
}
