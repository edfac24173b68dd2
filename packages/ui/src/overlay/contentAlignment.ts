export type ContentAlignment = 'top' | 'flex-start' | 'bottom' | 'flex-end' | 'center';

/** The space above a panel at the top of the screen. */
export const spaceAbove = 34;

/** The vertical position of a modal's content, as a value for `justifyContent`. */
export function placement(alignment?: ContentAlignment): 'flex-start' | 'center' | 'flex-end' {
  if (alignment === 'top' || alignment === 'flex-start') return 'flex-start';
  if (alignment === 'bottom' || alignment === 'flex-end') return 'flex-end';
  return 'center';
}
