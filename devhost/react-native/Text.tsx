import { type ComponentProps, useEffect, useRef } from 'react';
import * as Web from 'react-native-web';
import { scaledFont } from './scaledFont';

type Props = ComponentProps<typeof Web.Text>;

function isCut(text: HTMLElement): boolean {
  const letters = document.createRange();
  letters.selectNodeContents(text);
  // Even a part of a pixel too much costs a line its end.
  const isTooWide = letters.getBoundingClientRect().width > text.getBoundingClientRect().width;
  return isTooWide || text.scrollHeight > text.clientHeight;
}

/** What a finger opens, a keyboard opens too. */
const pressedByKey = {
  onKeyDown({ key, currentTarget }: KeyboardEvent) {
    if (key === 'Enter' && currentTarget instanceof HTMLElement) currentTarget.click();
  },
};

/** Makes its letters smaller where they find no room, if asked to as on a phone. */
export function Text({ adjustsFontSizeToFit, minimumFontScale, ...given }: Props) {
  const props = { ...(given.onPress && pressedByKey), ...given, style: scaledFont(given) };
  return adjustsFontSizeToFit ? (
    <FittingText {...props} minimumFontScale={minimumFontScale} />
  ) : (
    <Web.Text {...props} />
  );
}

function FittingText({ minimumFontScale = 0.1, ...props }: Props) {
  const text = useRef<HTMLElement>(null);
  const isSmaller = useRef(false);
  // Draws again when the room changes.
  Web.useWindowDimensions();
  useEffect(() => {
    const element = text.current;
    if (!element) return;
    const { fontSize = 14 } = Web.StyleSheet.flatten(props.style) ?? {};
    let size = fontSize;
    const resize = () => {
      element.style.fontSize = `${size}px`;
    };
    // Most texts fit as they are. They are only looked at, once the page is laid out: each change lays it out anew.
    if (isSmaller.current) resize();
    while (size - 0.5 >= fontSize * minimumFontScale && isCut(element)) {
      size -= 0.5;
      resize();
    }
    isSmaller.current = size < fontSize;
  });
  return <Web.Text {...props} ref={text as never} />;
}
