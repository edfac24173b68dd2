/** What the phone app and the cloud agree on. They run apart, so both read it from here. */
export const agreed = {
  /** How many characters of a sign key move to its end before it encrypts. */
  signKeyRotation: 5,
  digestKey: 'stand-in digest key',
};
