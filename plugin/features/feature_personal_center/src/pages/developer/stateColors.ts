/** Used in the light and in the dark theme alike. */
export const stateColors = {
  green: '#4CAF50',
  red: '#FF5252',
  orange: '#FF9800',
  blue: '#2196F3',
};
