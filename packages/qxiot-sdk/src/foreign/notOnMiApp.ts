/** For what only the maker's own app can do. */
export const notOnMiApp = async (): Promise<never> => {
  throw new Error('not support on MiApp');
};
