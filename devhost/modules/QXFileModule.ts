import { base64 } from '@scure/base';
import type { QXFileModuleSpec } from '../../packages/sdk/src/host/QXFileModule';
import { fileAt, files } from '../files';
import { HostRefusal, type Implementation, takes } from '../hostModule';

export async function downloadFile(url: string, fileName: string): Promise<{ path: string }> {
  const answer = await fetch(url);
  if (!answer.ok) throw new HostRefusal(answer.status, 'The file is not there');
  const path = `/downloads/${fileName}`;
  files.set(path, await answer.blob());
  return { path };
}

export const QXFileModule: Implementation<QXFileModuleSpec> = {
  downloadFile: takes(3, downloadFile),
  readFileAsBase64: takes(1, async path => base64.encode(new Uint8Array(await fileAt(path).arrayBuffer()))),
};
