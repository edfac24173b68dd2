import { QXAppSysModule } from '@norvane/sdk/src/host/QXAppSysModule';

export interface InternalBugReport {
  title: string;
  module: string;
  model: string;
  summary: string;
  detail: string;
  occurTime: unknown;
  deviceInfo: unknown;
  filePaths: string[];
  cleanUpRecord: boolean;
}

/** Reports a bug that a tester has found. */
export async function sendBugToZentao(report: InternalBugReport): Promise<void> {
  const { title, module, model, summary, detail, occurTime, deviceInfo, filePaths, cleanUpRecord } = report;
  await QXAppSysModule?.fileInternalBug?.(
    title,
    module,
    model,
    summary,
    detail,
    occurTime,
    deviceInfo,
    filePaths,
    cleanUpRecord,
  );
}
