import { attempt } from '../log/attempt';
import { isAndroid, isIOS } from '../platform/platform';
import { QXAppSysModule } from './QXAppSysModule';
import { QXAppSysTurboModule } from './QXAppSysTurboModule';

/** By its level the phone app tells what it can do. One that doesn't say has 0. */
export async function getApiLevel(): Promise<number> {
  if (isIOS() || isAndroid()) return QXAppSysModule?.apiLevel ?? 0;
  const constants = await attempt(
    'getApiLevel',
    Promise.resolve(QXAppSysTurboModule?.getNativeConstants?.()),
  );
  return constants?.apiLevel ?? 0;
}
