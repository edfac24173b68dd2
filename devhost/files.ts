import { HostRefusal } from './hostModule';

/** The files that the phone app has downloaded or taken from the album, by path. */
export const files = new Map<string, Blob>();

export function fileAt(path: string): Blob {
  const file = files.get(path);
  if (!file) throw new HostRefusal(404, `There is no file ${path}`);
  return file;
}

interface PhoneFile {
  uri: string;
  type: string;
  name: string;
}

const isPhoneFile = (value: unknown): value is PhoneFile =>
  typeof value === 'object' && value !== null && !(value instanceof Blob) && 'uri' in value;

/** React Native's forms take a file as a record with its path, so this replaces the browser's class. */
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
