import type { ColorTable } from '../theme/colors';

/** The colour of a button that can be pressed, and that of a disabled one. */
type Shades = readonly [enabled: string, disabled: string];

interface ButtonLook {
  title: Shades;
  fill?: Shades;
  border?: Shades;
}

export type ButtonFamily = 'primary' | 'secondary' | 'outlined' | 'text';

/** The colours of all buttons, also of those for actions that destroy something. */
export function buttonLooks({
  Labels,
  Fills,
  Separators,
  Functional,
}: ColorTable): Record<ButtonFamily | `${ButtonFamily}Danger`, ButtonLook> {
  const black: Shades = [Labels.Primary, Labels.Quaternary];
  const red: Shades = [Functional.Red, Functional.RedSecondaryLabel];
  const tint: Shades = [Fills.Quaternary, Fills.Quaternary];
  const line: Shades = [Separators.Opaque, Separators.Opaque];
  return {
    primary: { title: [Labels.WhiteDark, Labels.Quaternary], fill: [Labels.Primary, Fills.Quaternary] },
    primaryDanger: {
      title: [Labels.WhiteWhite, Labels.White80White30],
      fill: [Functional.Red, Functional.RedTertiaryFill],
    },
    secondary: { title: black, fill: tint },
    secondaryDanger: { title: red, fill: tint },
    outlined: { title: black, border: line },
    outlinedDanger: { title: red, border: red },
    text: { title: black },
    textDanger: { title: red },
  };
}
