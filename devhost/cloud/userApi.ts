import { agreements, appHtml } from './agreements';
import { type AccountEndpoint, type Endpoints, forTokenIn, text } from './CloudRequest';
import { feedbackEndpoints } from './feedback';
import { homeServiceEndpoints } from './homeServices';
import { activityEndpoints } from './inbox';
import { Refusal } from './Refusal';
import { securityEndpoints } from './security';
import { publish, uploadsIn } from './Upload';
import { userRecord } from './userRecord';
import { codeEndpoints } from './verificationCodes';

/** Ends the user's sessions, since nobody may stay signed in without the agreements. */
const withdrawConsent: AccountEndpoint = ({ world }, user) => world.endSessions(user);

const endpoints: Record<string, AccountEndpoint> = {
  ...codeEndpoints,
  ...homeServiceEndpoints,
  ...feedbackEndpoints,
  ...activityEndpoints,
  ...securityEndpoints,
  'POST /api/v1/user/app/agreement/cancel': withdrawConsent,
  'POST /api/v1/cancelAgreementAndPolicy': withdrawConsent,
  'GET /api/v1/userInfo': ({ files }, user) => userRecord(user, files),
  /** Only used by the phone app itself. */
  'POST /api/v1/avatar'(request, user) {
    const [picture] = uploadsIn(request.fields.avatar);
    if (!picture) throw new Refusal(1001, 'No picture');
    user.avatar = publish(request, picture);
  },
  'POST /api/v1/changeNickname'({ fields }, user) {
    const nickname = text(fields.nickname).trim();
    if (!nickname) throw new Refusal(3012, 'No name');
    if (nickname.length > 20) throw new Refusal(3015, 'The name is too long');
    user.nickname = nickname;
  },
  'GET /api/v1/mall/at': ({ world }, user) => ({ token: world.issueToken('mall', user) }),
};

const forUser = forTokenIn('authorization', new Refusal(2010, 'Nobody is signed in'));

/** All endpoints but those for documents need a signed-in user. */
export const userApi: Endpoints = {
  ...Object.fromEntries(Object.entries(endpoints).map(([place, endpoint]) => [place, forUser(endpoint)])),
  'GET /api/v4/app/agreement/latest': agreements,
  'GET /api/v1/appHtml': appHtml,
};
