import { StyleLib } from './StyleLib';

/** The colours of the segmented control that a plug-in can set. */
const settable = [
  'titleColor',
  'subtitleColor',
  'itemNormalColor',
  'itemSelectedColor',
  'indicatorBackgroundColor',
] as const;

type SettableColors = Partial<Record<(typeof settable)[number], string>>;

class SegmentControlStyles {
  private chosen: SettableColors = {};

  /** The theme's colours, except for those that were set. */
  get segmentControlStyle() {
    const { system, text, component } = StyleLib.color;
    return {
      titleColor: text.level2,
      subtitleColor: system.basic.highlight,
      itemNormalColor: text.level3,
      itemSelectedColor: text.level1,
      indicatorBackgroundColor: system.background.selector,
      backgroundColor: component.level4,
      waringColor: system.basic.warning,
      ...this.chosen,
    };
  }

  /** Colours that are missing or empty stay as they are. */
  setSegmentControlStyle(style: SettableColors = {}) {
    for (const name of settable) if (style[name]) this.chosen[name] = style[name];
  }
}

export const StyleManager = new SegmentControlStyles();
