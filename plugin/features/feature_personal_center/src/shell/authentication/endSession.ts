import { closePlugin } from '@norvane/sdk/src/host/AppSysBridge';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { asShownUser } from '@norvane/sdk/src/session/asShownUser';
import { markSession } from '@norvane/sdk/src/session/markSession';
import { signOut } from './signOut';

/**
 * Sends a request with which the cloud ends the session. Then signs the phone out as well, or at least closes the plug-in.
 * `tell` gets the reason when the request fails, also when the user has left the page by then: otherwise they would take
 * it for done. Whoever has signed in meanwhile isn't told.
 */
export async function endSession(
  request: () => Promise<unknown>,
  tell: (error: unknown) => void,
): Promise<void> {
  const isSameUser = markSession();
  try {
    await asShownUser(request);
  } catch (error) {
    if (isSameUser()) tell(error);
    else QXLog.error('endSession', error);
    return;
  }
  try {
    await signOut(isSameUser);
  } catch (error) {
    QXLog.error('endSession', error);
    await closePlugin();
  }
}
