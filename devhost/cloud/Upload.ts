import type { CloudRequest } from './CloudRequest';
import type { World } from './World';

/** A file that came with a request. The log of requests only names it. */
export class Upload {
  constructor(
    private readonly name: string,
    readonly type: string,
    readonly body: Buffer,
  ) {}

  toJSON() {
    return { file: this.name };
  }
}

/** The files of a field that may hold none, one or several. */
export const uploadsIn = (field: unknown) => [field].flat().filter(value => value instanceof Upload);

/** Keeps a picture, and answers the address under which it is served from now on. */
export function publish({ world, files }: CloudRequest, picture: Upload): string {
  world.uploads.push(picture);
  return `${files}/uploads/${world.uploads.length}`;
}

/** The picture behind such an address. */
export function uploadAt(place: string, { uploads }: World): Upload | undefined {
  const [, number] = /^files\/uploads\/(\d+)$/.exec(place) ?? [];
  return uploads[Number(number) - 1];
}
