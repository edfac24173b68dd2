export interface SliderRange {
  min: number;
  max: number;
  step: number;
}

/** How far along the range a value stands, from 0 to 1. */
export const fractionOf = (value: number, { min, max }: SliderRange): number => (value - min) / (max - min);

/** For rounding errors: (0.3 - 0) / 0.1 is a little less than 3 in JavaScript. */
const tolerance = 1e-6;

/** The value of the last step that is not beyond this part of the range. */
export function valueAt(fraction: number, { min, max, step }: SliderRange): number {
  const steps = (max - min) / step;
  const index = Math.floor(Math.min(Math.max(fraction, 0), 1) * steps + tolerance);
  return Number((min + step * index).toFixed(Math.max(decimalsOf(step), decimalsOf(min))));
}

/** How many digits a number has after the decimal point. JavaScript writes small numbers like 1e-7. */
function decimalsOf(value: number): number {
  const [digits = '', exponent = '0'] = String(value).split('e');
  return Math.max(0, (digits.split('.')[1]?.length ?? 0) - Number(exponent));
}
