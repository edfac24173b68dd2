import { isAndroid } from '@norvane/sdk/src/platform/platform';

/** `scale('radius', [2, 4])` is `{ radius_2: 2, radius_4: 4 }`. */
const scale = <Name extends string, Step extends number>(name: Name, steps: Step[]) =>
  Object.fromEntries(steps.map(step => [`${name}_${step}`, step])) as {
    readonly [Value in Step as `${Name}_${Value}`]: Value;
  };

export const borderRadius = scale('radius', [2, 4, 8, 10, 12, 14, 16, 20, 24, 28, 32]);
export const fontSize = scale('fontSize', [10, 12, 14, 16, 18, 20, 24, 30, 38, 48]);
export const iconSize = scale('iconSize', [12, 14, 16, 18, 20, 24, 30, 38, 40, 48]);
export const lineHeight = scale('lineHeight', [12, 14, 16, 18, 20, 22, 24, 26, 28, 30, 38, 46, 58]);
export const spacing = scale(
  'spacing',
  [1, 2, 4, 5, 6, 8, 10, 12, 13, 14, 15, 16, 20, 21, 22, 24, 26, 28, 30, 34, 32, 40, 44, 50, 60],
);

/** Android draws its system font in named weights only. */
export const fontWeight = isAndroid()
  ? ({ light: '200', regular: 'normal', medium: 'bold', bold: 'bold' } as const)
  : ({ light: '200', regular: '400', medium: '500', bold: '600' } as const);

/** The greatest width and height of a dialog or sheet. */
export const MaxScreenWidth = 440;
export const MaxDialogHeight = 600;
