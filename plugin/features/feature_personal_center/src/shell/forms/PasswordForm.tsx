import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { FocusHandle } from '@norvane/ui/src/input/InputView';
import { PasswordInputView } from '@norvane/ui/src/input/PasswordInputView';
import { submittedByReturn } from '@norvane/ui/src/input/submittedByReturn';
import { useLateFocus } from '@norvane/ui/src/input/useLateFocus';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { localizationStrings } from '../strings/localizationStrings';
import { FormPage } from './FormPage';

interface Props {
  title: string;
  tips?: string;
  isNew?: boolean;
  /** Whether the text can be a password: only then the button can be pressed. */
  canBeOne: (password: string) => boolean;
  /** The password was saved: the button stays disabled. */
  isDone: boolean;
  onConfirm: (password: string) => void;
  clickKeys: { confirm: string; clear: string; mask: string };
}

/** A page that asks for a password, and forgets it as soon as another one covers it. */
export function PasswordForm({ title, tips, isNew, canBeOne, isDone, onConfirm, clickKeys }: Props) {
  const { u_confirm } = useTexts(localizationStrings);
  const [password, setPassword] = useState('');
  const [isMasked, setIsMasked] = useState(true);
  const field = useLateFocus<FocusHandle>();
  const isReady = !isDone && canBeOne(password);
  const confirm = () => onConfirm(password);
  useFocusEffect(
    useCallback(
      () => () => {
        setPassword('');
        setIsMasked(true);
      },
      [],
    ),
  );
  return (
    <FormPage
      title={title}
      button={{
        title: u_confirm,
        disabled: !isReady,
        onPress: confirm,
        clickEvent: { key: clickKeys.confirm },
      }}
    >
      <PasswordInputView
        ref={field}
        {...submittedByReturn(confirm, isReady)}
        password={password}
        onPasswordChanged={setPassword}
        onPasswordClear={() => setPassword('')}
        passwordClearClickEvent={{ key: clickKeys.clear }}
        passwordMasked={isMasked}
        onPasswordMaskSwitch={() => setIsMasked(!isMasked)}
        passwordMaskSwitchClickEvent={{ key: clickKeys.mask }}
        autoComplete={isNew ? 'new-password' : undefined}
        tips={tips}
      />
    </FormPage>
  );
}
