/** Vite makes this module from `plugin/plugins.js`. */
declare module 'virtual:programs' {
  export const programs: Record<string, () => Promise<unknown>>;
}
