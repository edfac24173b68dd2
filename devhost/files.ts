import { base64 } from '@scure/base';

/** Files that the phone app downloaded or took from the album, by their path. */
export const files = new Map<string, Blob>();

/** The picture that a person picks from the album: each time one of another colour. */
export async function pickPicture(): Promise<{ path: string; imageBase64: string }> {
  const canvas = new OffscreenCanvas(600, 800);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The album is closed');
  context.fillStyle = `hsl(${Math.random() * 360} 60% 60%)`;
  context.fillRect(0, 0, canvas.width, canvas.height);
  const picture = await canvas.convertToBlob({ type: 'image/jpeg' });
  const path = `/album/${files.size + 1}.jpg`;
  files.set(path, picture);
  const data = base64.encode(new Uint8Array(await picture.arrayBuffer()));
  return { path, imageBase64: `data:image/jpeg;base64,${data}` };
}

interface PhoneFile {
  uri: string;
  type: string;
  name: string;
}

const isPhoneFile = (value: unknown): value is PhoneFile =>
  typeof value === 'object' && value !== null && !(value instanceof Blob) && 'uri' in value;

/** Phones take a file in a form as a record of its place. */
window.FormData = class extends FormData {
  override append(name: string, value: unknown, fileName?: string): void {
    if (!isPhoneFile(value)) {
      if (value instanceof Blob) super.append(name, value, fileName);
      else super.append(name, String(value));
      return;
    }
    const file = files.get(value.uri.replace('file://', ''));
    if (!file) throw new Error(`The phone has no file ${value.uri}`);
    super.append(name, new Blob([file], { type: value.type }), value.name);
  }
};
