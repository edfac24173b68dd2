/** True on a phone in landscape: above its keyboard, every bit of height counts. */
export const isLowWindow = (height: number): boolean => height < 400;
