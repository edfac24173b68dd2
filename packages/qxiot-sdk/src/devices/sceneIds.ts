import type { SceneOrders } from '@norvane/sdk/src/host/QXPluginSDK';

/** A device's scenes in their order. Some hosts name devices by number. */
export const sceneIds = (orders: SceneOrders | null | undefined, duid: string | undefined): unknown[] =>
  orders?.result?.find(entry => String(entry.duid) === String(duid))?.sceneIds ?? [];
