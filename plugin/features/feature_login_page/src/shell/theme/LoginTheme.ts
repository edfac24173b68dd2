import { Styles } from '@norvane/sdk/src/common/Styles';
import { spinner } from '@norvane/ui/src/feedback/spinner';
import * as darkImages from './darkImages';
import * as lightImages from './lightImages';

export interface LoginTheme {
  colors: typeof Styles.colorsLight;
  images: typeof lightImages;
  lotties: { Loading: ReturnType<typeof spinner> };
  textStyle: typeof Styles.textStyle;
}

const { colorsLight, colorsDark, textStyle } = Styles;

export const lightTheme: LoginTheme = {
  colors: colorsLight,
  images: lightImages,
  lotties: { Loading: spinner(colorsLight.component.level5) },
  textStyle,
};

export const darkTheme: LoginTheme = {
  colors: colorsDark,
  images: darkImages,
  lotties: { Loading: spinner(colorsDark.component.level5) },
  textStyle,
};
