import type { CloudRequest } from './CloudRequest';
import type { World } from './World';

/** An uploaded file. The log of requests only shows its name. */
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

/** The files in a field, which may hold none, one or several. */
export const uploadsIn = (field: unknown) => [field].flat().filter(value => value instanceof Upload);

/** Stores a picture and returns its address. */
export function publish({ world, files }: CloudRequest, picture: Upload): string {
  world.uploads.push(picture);
  return `${files}/uploads/${world.uploads.length}`;
}

/** The picture at an address that `publish` returned. */
export function uploadAt(place: string, { uploads }: World): Upload | undefined {
  const [, number] = /^files\/uploads\/(\d+)$/.exec(place) ?? [];
  return uploads[Number(number) - 1];
}
