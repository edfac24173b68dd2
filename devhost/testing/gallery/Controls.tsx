import { BlackCheckbox, BlueCheckbox, GreenCheckbox } from '@norvane/ui/src/controls/Checkbox';
import { MarkSize } from '@norvane/ui/src/controls/ChoiceMark';
import { BlueSwitch, GreenSwitch } from '@norvane/ui/src/controls/QXSwitch';
import { BlackRadio, BlueRadio, GreenRadio } from '@norvane/ui/src/controls/Radio';
import { useState } from 'react';
import { View } from 'react-native';

const states = [
  { disabled: false, flipped: false },
  { disabled: false, flipped: true },
  { disabled: true, flipped: false },
  { disabled: true, flipped: true },
];

/** Each control in both states, enabled and disabled. */
export function Controls() {
  const [isOn, setIsOn] = useState(true);
  const onPress = { onPress: () => setIsOn(!isOn) };
  return (
    <View style={{ gap: 16 }}>
      {[BlueSwitch, GreenSwitch].map((Switch, row) => (
        <View key={String(row)} style={{ flexDirection: 'row', gap: 16 }}>
          {states.map(({ disabled, flipped }) => (
            <Switch
              key={`${disabled}${flipped}`}
              value={isOn !== flipped}
              disabled={disabled}
              onValueChange={{ onValueChange: value => setIsOn(value !== flipped) }}
              accessibilityLabel="Data saver"
            />
          ))}
        </View>
      ))}
      {[BlueRadio, GreenRadio, BlackRadio, BlueCheckbox, GreenCheckbox, BlackCheckbox].map((Mark, row) => (
        <View key={String(row)} style={{ flexDirection: 'row', gap: 16, alignItems: 'center' }}>
          {states.map(({ disabled, flipped }) => (
            <Mark
              key={`${disabled}${flipped}`}
              selected={isOn !== flipped}
              disabled={disabled}
              onPress={onPress}
            />
          ))}
          <Mark selected={isOn} size={MarkSize.Small} onPress={onPress} />
        </View>
      ))}
    </View>
  );
}
