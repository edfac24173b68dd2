import {
  ExtraSmallOutlinedButton,
  LargeOutlinedButton,
  MediumOutlinedButton,
  SmallOutlinedButton,
} from '@norvane/ui/src/buttons/OutlinedButton';
import {
  ExtraSmallPrimaryButton,
  LargePrimaryButton,
  MediumPrimaryButton,
  SmallPrimaryButton,
} from '@norvane/ui/src/buttons/PrimaryButton';
import {
  ExtraSmallSecondaryButton,
  LargeSecondaryButton,
  MediumSecondaryButton,
  SmallSecondaryButton,
} from '@norvane/ui/src/buttons/SecondaryButton';
import {
  ExtraSmallTextButton,
  LargeTextButton,
  MediumTextButton,
  SmallTextButton,
} from '@norvane/ui/src/buttons/TextButton';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import { View } from 'react-native';
import { Line } from './Line';
import { useTexts } from './texts';

const families = [
  [LargePrimaryButton, MediumPrimaryButton, SmallPrimaryButton, ExtraSmallPrimaryButton],
  [LargeSecondaryButton, MediumSecondaryButton, SmallSecondaryButton, ExtraSmallSecondaryButton],
  [LargeOutlinedButton, MediumOutlinedButton, SmallOutlinedButton, ExtraSmallOutlinedButton],
  [LargeTextButton, MediumTextButton, SmallTextButton, ExtraSmallTextButton],
] as const;

const press = { onPress: () => {}, clickEvent: { key: 'gallery' } };

export function Buttons() {
  const { confirm, cancel, remove } = useTexts();
  const { colors, images } = useUIThemeStore(state => state.theme);
  return families.map(sizes => {
    const [Large, Medium, Small] = sizes;
    const tintColor = Large === LargePrimaryButton ? colors.Labels.WhiteDark : colors.Labels.Primary;
    const icon = { iconSource: images.NavigationClose, iconStyle: { tintColor } };
    return (
      <View key={Large.name} style={{ gap: 8 }}>
        <Large {...press} title={confirm} />
        <Large {...press} title={confirm} disabled />
        <Line>
          <Large {...press} title={remove} isDanger containerStyle={{ flex: 1 }} />
          <Large {...press} title={remove} disabled isDanger containerStyle={{ flex: 1 }} />
        </Line>
        <Line>
          {sizes.slice(1).map(Size => (
            <Size key={Size.name} {...press} title={cancel} />
          ))}
        </Line>
        <Line>
          <Medium {...press} {...icon} title={cancel} />
          <Small {...press} {...icon} title={cancel} />
          <Medium {...press} {...icon} buttonAccessibilityProps={{ accessibilityLabel: confirm }} />
        </Line>
      </View>
    );
  });
}
