import * as palettes from '@norvane/sdk/src/common/palettes';

export const colorsLight = {
  ...palettes.colorsLight,
  system: {
    ...palettes.colorsLight.system,
    basic: { ...palettes.colorsLight.system.basic, highlight: '#007AFF' },
  },
};

export const colorsDark: typeof colorsLight = {
  ...palettes.colorsDark,
  system: {
    ...palettes.colorsDark.system,
    basic: { ...palettes.colorsDark.system.basic, highlight: '#0A84FF' },
  },
  text: { ...palettes.colorsDark.text, level2: '#EBEBF5E6' },
};
