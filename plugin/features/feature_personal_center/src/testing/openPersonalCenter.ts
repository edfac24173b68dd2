import type { Host } from '@norvane/devhost/host';
import { openScreen } from '@norvane/devhost/testing/openScreen';
import type { PhoneOptions } from '@norvane/devhost/testing/phone';

/**
 * Opens the personal center on the page `name`. Unless `signedIn` names somebody else, the user is Robin, whose devices
 * stand in `devhost/cloud/appliances.ts`.
 */
export const openPersonalCenter = (options: PhoneOptions = {}, prepare?: (host: Host) => void) =>
  openScreen('ProfilePage', { signedIn: '1', ...options }, prepare);
