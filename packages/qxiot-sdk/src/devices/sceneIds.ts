import type { SceneOrders } from '@norvane/sdk/src/host/QXPluginSDK';

/** The ids of a device's scenes, in their order. Some phone apps write the id of a device as a number. */
export const sceneIds = (orders: SceneOrders | null | undefined, duid: string | undefined): unknown[] =>
  orders?.result?.find(entry => String(entry.duid) === String(duid))?.sceneIds ?? [];
