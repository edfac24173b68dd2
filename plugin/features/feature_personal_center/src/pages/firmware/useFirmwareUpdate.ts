import { useAppReturn } from '@norvane/sdk/src/common/useAppReturn';
import { useFailedUntilOnline } from '@norvane/sdk/src/common/useFailedUntilOnline';
import { useTimer } from '@norvane/sdk/src/common/useTimer';
import type { QXOtaFirmwareModel } from '@norvane/sdk/src/firmware/QXOtaFirmwareModel';
import { QXNativeEventDispatch } from '@norvane/sdk/src/host/QXNativeEventDispatch';
import { QXProfileTurboModule as host } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { useHostEvent } from '@norvane/sdk/src/host/useHostEvent';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { ProductCategory } from '@norvane/sdk/src/products/ProductCategory';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { getUserRole } from '@qxplugin/qxiot-sdk/src/app/getUserRole';
import { useEffect, useEffectEvent } from 'react';
import { refreshDevices } from '../../shell/devices/refreshDevices';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useAnswer } from '../../shell/useAnswer';
import { fetchStatus, hearOfUpdate, newsInList, overtakeFetches } from './fetchStatus';
import { claerStore, useFirmwareDetail } from './firewareDetailStore';
import { pageTag } from './logTags';
import { type UpgradeStep, upgradeStep } from './upgradeStep';

/** What is known of one device's update, kept current while its page is open. */
export function useFirmwareUpdate(device: QXOtaFirmwareModel) {
  const isDealer = useIsDealer(device);
  const { news = newsInList(device), version, command } = useFirmwareDetail();
  const own = device.getFirmwareUpdateResponse();
  const newest = version ?? own;
  const progress = Number(news?.progress) || 0;
  const isKnown = version !== undefined || own.version !== '';
  const step = upgradeStep({
    isOnline: device.getOnline(),
    wasOffered: isKnown ? own.updatable || newest.updatable : undefined,
    isOffered: newest.updatable,
    isDealer,
    isWaiting: command !== undefined,
    status: news?.status,
    progress,
    isEvent: news?.isEvent,
  });

  useEffect(
    () => () => {
      overtakeFetches();
      claerStore();
    },
    [],
  );
  useHostEvent(QXNativeEventDispatch, 'otaUpgradeEvent', event => hearOfUpdate(device, event));
  useWatchOfHost(device.getDuid(), device.getLocalkey() ?? '');
  useSearchForDevice(step === 'offline');
  const hasFailed = useFetchedStatus(device, step);
  return { step, progress, newest, isDealer, hasFailed };
}

/** Dealers may install the newest firmware of a wet-dry vacuum once more. */
function useIsDealer(device: QXOtaFirmwareModel): boolean {
  const { model } = device.getProduct();
  const { code } = device.getCategory();
  const isDealer = useAnswer('getUserRole', async () => {
    const role = await getUserRole(model, code);
    QXLog.log(pageTag, role, role === 'DEALER');
    return role === 'DEALER';
  });
  return Boolean(isDealer) && code === ProductCategory.Handheld.getCode();
}

/** Has the phone app send events about the device's update while the page is open. */
function useWatchOfHost(duid: string, localKey: string): void {
  useEffect(() => {
    tellHost(() => host?.createOtaDevice(duid, localKey));
    return () => {
      tellHost(() => host?.deallocOtaDeviceListener());
    };
  }, [duid, localKey]);
}

const searchMs = 30_000;

/** No event tells that a device is online again. */
function useSearchForDevice(isOffline: boolean): void {
  const pause = useTimer();
  useEffect(() => {
    if (!isOffline) return undefined;
    refreshDevices();
    pause.repeat(refreshDevices, searchMs);
    return pause.cancel;
  }, [isOffline, pause]);
}

/** During an update, events come more often than this. After a longer silence, the cloud is asked. */
const silenceMs = 30_000;
/** The pause between questions while the cloud doesn't know yet that an update has begun or ended. */
const lagMs = 2000;
const underWay: UpgradeStep[] = ['waiting', 'downloading', 'installing'];

/** Asks the cloud whenever an event may have been missed. Answers whether the last question failed. */
function useFetchedStatus(device: QXOtaFirmwareModel, step: UpgradeStep): boolean {
  const [hasFailed, fail] = useFailedUntilOnline();
  const texts = useTexts(localizationStrings);
  const fetch = useEffectEvent(async () => {
    if (!(await fetchStatus(device))) fail();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the cloud describes updates in the language of the texts
  useEffect(() => {
    if (!hasFailed) fetch();
  }, [hasFailed, texts]);

  useAppReturn(() => {
    QXLog.log('profileApp has come to the foreground!');
    fetch();
  });

  const { news, command } = useFirmwareDetail();
  const isUnderWay = underWay.includes(step);
  const pause = news?.lag && !hasFailed ? lagMs : silenceMs;
  const silence = useTimer();
  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever is heard begins a new silence
  useEffect(() => {
    if (!isUnderWay) return undefined;
    silence.repeat(fetch, pause);
    return silence.cancel;
  }, [isUnderWay, pause, news, command]);

  return hasFailed;
}
