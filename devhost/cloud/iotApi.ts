import { iotIdOf } from './accounts';
import type { AccountEndpoint, Endpoints } from './CloudRequest';
import { firmwareEndpoints } from './firmware';
import { homeEndpoints } from './homes';
import { inboxEndpoints } from './inbox';
import { Refusal } from './Refusal';
import { shareEndpoints } from './shares';

const endpoints: Record<string, AccountEndpoint> = {
  ...homeEndpoints,
  ...shareEndpoints,
  ...firmwareEndpoints,
  ...inboxEndpoints,
  // Device ids come as a list and go as JSON text.
  'GET /user/config/messenger': (_, { messenger: { forbiddenDeviceDuids, ...switches } }) => ({
    ...switches,
    forbiddenDeviceDuids: JSON.stringify(forbiddenDeviceDuids),
  }),
  'PUT /user/config/messenger'({ fields }, { messenger }) {
    messenger.systemSwitch = fields.systemSwitch === 'true';
    messenger.shareSwitch = fields.shareSwitch === 'true';
    messenger.marketingSwitch = fields.marketingSwitch === 'true';
    messenger.forbiddenDeviceDuids = fields.forbiddenDeviceDuids as string[];
  },
};

/** All of it is for whoever is signed in. */
export const iotApi: Endpoints = Object.fromEntries(
  Object.entries(endpoints).map(([place, endpoint]) => [
    place,
    request => {
      const account = request.world.accounts.find(
        candidate => iotIdOf(candidate) === request.headers.authorization,
      );
      if (!account) throw new Refusal('auth.err.invalid.token', 'Nobody is signed in');
      return endpoint(request, account);
    },
  ]),
);
