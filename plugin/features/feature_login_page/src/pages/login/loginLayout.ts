interface Situation {
  windowHeight: number;
  /** In Korea, the consents take more room. */
  isKorea: boolean;
  /** True when the form gets too close to the bar with the other methods. */
  isCompact: boolean;
  isPasswordMode: boolean;
}

/** A distance between `least` and `most`, which grows with the room in the window. */
const growing = (room: number, least: number, most: number) => Math.min(Math.max(room, 0) + least, most);

/** The distances on the sign-in page, which get smaller in low windows. */
export function loginLayout({ windowHeight: height, isKorea, isCompact, isPasswordMode }: Situation) {
  const consentTop = isKorea ? (isPasswordMode ? growing(height - 830, 8, 48) : 48) : 40;
  if (!isKorea && !isCompact) {
    return { welcomeTop: 144, tabsTop: 56, methodsBottom: 89, tipBottom: 48, consentTop };
  }
  const [methods, tip] = isKorea && isCompact ? [29, 8] : [69, 28];
  return {
    welcomeTop: growing(height - 780, 94, 144),
    tabsTop: growing(height - 740, 16, 56),
    methodsBottom: growing(height - 870, methods, 89),
    tipBottom: growing(height - 870, tip, 48),
    consentTop,
  };
}

/**
 * Whether the window may need the compact layout. Then the fields can't be placed before the height of everything below
 * them is known.
 */
export const mayBeCompact = (windowHeight: number, isPasswordMode: boolean) =>
  windowHeight < (isPasswordMode ? 780 : 690);
