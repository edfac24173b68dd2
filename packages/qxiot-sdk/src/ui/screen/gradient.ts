import type { ViewStyle } from 'react-native';

export interface Gradient {
  colors: readonly string[];
  /** Where each colour stands, from 0 to 1. Evenly spread when not given. */
  locations?: readonly number[];
  /** As CSS names it, such as "to right" or "45deg". */
  direction?: string;
}

/** The style of a view whose background runs through several colours. */
export function gradient({ colors, locations, direction = 'to bottom' }: Gradient): ViewStyle {
  const stops = colors.map((color, at) => {
    const location = locations?.[at];
    return location === undefined ? color : `${color} ${location * 100}%`;
  });
  return { experimental_backgroundImage: `linear-gradient(${[direction, ...stops].join(', ')})` };
}
