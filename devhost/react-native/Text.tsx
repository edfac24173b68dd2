import { type ComponentProps, useLayoutEffect, useRef } from 'react';
import * as Web from 'react-native-web';

type Props = ComponentProps<typeof Web.Text>;

function isCut(text: HTMLElement): boolean {
  const letters = document.createRange();
  letters.selectNodeContents(text);
  // Even a part of a pixel too much costs a line its end.
  const isTooWide = letters.getBoundingClientRect().width > text.getBoundingClientRect().width;
  return isTooWide || text.scrollHeight > text.clientHeight;
}

/** Makes its letters smaller where they find no room, if asked to as on a phone. */
export function Text({ adjustsFontSizeToFit, minimumFontScale, ...props }: Props) {
  return adjustsFontSizeToFit ? (
    <FittingText {...props} minimumFontScale={minimumFontScale} />
  ) : (
    <Web.Text {...props} />
  );
}

function FittingText({ minimumFontScale = 0.1, ...props }: Props) {
  const text = useRef<HTMLElement>(null);
  // Draws again when the room changes.
  Web.useWindowDimensions();
  useLayoutEffect(() => {
    const { fontSize = 14 } = Web.StyleSheet.flatten(props.style) ?? {};
    for (let size = fontSize; text.current && size >= fontSize * minimumFontScale; size -= 0.5) {
      text.current.style.fontSize = `${size}px`;
      if (!isCut(text.current)) return;
    }
  });
  return <Web.Text {...props} ref={text as never} />;
}
