import { Text } from '@norvane/sdk/src/common/Text';
import { TextField } from '@norvane/sdk/src/common/TextField';
import { type Ref, useState } from 'react';
import { StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';
import { useThemeStore } from '../theme/useThemeStore';

/** The text field of all sign-in pages. A placeholder that doesn't fit gets a smaller font. */
export function GlobalTextInput({ style, onLayout, ...props }: TextInputProps & { ref?: Ref<TextInput> }) {
  const colour = useThemeStore(store => store.theme.colors.system.basic.primary);
  const { value, placeholder = '' } = props;
  const { fontSize = 14 } = StyleSheet.flatten(style) ?? {};
  const [room, setRoom] = useState(0);
  const [measured, setMeasured] = useState({ hint: '', width: 0 });
  // Slightly smaller than calculated, because letters don't shrink evenly.
  const hintSize = Math.floor((fontSize * (room - 2)) / measured.width);
  const isHintCut = !value && measured.hint === placeholder && room > 0 && measured.width > room;
  return (
    <>
      <TextField
        {...props}
        accent={colour}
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
  // Wide enough for any placeholder on one line.
  ruler: { position: 'absolute', width: 1000, alignItems: 'flex-start', opacity: 0, pointerEvents: 'none' },
});
