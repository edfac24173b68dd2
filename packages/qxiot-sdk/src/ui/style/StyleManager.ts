import { StyleLib } from './StyleLib';

/** Those colours of the segmented control that a plug-in can choose. */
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

  /** Colours of the theme, but for those that were set. */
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

  /** Leaves what isn't given, or is empty, as it was. */
  setSegmentControlStyle(style: Partial<SegmentControlColors> = {}) {
    for (const name of settable) if (style[name]) this.chosen[name] = style[name];
  }
}

export const StyleManager = new SegmentControlStyles();
