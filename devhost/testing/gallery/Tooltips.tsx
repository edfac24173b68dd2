import type { TooltipAnchor } from '@norvane/ui/src/overlay/placeTooltip';
import { TooltipPostionType } from '@norvane/ui/src/overlay/placeTooltip';
import { Tooltip, TooltipType } from '@norvane/ui/src/overlay/Tooltip';
import { TooltipModal } from '@norvane/ui/src/overlay/TooltipModal';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import { samplePictures } from '@qxplugin/qxiot-sdk/src/ui/demos/samplePictures';
import { type ComponentProps, type ComponentRef, useRef, useState } from 'react';
import { Image, Pressable, View } from 'react-native';
import { Line } from './Line';
import { useTexts } from './texts';

type Look = Omit<ComponentProps<typeof TooltipModal>, 'anchor'>;

const { TooltipPostionTypeLeftRight: beside, TooltipPostionTypeTopBottom: below } = TooltipPostionType;

/** Two help icons at the ends of a row, each with a different kind of tooltip. The other kinds are shown below. */
export function Tooltips() {
  const texts = useTexts();
  const button = { onPress: () => {}, clickEvent: { key: 'gallery' } };
  const rich = {
    type: TooltipType.TooltipTypeRich,
    title: texts.security,
    text: texts.agree,
    primaryButton: { ...button, title: texts.remove },
    secondaryButton: { ...button, title: texts.cancel },
  };
  const picture = { image: samplePictures.evening, width: 120, height: 120 };
  const rows: Record<string, Look>[] = [
    { 'short, beside': { text: texts.language }, 'long, beside': { text: texts.agree } },
    {
      'rich, below': { ...rich, positionType: below },
      'wide, below': { ...rich, positionType: below, contentMaxWidth: 1000 },
    },
    {
      'image, beside': {
        ...rich,
        type: TooltipType.TooltipTypeRichImage,
        image: picture,
        positionType: beside,
      },
    },
  ];
  return (
    <View style={{ gap: 40, paddingHorizontal: 28 }}>
      {rows.map(row => (
        <Line key={Object.keys(row)[0]} style={{ justifyContent: 'space-between' }}>
          {Object.entries(row).map(([name, look]) => (
            <Help key={name} name={name} {...look} />
          ))}
        </Line>
      ))}
      <Line>
        <Tooltip visible type={TooltipType.TooltipTypeLoader} text={texts.update} />
      </Line>
      <Line>
        <Tooltip visible {...rich} type={TooltipType.TooltipTypeRichImage} image={picture} />
      </Line>
    </View>
  );
}

function Help({ name, ...look }: Look & { name: string }) {
  const icon = useUIThemeStore(state => state.theme.images.IcListInfo);
  const place = useRef<ComponentRef<typeof View>>(null);
  const [anchor, setAnchor] = useState<TooltipAnchor>();
  const open = () =>
    place.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));
  const close = () => setAnchor(undefined);
  const closing = (button: Look['primaryButton']) => button && { ...button, onPress: close };
  return (
    <Pressable ref={place} accessibilityLabel={name} onPress={open}>
      <Image source={icon} style={{ width: 14, height: 14 }} />
      {anchor && (
        <TooltipModal
          {...look}
          visible
          anchor={anchor}
          primaryButton={closing(look.primaryButton)}
          secondaryButton={closing(look.secondaryButton)}
          onRequestClose={close}
        />
      )}
    </Pressable>
  );
}
