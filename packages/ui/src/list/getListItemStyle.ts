import type { ListItemProps } from './ListItemProps';

/** The parts that a row shows beside its title. */
export enum ListItemStyle {
  Standard = 'Standard',
  WithIcon = 'WithIcon',
  WithExplain = 'WithExplain',
  WithIconAndExplain = 'WithIconAndExplain',
}

export function getListItemStyle({ iconSource, explain }: ListItemProps): ListItemStyle {
  if (iconSource) return explain ? ListItemStyle.WithIconAndExplain : ListItemStyle.WithIcon;
  return explain ? ListItemStyle.WithExplain : ListItemStyle.Standard;
}
