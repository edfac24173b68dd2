/*
 * Holds the text of a command while a developer edits it, and hands it to `onSend` as typed. It
 * neither parses the text nor closes itself: both are left to the caller, which can so keep the
 * dialog open after a failure.
 */
import { GlobalTextInput } from '@norvane/ui/src/input/GlobalTextInput';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useColors } from '../../../shell/theme/ThemeStore';
import { InputDialog } from '../InputDialog';
import { monospaced } from '../monospaced';
import { exampleCommand } from './useDataPoints';

interface Props {
  visible: boolean;
  onClose: () => void;
  onSend: (command: string) => void;
}

/** Asks for a command that is sent to the device, and keeps it for the next time. */
export function CommandDialog({ visible, onClose, onSend }: Props) {
  const { pageMainTextColor, pageMainLightTextColor, updateBorder } = useColors();
  // Lives here rather than with the caller, so the text outlasts hiding by `visible` and is lost
  // only on unmounting. It starts as the example, which can be sent without typing.
  const [command, setCommand] = useState(exampleCommand);
  return (
    <InputDialog
      visible={visible}
      title="发送DP命令"
      content={`请输入DP命令格式，例如: ${exampleCommand}`}
      confirmTitle="发送"
      onConfirm={() => onSend(command)}
      onClose={onClose}
    >
      <GlobalTextInput
        accessibilityLabel="DP命令"
        value={command}
        onChangeText={setCommand}
        placeholder={exampleCommand}
        placeholderTextColor={pageMainLightTextColor}
        multiline
        numberOfLines={4}
        autoCapitalize="none"
        autoCorrect={false}
        style={[monospaced, styles.field, { color: pageMainTextColor, borderColor: updateBorder }]}
      />
    </InputDialog>
  );
}

/**
 * The field's height is 4 * 18 + 24 = 96: four lines and the padding of 12 above and below.
 */
const styles = StyleSheet.create({
  field: {
    height: 4 * monospaced.lineHeight + 24,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    textAlign: 'left',
    textAlignVertical: 'top',
  },
});
