/** The plug-ins: the name under which each registers itself, and the file that does so. */
export const plugins = {
  RoadTest: 'devhost/testing/RoadTest.tsx',
};
