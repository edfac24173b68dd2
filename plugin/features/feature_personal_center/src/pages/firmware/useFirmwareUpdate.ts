import type { QXOtaFirmwareModel } from '@norvane/sdk/src/firmware/QXOtaFirmwareModel';
import { QXNativeEventDispatch } from '@norvane/sdk/src/host/QXNativeEventDispatch';
import { QXProfileTurboModule as host } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { useHostEvent } from '@norvane/sdk/src/host/useHostEvent';
import { ProductCategory } from '@norvane/sdk/src/products/ProductCategory';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { useAnswer } from '../../shell/useAnswer';
import { useFailedUntilOnline } from '../../shell/useFailedUntilOnline';
import { fetchStatus, hearOfUpdate, overtakeFetches } from './fetchStatus';
import { claerStore, firewareDetailStore, type News } from './firewareDetailStore';
import { isOtaUpgradeStatus, type UpgradeStep, upgradeStep } from './upgradeStep';

/** What is known of one device's update, kept current while its page is open. */
export function useFirmwareUpdate(device: QXOtaFirmwareModel) {
  const duid = device.getDuid();
  const isDealer = useIsDealer(device);
  const { news = newsInList(device), version, command } = firewareDetailStore();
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
  useHostEvent(QXNativeEventDispatch, 'otaUpgradeEvent', event => hearOfUpdate(duid, event));
  useWatchOfHost(duid, device.getLocalkey() ?? '');
  const hasFailed = useFetchedStatus(duid, step);
  return { step, progress, newest, isDealer, hasFailed };
}

/**
 * What the list knows counts until the cloud has told more: an update that goes on can't be started again. A failure is
 * told when it is sure.
 */
function newsInList(device: QXOtaFirmwareModel): News | undefined {
  const { status, ...others } = device.getUpgradeStatusResponse();
  return status && status !== 'FAILED' && isOtaUpgradeStatus(status) ? { ...others, status } : undefined;
}

/** Whoever repairs wet-dry vacuums may install the newest firmware once more. */
function useIsDealer(device: QXOtaFirmwareModel): boolean {
  const { model } = device.getProduct();
  const { code } = device.getCategory();
  const role = useAnswer('getUserRole', async () =>
    code === ProductCategory.Handheld.getCode() ? host?.getUserRole(model, code) : undefined,
  );
  return role === 'DEALER';
}

/** The phone app tells how far the device is as long as it watches. */
function useWatchOfHost(duid: string, localKey: string): void {
  useEffect(() => {
    tellHost(() => host?.createOtaDevice(duid, localKey));
    return () => {
      tellHost(() => host?.deallocOtaDeviceListener());
    };
  }, [duid, localKey]);
}

/** A device that updates is heard of more often than that, or something got lost. */
const silenceMs = 30_000;
const underWay: UpgradeStep[] = ['waiting', 'downloading', 'installing'];

/** Asks the cloud whenever the phone may have missed something. Tells whether it got no answer. */
function useFetchedStatus(duid: string, step: UpgradeStep): boolean {
  const [hasFailed, fail] = useFailedUntilOnline();
  const fetch = useEffectEvent(async () => {
    if (!(await fetchStatus(duid))) fail();
  });

  useEffect(() => {
    if (!hasFailed) fetch();
  }, [hasFailed]);

  useEffect(() => {
    const following = AppState.addEventListener('change', state => {
      if (state === 'active') fetch();
    });
    return () => following.remove();
  }, []);

  const { news, command } = firewareDetailStore();
  const isUnderWay = underWay.includes(step);
  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever is heard begins a new silence
  useEffect(() => {
    if (!isUnderWay) return undefined;
    const timer = setInterval(fetch, silenceMs);
    return () => clearInterval(timer);
  }, [isUnderWay, news, command]);

  return hasFailed;
}
