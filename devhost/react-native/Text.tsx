import { type ComponentProps, useEffect, useRef } from 'react';
import * as Web from 'react-native-web';
import { scaledFont } from './scaledFont';

type Props = ComponentProps<typeof Web.Text>;

function isCut(text: HTMLElement): boolean {
  const letters = document.createRange();
  letters.selectNodeContents(text);
  // Even a fraction of a pixel too much cuts off the end of a line.
  const isTooWide = letters.getBoundingClientRect().width > text.getBoundingClientRect().width;
  return isTooWide || text.scrollHeight > text.clientHeight;
}

/** Texts that can be pressed also react to the Enter key. */
const pressedByKey = {
  onKeyDown({ key, currentTarget }: KeyboardEvent) {
    if (key === 'Enter' && currentTarget instanceof HTMLElement) currentTarget.click();
  },
};

/** Supports `adjustsFontSizeToFit`, which reduces the font size when the text doesn't fit. */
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
  // Renders again when the window changes its size.
  Web.useWindowDimensions();
  useEffect(() => {
    const element = text.current;
    if (!element) return;
    const { fontSize = 14 } = Web.StyleSheet.flatten(props.style) ?? {};
    let size = fontSize;
    const resize = () => {
      element.style.fontSize = `${size}px`;
    };
    // Most texts fit. So the size is only changed if necessary, because each change causes a new layout.
    if (isSmaller.current) resize();
    while (size - 0.5 >= fontSize * minimumFontScale && isCut(element)) {
      size -= 0.5;
      resize();
    }
    isSmaller.current = size < fontSize;
  });
  return <Web.Text {...props} ref={text as never} />;
}
