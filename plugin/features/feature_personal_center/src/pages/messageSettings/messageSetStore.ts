import { full } from '@norvane/sdk/src/composition/editions/full';
import { getDeviceUseCase } from '@norvane/sdk/src/composition/getDeviceUseCase';
import { getMessageSetService } from '@norvane/sdk/src/composition/getMessageSetService';
import { getUserAuthService } from '@norvane/sdk/src/composition/getUserAuthService';
import type { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import { lostConnection } from '@norvane/sdk/src/errors/lostConnection';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { sessionEndObservable } from '@norvane/sdk/src/session/userValue';
import type { Subscription } from 'rxjs';
import { create } from 'zustand';
import { cloudSetting } from './cloudSetting';
import {
  chooseMessages,
  type MessageChoice,
  type MessageSettings,
  readMessageSettings,
} from './messageSettings';

interface MessageSetState extends MessageSettings {
  /** Consent to events and promotions, which is no part of the configuration. */
  serviceRecommendSwitch: boolean;
  devices: QXDeviceModel[];
  /** The subscription has told of no devices yet. */
  loading: boolean;
  /** Follows the user's devices until the subscription ends. */
  subscribeDevices(): Subscription;
}

const nothingChosen: MessageSettings = {
  systemSwitch: false,
  shareSwitch: false,
  marketingSwitch: false,
  forbiddenDeviceDuids: [],
};

/** What the switches of the message settings show, and the devices that have one. */
export const messageSetStore = create<MessageSetState>()(set => ({
  ...nothingChosen,
  serviceRecommendSwitch: false,
  devices: [],
  loading: false,
  subscribeDevices() {
    set({ loading: true });
    return getDeviceUseCase(full)
      .getDeviceListObservable()
      .subscribe({
        next: ({ allDevices }) => set({ devices: allDevices, loading: false }),
        error(error) {
          QXLog.error('设备订阅失败:', error);
          set({ loading: false });
        },
      });
  },
}));

sessionEndObservable.subscribe(() => messageSetStore.setState({ devices: [] }));

export const messengerConfig = cloudSetting<MessageSettings, MessageChoice>({
  start: nothingChosen,
  read: async () => readMessageSettings(await getMessageSetService(full).getMessengerConfig()),
  write: settings =>
    getMessageSetService(full).putMessengerConfig({
      ...settings,
      deviceNotificationSwitch: true,
      deviceWarningSwitch: true,
    }),
  choose: chooseMessages,
  show: settings => messageSetStore.setState(settings),
});

export const serviceRecommendation = cloudSetting<boolean, boolean>({
  start: false,
  async read() {
    const agreements = await getUserAuthService(full).getCheckAppAgreement();
    if (typeof agreements?.recommendationAgree !== 'boolean') throw lostConnection();
    return agreements.recommendationAgree;
  },
  write: isAgreed => getUserAuthService(full).setProductServiceRecommendation(isAgreed ? 'ACCEPT' : 'REJECT'),
  choose: (_, isAgreed) => isAgreed,
  show: serviceRecommendSwitch => messageSetStore.setState({ serviceRecommendSwitch }),
});
