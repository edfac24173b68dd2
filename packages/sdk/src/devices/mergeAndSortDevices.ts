import type { HomeDevices, IotDevice } from './HomeDevices';

/** Own and received devices in one list: devices that are online first, then the most recently activated or shared. */
export function mergeAndSortDevices(
  devices: HomeDevices['devices'],
  receivedDevices: HomeDevices['receivedDevices'],
): IotDevice[] {
  const all = [
    ...(devices ?? []).map(device => ({ ...device, sortTime: device.activeTime })),
    ...(receivedDevices ?? []).map(device => ({ ...device, sortTime: device.shareTime })),
  ];
  return all.sort(
    (one, other) => onlineRank(other) - onlineRank(one) || (other.sortTime ?? 0) - (one.sortTime ?? 0),
  );
}

const onlineRank = ({ online }: IotDevice) => (online ? 1 : 0);
