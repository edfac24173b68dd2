import { getAccountRepository } from '@norvane/sdk/src/composition/getAccountRepository';
import { QXLog } from '@norvane/sdk/src/log/QXLog';

/** Whether the phone's carrier can sign the user in now. */
export async function isOnePassAvailable(): Promise<boolean> {
  try {
    return await getAccountRepository().checkOnepassAvailable();
  } catch (error) {
    QXLog.info('isOnePassAvailable', error);
    return false;
  }
}
