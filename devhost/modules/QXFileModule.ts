import { base64 } from '@scure/base';
import type { QXFileModuleSpec } from '../../packages/sdk/src/host/QXFileModule';
import { files } from '../files';
import { HostRefusal, type Implementation } from '../hostModule';

export const QXFileModule: Implementation<QXFileModuleSpec> = {
  async downloadFile(url, fileName) {
    const answer = await fetch(url);
    if (!answer.ok) throw new HostRefusal(answer.status, 'The file is not there');
    const path = `/downloads/${fileName}`;
    files.set(path, await answer.blob());
    return { path };
  },
  async readFileAsBase64(path) {
    const file = files.get(path);
    if (!file) throw new HostRefusal(404, `There is no file ${path}`);
    return base64.encode(new Uint8Array(await file.arrayBuffer()));
  },
};
