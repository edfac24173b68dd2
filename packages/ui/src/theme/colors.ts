/** Each colour has a value, "#rrggbbaa", for each of the tables exported below, in their order. */
const colors = {
  Backgrounds: {
    Primary: ['#ffffffff', '#000000ff', '#ffffffff', '#000000ff'],
    Secondary: ['#f8f8fcff', '#000000ff', '#ebebefff', '#000000ff'],
    Tertiary: ['#ffffffff', '#1c1c1eff', '#ffffffff', '#242426ff'],
  },
  BackgroundsElevated: {
    Primary: ['#ffffffff', '#2c2c2eff', '#ffffffff', '#363638ff'],
    Secondary: ['#f2f2f7ff', '#1c1c1eff', '#ebebefff', '#242426ff'],
    Tertiary: ['#ffffffff', '#2c2c2eff', '#ffffffff', '#363638ff'],
  },
  Labels: {
    Primary: ['#000000ff', '#ffffffff', '#000000ff', '#ffffffff'],
    Secondary: ['#3c3c43cc', '#ebebf5cc', '#3c3c43e5', '#ebebf5d9'],
    Tertiary: ['#3c3c4399', '#ebebf599', '#3c3c43cc', '#ebebf5b2'],
    Quaternary: ['#3c3c434d', '#ebebf54d', '#3c3c43b2', '#ebebf58c'],
    Quinary: ['#3c3c432e', '#ebebf529', '#3c3c438c', '#ebebf566'],
    WhiteDark: ['#ffffffff', '#000000ff', '#ffffffff', '#000000ff'],
    WhiteWhite: ['#ffffffff', '#ffffffff', '#ffffffff', '#ffffffff'],
    White80White30: ['#ffffffcc', '#ffffff4d', '#ffffffcc', '#ffffff4d'],
  },
  Fills: {
    Primary: ['#78788033', '#7878805c', '#78788047', '#78788070'],
    Secondary: ['#78788029', '#78788052', '#7878803d', '#78788066'],
    Tertiary: ['#7878801f', '#7878803d', '#78788033', '#78788052'],
    Quaternary: ['#78788014', '#7878802e', '#78788029', '#78788042'],
    Quinary: ['#7878800a', '#7878801f', '#7878801f', '#7878803d'],
    SegmentedSelectionFill: ['#ffffffff', '#636366ff', '#ffffffff', '#636366ff'],
  },
  Separators: {
    Opaque: ['#c6c6c8ff', '#38383aff', '#c6c6c8ff', '#38383aff'],
    Nonopaque: ['#0000001f', '#ffffff2b', '#0000001f', '#ffffff2b'],
  },
  Grays: {
    Black: ['#000000ff', '#000000ff', '#000000ff', '#000000ff'],
    Gray: ['#8e8e93ff', '#8e8e93ff', '#6c6c70ff', '#aeaeb2ff'],
    Gray2: ['#aeaeb2ff', '#636366ff', '#aeaeb2ff', '#545456ff'],
    Gray3: ['#c7c7ccff', '#48484aff', '#c7c7cbff', '#444446ff'],
    Gray4: ['#d1d1d6ff', '#3a3a3cff', '#d1d1d5ff', '#363638ff'],
    Gray5: ['#e5e5eaff', '#2c2c2eff', '#e5e5e9ff', '#2c2c26ff'],
    Gray6: ['#f2f2f7ff', '#1c1c1eff', '#f2f2f6ff', '#000000ff'],
    White: ['#ffffffff', '#ffffffff', '#ffffffff', '#ffffffff'],
  },
  Accents: {
    Blue: ['#0088ffff', '#0091ffff', '#1e6ef4ff', '#5cb8ffff'],
    Green: ['#34c759ff', '#30d158ff', '#008932ff', '#4ae968ff'],
  },
  Functional: {
    Red: ['#ff383cff', '#ff4245ff', '#e9152dff', '#ff6165ff'],
    Orange: ['#ff8d28ff', '#ff9230ff', '#c55300ff', '#ffa056ff'],
    Green: ['#34c759ff', '#30d158ff', '#008932ff', '#4ae968ff'],
    BlueSecondaryLabel: ['#0088ff80', '#0091ff80', '#1e6ef480', '#5cb8ff80'],
    GreenSecondaryLabel: ['#34c75980', '#30d15880', '#00893280', '#4ae96880'],
    OrangeSecondaryLabel: ['#ff8d2880', '#ff923080', '#c5530080', '#ffa05680'],
    GreenTertiaryFill: ['#34c75933', '#30d15833', '#00893233', '#4ae96833'],
    OrangeTertiaryFill: ['#ff8d2833', '#ff923033', '#c5530033', '#ffa05633'],
    BlueTertiaryFill: ['#0088ff33', '#0091ff33', '#1e6ef433', '#5cb8ff33'],
    Blue: ['#0088ffff', '#0091ffff', '#1e6ef4ff', '#5cb8ffff'],
    RedSecondaryLabel: ['#ff383c80', '#ff424580', '#e9152d80', '#ff616580'],
    RedTertiaryFill: ['#ff383c33', '#ff424533', '#e9152d33', '#ff616533'],
    RedQuaternaryBG: ['#ff383c24', '#ff424524', '#e9152d24', '#ff616524'],
    OrangeQuaternaryBG: ['#ff8d2824', '#ff923024', '#c5530024', '#ffa05624'],
    GreenQuaternaryBG: ['#34c75924', '#30d15824', '#00893224', '#4ae96824'],
    BlueQuaternaryBG: ['#0088ff24', '#0091ff24', '#1e6ef424', '#5cb8ff24'],
  },
  Overlays: {
    Default: ['#0000004d', '#00000099', '#0000004d', '#00000099'],
  },
  LabelsVibrant: {
    Primary: ['#000000ff', '#ffffffff', '#000000ff', '#ffffffff'],
    Secondary: ['#636368ff', '#bcbcc3ff', '#333333ff', '#c8c8cfff'],
    Tertiary: ['#999999ff', '#999999ff', '#505055ff', '#a4a4abff'],
    Quaternary: ['#bfbfbfff', '#404040ff', '#77777bff', '#818186ff'],
    Quinary: ['#d9d9d9ff', '#262626ff', '#949498ff', '#5e5e62ff'],
  },
  FillsVibrant: {
    Primary: ['#ccccccff', '#333333ff', '#ccccccff', '#333333ff'],
    Secondary: ['#e0e0e0ff', '#1f1f1fff', '#e0e0e0ff', '#1f1f1fff'],
    Tertiary: ['#edededff', '#121212ff', '#edededff', '#121212ff'],
  },
  mower: {
    Gradient: {
      0: ['#70ffb500', '#70ffb500', '#70ffb500', '#70ffb500'],
      15: ['#70ffb526', '#70ffb533', '#70ffb533', '#70ffb533'],
      100: ['#f5f5f5ff', '#111111ff', '#f5f5f5ff', '#111111ff'],
      '': ['#aeeabdff', '#478557ff', '#478557ff', '#478557ff'],
    },
    map: {
      30: ['#ffffff4d', '#ffffff4d', '#ffffff4d', '#ffffff4d'],
      50: ['#ffffff80', '#ffffff80', '#ffffff80', '#ffffff80'],
      60: ['#ffffff99', '#ffffff29', '#ffffff99', '#ffffff29'],
      80: ['#ffffffcc', '#ffffffcc', '#ffffffcc', '#ffffffcc'],
      '': ['#8ac292ff', '#477461ff', '#8ac292ff', '#477461ff'],
    },
  },
} as const;

type Columns = readonly [light: string, dark: string, icLight: string, icDark: string];

type Column<Table> = Table extends Columns ? string : { readonly [Key in keyof Table]: Column<Table[Key]> };

export type ColorTable = Column<typeof colors>;

interface Groups {
  readonly [name: string]: Columns | Groups;
}

const column = (index: 0 | 1 | 2 | 3) => {
  const pick = (table: Groups): object =>
    Object.fromEntries(
      Object.entries(table).map(([key, entry]) => [key, isColumns(entry) ? entry[index] : pick(entry)]),
    );
  return pick(colors) as ColorTable;
};

const isColumns = (entry: Columns | Groups): entry is Columns => Array.isArray(entry);

export const colorsLight = column(0);
export const colorsDark = column(1);
export const colorsIcLight = column(2);
export const colorsIcDark = column(3);
