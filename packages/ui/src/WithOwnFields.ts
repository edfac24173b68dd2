/** A record that callers may give further fields, which the kit ignores. */
export type WithOwnFields<Fields> = Fields | (Fields & Record<string, unknown>);
