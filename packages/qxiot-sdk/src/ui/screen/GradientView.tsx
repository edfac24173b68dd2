import { View, type ViewProps } from 'react-native';

interface GradientViewProps extends ViewProps {
  colors: readonly string[];
  /** Where each colour stands, from 0 to 1. Evenly spread when not given. */
  locations?: readonly number[];
  /** As CSS names it, such as "to right" or "45deg". */
  direction?: string;
}

export function GradientView({
  colors,
  locations,
  direction = 'to bottom',
  style,
  ...viewProps
}: GradientViewProps) {
  const stops = colors.map((color, at) => {
    const location = locations?.[at];
    return location === undefined ? color : `${color} ${location * 100}%`;
  });
  return (
    <View
      {...viewProps}
      style={[
        { experimental_backgroundImage: `linear-gradient(${[direction, ...stops].join(', ')})` },
        style,
      ]}
    />
  );
}
