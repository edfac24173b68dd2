import { recordsIn } from '../cloud/recordsIn';
import { patiently } from '../host/hostContract';
import { type HostPluginInfo, QXAmbitAppSysTurboModule as host } from '../host/QXAmbitAppSysTurboModule';

/** Logs, plug-ins and live chat of the phone app. */
export class AppSystemRepositoryDefault {
  /** From and to in seconds since 1970. A phone app that says nothing has done it. */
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
