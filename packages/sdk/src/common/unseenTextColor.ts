/**
 * For texts that nobody shall see. "transparent" is 0, which Android and HarmonyOS take for no colour: they draw such
 * texts in black.
 */
export const unseenTextColor = '#00000100';
