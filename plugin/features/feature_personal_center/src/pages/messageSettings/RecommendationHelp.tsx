import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { type TooltipAnchor, TooltipPostionType } from '@norvane/ui/src/overlay/placeTooltip';
import { TooltipType } from '@norvane/ui/src/overlay/Tooltip';
import { TooltipModal } from '@norvane/ui/src/overlay/TooltipModal';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import { type ComponentRef, useRef, useState } from 'react';
import { Image, View } from 'react-native';
import { fromScreenTop } from '../../shell/overlays/fromScreenTop';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useImages } from '../../shell/theme/ThemeStore';

/** Explains the consent to events and promotions. */
export function RecommendationHelp() {
  const { a11y_explain, u_product_service_recommendation_desc } = useTexts(localizationStrings);
  const { help } = useImages();
  const icon = useRef<ComponentRef<typeof View>>(null);
  const [anchor, setAnchor] = useState<TooltipAnchor>();
  return (
    <>
      <QXTouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={a11y_explain}
        hitSlop={15}
        onPress={() =>
          icon.current?.measureInWindow((x, y) => setAnchor({ x, y: fromScreenTop(y), ...size }))
        }
      >
        <View ref={icon} collapsable={false}>
          <Image source={help} style={size} />
        </View>
      </QXTouchableOpacity>
      {anchor && (
        <TooltipModal
          visible
          type={TooltipType.TooltipTypeRich}
          positionType={TooltipPostionType.TooltipPostionTypeTopBottom}
          text={u_product_service_recommendation_desc}
          contentMaxWidth={1000}
          anchor={anchor}
          onRequestClose={() => setAnchor(undefined)}
        />
      )}
    </>
  );
}

const size = { width: 14, height: 14 };
