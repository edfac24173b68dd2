/** The plug-ins by the name under which each registers itself. */
export const plugins: Record<string, () => Promise<unknown>> = {
  RoadTest: () => import('./testing/RoadTest'),
};
