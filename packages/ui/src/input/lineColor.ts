import type { ColorTable } from '../theme/colors';

/** The line under a field or a cell: an error counts more than the focus. */
export function lineColor({ Functional, Labels }: ColorTable, isFocused: boolean, errorTips = ''): string {
  if (errorTips) return Functional.Red;
  return isFocused ? Labels.Primary : Labels.Quaternary;
}
