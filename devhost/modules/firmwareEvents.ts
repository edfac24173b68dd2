import type { OtaStatusInfo } from '../../packages/sdk/src/firmware/otaRecords';
import { emitToPlugin } from '../emitToPlugin';
import { askIotApi } from '../requestCloud';

let watch: ReturnType<typeof setInterval> | undefined;

/** Tells the plug-in of each step that the device's update takes. */
export function watchFirmware(duid: string): void {
  stopWatchingFirmware();
  let told: string | undefined;
  const thisWatch = setInterval(async () => {
    const [info] = await askIotApi<OtaStatusInfo[]>(`/ota/firmware/upgrade/status?duids=${duid}`).catch(
      () => [],
    );
    if (!info || watch !== thisWatch) return;
    const { status, progress, errMsg, errCode } = info.upgradeStatusResponse;
    const step = `${status} ${progress}`;
    // The first look only finds out where the device stands.
    if (told !== undefined && told !== step) {
      const params = { duid, status, progress: Number(progress), errMsg, errorCode: errCode };
      emitToPlugin('otaUpgradeEvent', { params });
    }
    told = step;
  }, 250);
  watch = thisWatch;
}

export function stopWatchingFirmware(): void {
  clearInterval(watch);
  watch = undefined;
}
