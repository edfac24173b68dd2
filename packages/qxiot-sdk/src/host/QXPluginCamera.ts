import { hostContract } from '@norvane/sdk/src/host/hostContract';
import { quick } from '@norvane/sdk/src/limits/limits';
import { tableModule } from '@norvane/sdk/src/platform/modules';

export const QXPluginCamera = hostContract(
  tableModule<{ getQRCodeImageBase64?(value: unknown): Promise<unknown> }>('QXPluginCamera'),
  { getQRCodeImageBase64: quick },
);
