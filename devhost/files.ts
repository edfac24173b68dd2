/** Files that the phone app downloaded or took from the album, by their path. */
export const files = new Map<string, Blob>();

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
