import { QXAppSysModule } from '@norvane/sdk/src/host/QXAppSysModule';
import { QXAppSysTurboModule } from '@norvane/sdk/src/host/QXAppSysTurboModule';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { isHarmony } from '@norvane/sdk/src/platform/platform';

let ofHarmony: number | undefined;

/** Gates features by the age of the phone app. 0 while it can't tell: then all of them stay off. */
export async function getApiLevel(): Promise<number> {
  if (!isHarmony()) return QXAppSysModule?.apiLevel ?? 0;
  if (ofHarmony === undefined) {
    const constants = await attempt(
      'getNativeConstants',
      Promise.resolve(QXAppSysTurboModule?.getNativeConstants?.()),
    );
    ofHarmony = constants?.apiLevel;
  }
  return ofHarmony ?? 0;
}
