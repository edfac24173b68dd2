import type { HostCall } from '../hostModule';

const hidden = '•••';
const secretNames = /token|password|authorization|sign|qxiot|jwt|^(auth)?code$|^x-/i;

/** Methods whose second argument is a key. */
const takesKey = ['apiCodecBase64', 'apiCodecString', 'createOtaDevice', 'subscription'];

/** The arguments of a call as text. Tokens, passwords and keys are hidden. */
export function shownArguments({ method, args }: HostCall): string {
  const shown = args.map((argument, at) =>
    at === 1 && takesKey.includes(method) ? hidden : masked(argument),
  );
  return shown.join(', ');
}

const masked = (value: unknown): string =>
  JSON.stringify(value, (name, member) => {
    if (secretNames.test(name) && typeof member !== 'number') return hidden;
    return typeof member === 'string' ? maskedText(member) : member;
  }) ?? '';

/** Records are often sent as JSON text, sometimes after a path. Secrets in them are hidden too. */
function maskedText(text: string): unknown {
  const [, before = '', json] = /^([^{[]*)([{[].*)$/s.exec(text) ?? [];
  // The seed of a sign key is in the address.
  if (!json) return text.replace(/([?&]s=)[^&]*/, `$1${hidden}`);
  try {
    const record = masked(JSON.parse(json));
    return before ? before + record : JSON.parse(record);
  } catch {
    return text;
  }
}
