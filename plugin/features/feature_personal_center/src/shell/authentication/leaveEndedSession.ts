import { closePlugin } from '@norvane/sdk/src/host/AppSysBridge';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { signOut } from './signOut';

/** For requests with which the cloud ends the session: signs the phone out as well, or at least closes the plug-in. */
export async function leaveEndedSession(): Promise<void> {
  try {
    await signOut();
  } catch (error) {
    QXLog.error('leaveEndedSession', error);
    await closePlugin();
  }
}
