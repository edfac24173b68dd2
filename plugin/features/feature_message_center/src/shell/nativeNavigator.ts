import { AppSysTurboModule, type NativePageJump } from '@norvane/sdk/src/host/AppSysTurboModule';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import type { JumpAddress } from '@norvane/sdk/src/messages/MessageItem';

const jump = (page: NativePageJump) => tellHost(() => AppSysTurboModule?.jumpToNativePage(page));

/** Opens pages of the phone app and of other plug-ins. */
export const nativeNavigator = {
  /** The settings for messages, which are in the personal center. */
  messageSettings(): void {
    const extra = JSON.stringify({ name: 'QXMessageSet' });
    jump({ type: 'APP', url: 'norvaneApp://Profile', param: { model: '', duid: '', extra } });
  },
  device(duid: string): void {
    jump({ type: 'PLUGIN', url: 'norvaneApp://DevicePlugin', param: { model: '', duid, extra: '' } });
  },
  promotionDetail(jumpAddress?: JumpAddress): void {
    console.debug('promotionDetail', jumpAddress);
    if (!jumpAddress) return;
    if (typeof jumpAddress === 'string') jump({ type: 'OTHER', url: jumpAddress, param: '' });
    else jump({ type: jumpAddress.type, url: jumpAddress.target, param: jumpAddress.param });
  },
};
