export type ContentAlignment = 'top' | 'flex-start' | 'bottom' | 'flex-end' | 'center';

/** What a panel at the top keeps free above itself. */
export const spaceAbove = 34;

/** Where a modal's content stands, from top to bottom. */
export function placement(alignment?: ContentAlignment): 'flex-start' | 'center' | 'flex-end' {
  if (alignment === 'top' || alignment === 'flex-start') return 'flex-start';
  if (alignment === 'bottom' || alignment === 'flex-end') return 'flex-end';
  return 'center';
}
