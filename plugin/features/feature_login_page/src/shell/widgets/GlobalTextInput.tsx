import { Text } from '@norvane/sdk/src/common/Text';
import { isIOS } from '@norvane/sdk/src/platform/platform';
import { type Ref, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { useThemeStore } from '../theme/useThemeStore';

/**
 * The text field of all sign-in pages. A return key that leads to the next field keeps the keyboard open. A hint that
 * finds no room is written smaller.
 */
export function GlobalTextInput({ style, onLayout, ...props }: TextInputProps & { ref?: Ref<TextInput> }) {
  const colour = useThemeStore(store => store.theme.colors.system.basic.primary);
  const { value, placeholder = '' } = props;
  const { fontSize = 14 } = StyleSheet.flatten(style) ?? {};
  const [room, setRoom] = useState(0);
  const [measured, setMeasured] = useState({ hint: '', width: 0 });
  // Letters don't shrink quite evenly.
  const hintSize = Math.floor((fontSize * (room - 2)) / measured.width);
  const isHintCut = !value && measured.hint === placeholder && room > 0 && measured.width > room;
  return (
    <>
      <TextInput
        cursorColor={colour}
        // An iPhone draws the cursor in the colour of the selection; elsewhere that would hide the selected text.
        selectionColor={isIOS() ? colour : undefined}
        submitBehavior={props.returnKeyType === 'next' ? 'submit' : undefined}
        {...props}
        style={[style, isHintCut && { fontSize: hintSize }]}
        onLayout={event => {
          setRoom(event.nativeEvent.layout.width);
          onLayout?.(event);
        }}
      />
      {measured.hint !== placeholder && (
        <View aria-hidden style={styles.ruler}>
          <Text
            style={{ fontSize }}
            onLayout={({ nativeEvent }) =>
              setMeasured({ hint: placeholder, width: Math.ceil(nativeEvent.layout.width) })
            }
          >
            {placeholder}
          </Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // Wide enough for any hint on one line.
  ruler: { position: 'absolute', width: 1000, alignItems: 'flex-start', opacity: 0, pointerEvents: 'none' },
});
