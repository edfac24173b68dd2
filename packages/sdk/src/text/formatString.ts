/** Replaces "{0}", "{1}" … by the values. Placeholders without a value stay. */
export const formatString = (template: string, ...values: unknown[]): string =>
  template.replace(/\{(\d+)\}/g, (placeholder, index) => {
    const value: unknown = Reflect.get(values, index);
    return value === undefined ? placeholder : String(value);
  });
