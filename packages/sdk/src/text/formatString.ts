/** Fills "{0}", "{1}" … with the values in their order. What has no value stays. */
export const formatString = (template: string, ...values: unknown[]): string =>
  template.replace(/\{(\d+)\}/g, (placeholder, index) => {
    const value: unknown = Reflect.get(values, index);
    return value === undefined ? placeholder : String(value);
  });
