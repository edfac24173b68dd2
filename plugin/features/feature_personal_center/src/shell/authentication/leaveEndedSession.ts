import { closePlugin } from '@norvane/sdk/src/host/AppSysBridge';
import { logFailure } from '../errors/logFailure';
import { signOut } from './signOut';

/** The cloud has ended the session with what the user asked for, whatever becomes of it on the phone. */
export async function leaveEndedSession(): Promise<void> {
  try {
    await signOut();
  } catch (error) {
    logFailure('leaveEndedSession', error);
    await closePlugin();
  }
}
