export const colorsLight = {
  btnDisable: '#007AFF80',
  blackOverlay: '#0000004D',
  system: {
    basic: {
      primary: '#007AFF',
      error: '#FF3B30',
      warning: '#FF9500',
      hint: '#34C759',
    },
    background: {
      primary: '#FFFFFF',
      component: '#F2F2F7',
      card: '#FFFFFF',
      blockComponent: '#F2F2F7',
      blockCard: '#FFFFFF',
      modal: '#FFFFFF',
      selector: '#FFFFFF',
    },
  },
  text: {
    level1: '#000000E5',
    level2: '#3C3C43CC',
    level3: '#3C3C4399',
    level4: '#3C3C434D',
    level5: '#3C3C432E',
    level6: '#3C3C431F',
    level7: '#FFFFFF',
  },
  component: {
    level1: '#78788033',
    level2: '#78788029',
    level3: '#7676801F',
    level4: '#74748014',
    level5: '#000000',
    level6: '#FFFFFF',
    level7: '#FFFFFF',
  },
  seperator: {
    line: '#3C3C4333',
    stripe: ['#FFFFFFB2', '#1414140D'],
  },
  modalMask: {
    thin: '#00000033',
    light: '#00000066',
    regular: '#00000099',
    thick: '#000000CC',
  },
  customDatePicker: {
    titleColor: '#4a4a4a',
  },
};

export const colorsDark: typeof colorsLight = {
  btnDisable: '#007AFF80',
  blackOverlay: '#0000004D',
  system: {
    basic: {
      primary: '#0A84FF',
      error: '#FF453A',
      warning: '#FF9F0A',
      hint: '#30D158',
    },
    background: {
      primary: '#000000',
      component: '#000000',
      card: '#1C1C1E',
      blockComponent: '#1C1C1E',
      blockCard: '#2C2C2E',
      modal: '#1E1E1E',
      selector: '#636366',
    },
  },
  text: {
    level1: '#FFFFFF',
    level2: '#EBEBF5E5',
    level3: '#EBEBF599',
    level4: '#EBEBF54D',
    level5: '#EBEBF52E',
    level6: '#EBEBF51F',
    level7: '#000000E5',
  },
  component: {
    level1: '#7878805C',
    level2: '#78788052',
    level3: '#7676803D',
    level4: '#7474802E',
    level5: '#FFFFFF',
    level6: '#7676803C',
    level7: '#000000',
  },
  seperator: {
    line: '#545458CC',
    stripe: ['#000000B2', '#14141426'],
  },
  modalMask: {
    thin: '#00000066',
    light: '#00000099',
    regular: '#000000B2',
    thick: '#000000E5',
  },
  customDatePicker: {
    titleColor: '#D1D1D1',
  },
};
