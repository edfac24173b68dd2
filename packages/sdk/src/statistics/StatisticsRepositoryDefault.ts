import { AppSysBridge as host } from '../host/AppSysBridge';

type Params = Record<string, unknown>;

/** Sends usage statistics to the host. Callers needn't wait, and never see a failure. */
export class StatisticsRepositoryDefault {
  onClick(page: string, key: string, params: Params = {}): void {
    report(host?.eventCommonV2WithEventIDDict?.bind(host, page, key, params));
  }

  recordView(from: string, to: string, durationMs: number, params: Params = {}): void {
    report(host?.eventRecordView?.bind(host, from, to, durationMs, params));
  }
}

async function report(call: (() => unknown) | undefined): Promise<void> {
  if (!call) {
    console.debug('native unsupported.');
    return;
  }
  try {
    await call();
  } catch (error) {
    console.debug('StatisticsRepository', error);
  }
}
