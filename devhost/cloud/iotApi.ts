import { iotIdOf } from './accounts';
import { type AccountEndpoint, type Endpoints, flag } from './CloudRequest';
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
  // The ids of the devices are sent to the cloud as a list, but it answers with JSON text.
  'GET /user/config/messenger': (_, { messenger: { forbiddenDeviceDuids, ...switches } }) => ({
    ...switches,
    forbiddenDeviceDuids: JSON.stringify(forbiddenDeviceDuids),
  }),
  'PUT /user/config/messenger'({ fields }, { messenger }) {
    const { forbiddenDeviceDuids } = fields;
    if (!Array.isArray(forbiddenDeviceDuids)) throw new Refusal(1002, 'The devices are no list');
    // Both fields are required, though nothing reads them.
    for (const name of ['deviceNotificationSwitch', 'deviceWarningSwitch']) flag(fields[name]);
    Object.assign(messenger, {
      systemSwitch: flag(fields.systemSwitch),
      shareSwitch: flag(fields.shareSwitch),
      marketingSwitch: flag(fields.marketingSwitch),
      forbiddenDeviceDuids,
    });
  },
};

/** All endpoints need a signed-in user. */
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
