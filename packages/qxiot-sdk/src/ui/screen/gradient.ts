import type { ViewStyle } from 'react-native';

export interface Gradient {
  colors: readonly string[];
  /** The position of each colour, from 0 to 1. By default, they are spread evenly. */
  locations?: readonly number[];
  /** As CSS names it, such as "to right" or "45deg". */
  direction?: string;
}

/** The style of a view with a colour gradient as its background. */
export function gradient({ colors, locations, direction = 'to bottom' }: Gradient): ViewStyle {
  const stops = colors.map((color, at) => {
    const location = locations?.[at];
    return location === undefined ? color : `${color} ${location * 100}%`;
  });
  return { experimental_backgroundImage: `linear-gradient(${[direction, ...stops].join(', ')})` };
}
