import { recordsIn } from '../cloud/recordsIn';
import { patiently } from '../host/hostContract';
import { type HostPluginInfo, QXAmbitAppSysTurboModule as host } from '../host/QXAmbitAppSysTurboModule';

/** The phone app's logs, plug-ins and live chat. */
export class AppSystemRepositoryDefault {
  /**
   * `start` and `end` are seconds since 1970. Only a false from the host means failure: some hosts return nothing when
   * it worked.
   */
  async uploadAppLog(start: number, end: number, duids: string[]): Promise<boolean> {
    return host !== undefined && (await host.uploadAppLog(start, end, duids.join())) !== false;
  }

  async getPluginList(): Promise<HostPluginInfo[]> {
    return recordsIn((await patiently(host)?.getPluginList?.()) ?? []);
  }

  async clearPluginCache(info: HostPluginInfo): Promise<boolean> {
    return (await host?.clearPluginCache?.(info)) ?? false;
  }

  async gotoLiveChat(): Promise<unknown> {
    if (!host?.gotoLiveChat) throw new Error('gotoLiveChat not implemented');
    return host.gotoLiveChat();
  }

  async isSupportLiveChat(): Promise<boolean> {
    return (await patiently(host)?.isSupportLiveChat?.()) ?? false;
  }
}
