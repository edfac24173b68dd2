import { View, type ViewProps } from 'react-native';
import { type Gradient, gradient } from './gradient';

export const GradientView = ({ colors, locations, direction, style, ...viewProps }: ViewProps & Gradient) => (
  <View {...viewProps} style={[gradient({ colors, locations, direction }), style]} />
);
