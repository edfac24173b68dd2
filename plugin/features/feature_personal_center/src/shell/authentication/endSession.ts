import { closePlugin } from '@norvane/sdk/src/host/AppSysBridge';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { asShownUser } from '@norvane/sdk/src/session/asShownUser';
import { markSession } from '@norvane/sdk/src/session/signedInUser';
import { signOut } from './signOut';

/** Sends a request with which the cloud ends the session. Then signs the phone out as well, or at least closes the plug-in. */
export async function endSession(request: () => Promise<unknown>): Promise<void> {
  const isSameUser = markSession();
  await asShownUser(request);
  try {
    await signOut(isSameUser);
  } catch (error) {
    QXLog.error('endSession', error);
    await closePlugin();
  }
}
