/** For what only the maker's own app can do. Device plug-ins get the bare text, which some compare or show. */
export const notOnMiApp = (): Promise<never> => Promise.reject('not support on MiApp');
