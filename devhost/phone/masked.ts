const secret = /token|password|authorization|sign|qxiot|jwt|code$|^x-/i;

/** A call's arguments as text, without what signs somebody in. */
export function masked(value: unknown): string {
  return JSON.stringify(value, (name, member) => {
    if (secret.test(name) && typeof member !== 'number') return '•••';
    // Records often travel as JSON text, with the same secrets inside.
    if (typeof member === 'string' && /^[{[]/.test(member)) return JSON.parse(masked(JSON.parse(member)));
    return member;
  });
}
