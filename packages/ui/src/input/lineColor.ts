import type { ColorTable } from '../theme/colors';

/** The colour of the line below a field or a cell. An error takes precedence over the focus. */
export function lineColor({ Functional, Labels }: ColorTable, isFocused: boolean, errorTips = ''): string {
  if (errorTips) return Functional.Red;
  return isFocused ? Labels.Primary : Labels.Quaternary;
}
