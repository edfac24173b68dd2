interface Situation {
  windowHeight: number;
  /** Korea asks for more consents, which take more room. */
  isKorea: boolean;
  /** The form and the bar of other methods have come too close. */
  isCompact: boolean;
  isPasswordMode: boolean;
}

/** Between both bounds, growing with the window beyond a height that has room for the lower one. */
const growing = (room: number, least: number, most: number) => Math.min(Math.max(room, 0) + least, most);

/** The distances by which the sign-in page fits small windows. */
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

/** Whether the window is so low that the fields can only be placed together with what follows them, in any language. */
export const mayBeCompact = (windowHeight: number, isPasswordMode: boolean) =>
  windowHeight < (isPasswordMode ? 780 : 690);
