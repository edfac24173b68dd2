import { full } from '@norvane/sdk/src/composition/editions/full';
import { getDeviceUseCase } from '@norvane/sdk/src/composition/getDeviceUseCase';
import type { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { sessionEndObservable } from '@norvane/sdk/src/session/userValue';
import type { Subscription } from 'rxjs';
import { create } from 'zustand';
import { type MessageSettings, nothingChosen } from './messageSettings';

interface MessageSetState extends MessageSettings {
  /** Consent to events and promotions, which is no part of the configuration. */
  serviceRecommendSwitch: boolean;
  devices: QXDeviceModel[];
  /** The subscription has told of no devices yet. */
  loading: boolean;
  /** Follows the user's devices until the subscription ends. */
  subscribeDevices(): Subscription;
}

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
