import type { RegionTreeNode } from './MallRemoteSource';

/** The mall's id of the country whose cities users choose from. */
const countryId = '4496';

/** The provinces in the mall's list of regions. */
export const provincesIn = (tree: RegionTreeNode[]): RegionTreeNode[] =>
  tree.filter(({ id }) => String(id) === countryId).flatMap(country => country.regions ?? []);
