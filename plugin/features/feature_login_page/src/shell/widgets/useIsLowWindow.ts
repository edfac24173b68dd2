import { useWindowDimensions } from 'react-native';

/** True on a phone in landscape: above its keyboard, every bit of height counts. */
export const useIsLowWindow = (): boolean => useWindowDimensions().height < 400;
