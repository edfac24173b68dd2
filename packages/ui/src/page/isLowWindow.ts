/** True on all turned phones: above the keyboard, every bit of height counts. */
export const isLowWindow = (height: number): boolean => height < 480;
