interface Size {
  width: number;
  height: number;
}

/** The control that a tooltip explains, in screen coordinates. */
export interface TooltipAnchor extends Size {
  x: number;
  y: number;
}

export enum TooltipPostionType {
  TooltipPostionTypeLeftRight = 'left-right',
  TooltipPostionTypeTopBottom = 'top-bottom',
}

interface TooltipSurroundings {
  anchor: TooltipAnchor;
  positionType: TooltipPostionType;
  screen: Size;
  insets: { top: number; bottom: number; left: number; right: number };
  /** The size of the tooltip; zero until it has been laid out. */
  card: Size;
}

interface TooltipPlacement {
  left: number;
  top: number;
  /** Set when the card is too wide for its place: it has to take this width. */
  forcedWidth?: number;
  arrow: { left: number; top: number; turn: '0deg' | '90deg' | '180deg' | '270deg' };
}

/** The arrow's picture points down. */
export const arrowSize = { width: 24, height: 6 };

const margin = 16;

/** Places a tooltip on the side of its control where the screen has more room. */
export function placeTooltip({
  anchor,
  positionType,
  screen,
  insets,
  card,
}: TooltipSurroundings): TooltipPlacement {
  const centre = { x: anchor.x + anchor.width / 2, y: anchor.y + anchor.height / 2 };
  const inLeftHalf = centre.x < screen.width / 2;
  const inUpperHalf = centre.y < screen.height / 2;

  const leftmost = insets.left + margin;
  const rightmost = screen.width - insets.right - margin;

  const startingAt = (left: number) => {
    const room = rightmost - left;
    return { left, forcedWidth: card.width > room ? room : undefined };
  };
  const endingAt = (right: number) => {
    const room = right - leftmost;
    return {
      left: Math.max(right - card.width, leftmost),
      forcedWidth: card.width > room ? room : undefined,
    };
  };

  if (positionType === TooltipPostionType.TooltipPostionTypeTopBottom) {
    const arrowTop = inUpperHalf ? anchor.y + anchor.height + margin : anchor.y - margin - arrowSize.height;
    return {
      ...(inLeftHalf
        ? startingAt(Math.max(centre.x - card.width / 2, leftmost))
        : endingAt(Math.min(centre.x + card.width / 2, rightmost))),
      top: inUpperHalf ? arrowTop + arrowSize.height : arrowTop - card.height,
      arrow: {
        left: centre.x - arrowSize.width / 2,
        top: arrowTop,
        turn: inUpperHalf ? '180deg' : '0deg',
      },
    };
  }

  // The arrow is rotated about its centre, so its box reaches 9 points beyond the visible arrow on both sides. To the
  // left of the control, the visible arrow also begins one point inside the card.
  const start = anchor.x + anchor.width + margin;
  const end = anchor.x - margin;
  const top = inUpperHalf
    ? Math.max(insets.top, centre.y - card.height / 2)
    : Math.min(screen.height - insets.bottom, centre.y + card.height / 2) - card.height;
  return {
    ...(inLeftHalf ? startingAt(start + arrowSize.height) : endingAt(end - arrowSize.height)),
    top,
    arrow: {
      left: inLeftHalf ? start - 9 : end - 16,
      top: centre.y - arrowSize.height / 2,
      turn: inLeftHalf ? '90deg' : '270deg',
    },
  };
}
