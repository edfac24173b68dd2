import { closePlugin } from '@norvane/sdk/src/host/AppSysBridge';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { signOut } from './signOut';

/** The cloud has ended the session with what the user asked for, whatever becomes of it on the phone. */
export async function leaveEndedSession(): Promise<void> {
  try {
    await signOut();
  } catch (error) {
    QXLog.error('leaveEndedSession', error);
    await closePlugin();
  }
}
