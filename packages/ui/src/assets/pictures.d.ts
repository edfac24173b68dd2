/** An imported picture. The bundler picks the file for the density of the screen. */
declare module '*.png' {
  const picture: import('react-native').ImageRequireSource;
  export default picture;
}
