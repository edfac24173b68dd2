import type { NativeModule } from 'react-native';
import { needed, quick } from '../limits/limits';
import { tableModule } from '../platform/modules';
import { hostContract } from './hostContract';

export type ColorModel = 'default' | 'dark' | 'light';

/** The phone app's appearance. This module also emits "themeDidChange". */
export interface QXPluginDarkModeSpec extends NativeModule {
  readonly colorScheme?: string;
  getColorScheme(): Promise<string>;
  /** "default" means that the app follows the phone's appearance. */
  getColorModel?(): Promise<ColorModel> | undefined;
  setColorModel(mode: ColorModel): Promise<void>;
  /** 1 or true stands for a home page with several cards. */
  getCardStyle?(): Promise<0 | 1 | boolean>;
  setCardStyle?(style: 0 | 1): Promise<void>;
}

export const QXPluginDarkMode = hostContract(
  tableModule<QXPluginDarkModeSpec>('QXPluginDarkMode', ['harmony', 'other']),
  {
    getColorScheme: { ...quick, isText: true },
    getColorModel: { ...needed, isText: true },
    setColorModel: needed,
    getCardStyle: needed,
    setCardStyle: needed,
  },
);
