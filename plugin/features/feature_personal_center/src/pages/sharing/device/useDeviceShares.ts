import { full } from '@norvane/sdk/src/composition/editions/full';
import { getDeviceShareService } from '@norvane/sdk/src/composition/getDeviceShareService';
import { getUserInfoService } from '@norvane/sdk/src/composition/getUserInfoService';
import type { ShareContactRecord, UserLookupRecord } from '@norvane/sdk/src/session/userRecords';
import { ShareStatus } from '@norvane/sdk/src/shares/ShareStatus';
import type { ShareTimeType } from '@norvane/sdk/src/shares/ShareTimeType';
import type { SharedUserRecord } from '@norvane/sdk/src/shares/shareRecords';
import { DeviceEventEmitter } from 'react-native';
import { useShareChange } from '../useShareChange';
import { alertShareError } from './alertShareError';
import { useLoadedList } from './useLoadedList';

/** With whom the user shares a device, with whom they have shared before, and what they can change about it. */
export function useDeviceShares(duid: string) {
  const service = getDeviceShareService(full);
  const users = useLoadedList<SharedUserRecord>(
    'queryDeviceshareUsers',
    () => service.queryDeviceshareUsers(duid),
    'uuid',
  );
  const contacts = useLoadedList<ShareContactRecord>(
    'getDeviceShareHistoryUsers',
    () => getUserInfoService(full).getDeviceShareHistoryUsers(),
    'qxiotUuid',
  );
  const change = useShareChange();

  return {
    users: users.list,
    contacts: contacts.list,

    share({ qxiotUuid, nickname }: UserLookupRecord, type: ShareTimeType) {
      const isFirst = users.list.length === 0;
      const user = { uuid: qxiotUuid, nickname, shareTime: Date.now(), status: ShareStatus.PENDING };
      return change({
        failure: ['设备分享页', '分享设备请求错误：error ='],
        send: () => service.shareDeviceV2(qxiotUuid, duid, type),
        onSuccess() {
          users.change(before => [...before.filter(({ uuid }) => uuid !== qxiotUuid), user]);
          if (isFirst) renewSharingList();
        },
        onFailure: users.reload,
      });
    },

    cancel: ({ uuid }: SharedUserRecord) =>
      change({
        failure: ['设备分享页', '取消分享错误：error ='],
        send: () => service.cancelShareDevice(duid, 'DEVICE', [uuid]),
        onSuccess() {
          users.change(before => before.filter(user => user.uuid !== uuid));
          renewSharingList();
        },
        onFailure: users.reload,
        alert: alertShareError,
      }),

    forget: ({ qxuid }: ShareContactRecord) =>
      change({
        failure: ['设备分享页', '删除最近联系人错误：error ='],
        send: () => service.removeDeviceShareHistoryUser(qxuid),
        onSuccess: () => contacts.change(before => before.filter(contact => contact.qxuid !== qxuid)),
        onFailure: contacts.reload,
        alert: alertShareError,
      }),
  };
}

/** Has the sharing list load its devices anew. */
const renewSharingList = () => DeviceEventEmitter.emit('QXDeviceShareUpdateDataListEvent', {});
