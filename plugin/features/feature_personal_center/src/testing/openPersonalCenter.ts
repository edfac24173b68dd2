import type { Host } from '@norvane/devhost/host';
import { openScreen } from '@norvane/devhost/testing/openScreen';
import type { PhoneOptions } from '@norvane/devhost/testing/phone';

/** Opens the personal center of a user. `name` is the page to begin with. */
export const openPersonalCenter = (options: PhoneOptions = {}, prepare?: (host: Host) => void) =>
  openScreen('ProfilePage', { signedIn: '1', ...options }, prepare);
