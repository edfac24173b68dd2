/*
 * Decides who may see or change a device, and serves homes and devices by these rules. An owner
 * may do both, and a user with an accepted share may only look. Lookups refuse by throwing, so
 * code that gets an appliance back needs no further check. Other endpoints, such as those for
 * firmware, use the same lookups.
 */
import type { HomeDevices } from '../../packages/sdk/src/devices/HomeDevices';
import type { Account } from './accounts';
import type { Appliance } from './appliances';
import { type AccountEndpoint, flag, text } from './CloudRequest';
import { iotProducts } from './catalogue';
import { Refusal } from './Refusal';
import type { World } from './World';

/** The home of an account. It has a different id at each of the two APIs. */
export const homeOf = ({ uid }: Account) => ({ homeId: uid + 10_000, qxHomeId: uid + 20_000 });

export function applianceOf(world: World, duid: unknown): Appliance {
  const found = world.appliances.find(({ device }) => device.duid === duid);
  if (!found) throw new Refusal('userinfo.err.invalid.device', 'Unknown device');
  return found;
}

/** Finds a device for its owner or for a user who has accepted a share of it. Refuses all others. */
export function applianceSeenBy({ uid }: Account, world: World, duid: unknown): Appliance {
  const appliance = applianceOf(world, duid);
  // A share that is still waiting for its answer gives no access.
  const isShared = world.shares.some(share => share.duid === duid && share.to === uid && share.isAccepted);
  if (appliance.owner !== uid && !isShared)
    throw new Refusal('userinfo.err.invalid.device', 'Not your device');
  return appliance;
}

/** An endpoint that only the owner of a device may use. */
export const forDeviceOwner =
  (endpoint: (appliance: Appliance, ...request: Parameters<AccountEndpoint>) => unknown): AccountEndpoint =>
  (request, account) => {
    // The id comes from the path, because findEndpoint lets named parts win over other fields. The
    // endpoint runs only after the check of the owner and gets the appliance as its first
    // argument.
    const appliance = applianceOf(request.world, request.fields.duid);
    if (appliance.owner !== account.uid) throw new Refusal('userinfo.err.invalid.device', 'Not your device');
    return endpoint(appliance, request, account);
  };

function devicesOf(world: World, { uid }: Account): HomeDevices {
  // Shared devices are listed apart from the user's own. Each is copied before the details of the
  // share are added, so the owner's device object doesn't get them.
  const received = world.shares.filter(({ to, isAccepted }) => to === uid && isAccepted);
  return {
    devices: world.appliances.filter(({ owner }) => owner === uid).map(({ device }) => device),
    receivedDevices: received.map(({ duid, since }) => ({
      ...applianceOf(world, duid).device,
      share: true,
      shareTime: since,
      activeTime: undefined,
    })),
    products: iotProducts,
  };
}

const home: AccountEndpoint = ({ world, fields }, account) => {
  // Only the second of the two home ids is valid here: account 1000 has to ask for 21000, and
  // 11000 is refused.
  if (text(fields.home) !== String(homeOf(account).qxHomeId)) {
    throw new Refusal('userinfo.err.invalid.home', 'Not your home');
  }
  return devicesOf(world, account);
};

export const homeEndpoints: Record<string, AccountEndpoint> = {
  'GET /v3/user/homes/{home}': home,
  'GET /v2/user/homes/{home}': home,
  'GET /devices/{duid}/shadow': ({ world, fields }, account) =>
    applianceSeenBy(account, world, fields.duid).shadow,
  'GET /user/devices/{duid}': ({ world, fields }, account) =>
    applianceSeenBy(account, world, fields.duid).device,
  'PUT /user/devices/{duid}': forDeviceOwner(({ device }, { fields }) => {
    device.silentOtaSwitch = flag(fields.silentOtaSwitch);
  }),
};
