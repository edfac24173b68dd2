import { BlackCheckbox, BlueCheckbox, GreenCheckbox } from '@norvane/ui/src/controls/Checkbox';
import { MarkSize } from '@norvane/ui/src/controls/ChoiceMark';
import { BlueSwitch, GreenSwitch } from '@norvane/ui/src/controls/QXSwitch';
import { BlackRadio, BlueRadio, GreenRadio } from '@norvane/ui/src/controls/Radio';
import { View } from 'react-native';
import { Line } from './Line';
import { Sample } from './Sample';

const states = [
  { start: true },
  { start: false },
  { start: true, disabled: true },
  { start: false, disabled: true },
];
const marks = [...states, { start: true, size: MarkSize.Small }];

/** Each control in both states, enabled and disabled. */
export function Controls() {
  return (
    <View style={{ gap: 16 }}>
      {[BlueSwitch, GreenSwitch].map((Switch, row) => (
        <Line key={String(row)} style={{ gap: 16 }}>
          {states.map(({ start, disabled }) => (
            <Sample key={`${start}${disabled}`} start={start}>
              {(isOn, setIsOn) => (
                <Switch
                  value={isOn}
                  disabled={disabled}
                  onValueChange={{ onValueChange: setIsOn }}
                  accessibilityLabel="Data saver"
                />
              )}
            </Sample>
          ))}
        </Line>
      ))}
      {[BlueRadio, GreenRadio, BlackRadio, BlueCheckbox, GreenCheckbox, BlackCheckbox].map((Mark, row) => (
        <Line key={String(row)} style={{ gap: 16 }}>
          {marks.map(({ start, ...look }) => (
            <Sample key={JSON.stringify([start, look])} start={start}>
              {(isOn, setIsOn) => (
                <Mark {...look} selected={isOn} onPress={{ onPress: () => setIsOn(!isOn) }} />
              )}
            </Sample>
          ))}
        </Line>
      ))}
    </View>
  );
}
