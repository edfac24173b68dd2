/**
 * Values on which the phone app and the cloud have to agree. They run in different programs, so both import this file.
 */
export const agreed = {
  /** How many characters are moved from the start of a sign key to its end to get the encryption key. */
  signKeyRotation: 5,
  digestKey: 'stand-in digest key',
};
