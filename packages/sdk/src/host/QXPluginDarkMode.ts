import { tableModule } from '../platform/modules';

export type ColorModel = 'default' | 'dark' | 'light';

export interface QXPluginDarkModeSpec {
  readonly colorScheme?: string;
  getColorScheme(): Promise<string>;
  /** "default" follows the system. */
  getColorModel?(): Promise<ColorModel> | undefined;
  setColorModel(mode: ColorModel): unknown;
  /** 1 is the home page with several cards. */
  getCardStyle?(): Promise<0 | 1>;
  setCardStyle?(style: 0 | 1): unknown;
}

export const QXPluginDarkMode = tableModule<QXPluginDarkModeSpec>('QXPluginDarkMode', ['harmony', 'other']);
