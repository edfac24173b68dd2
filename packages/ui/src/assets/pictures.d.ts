/** A required picture, in the density of the screen. */
declare module '*.png' {
  const picture: import('react-native').ImageRequireSource;
  export default picture;
}
