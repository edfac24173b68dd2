import { StyleLib } from './StyleLib';

/** The colours of the segmented control that a plug-in can set. */
interface SegmentControlColors {
  titleColor: string;
  subtitleColor: string;
  itemNormalColor: string;
  itemSelectedColor: string;
  indicatorBackgroundColor: string;
}

const settable = [
  'titleColor',
  'subtitleColor',
  'itemNormalColor',
  'itemSelectedColor',
  'indicatorBackgroundColor',
] as const;

class SegmentControlStyles {
  private chosen: Partial<SegmentControlColors> = {};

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
  setSegmentControlStyle(style: Partial<SegmentControlColors> = {}) {
    for (const name of settable) if (style[name]) this.chosen[name] = style[name];
  }
}

export const StyleManager = new SegmentControlStyles();
