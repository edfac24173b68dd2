import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { Wording } from '@norvane/sdk/src/strings/Wording';
import { InputValidateUtil } from '@norvane/sdk/src/text/InputValidateUtil';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import type { ComponentProps } from 'react';
import { reportFailure, reportLate } from '../../shell/errors/reportFailure';
import { PasswordForm } from '../../shell/forms/PasswordForm';
import { localizationStrings, say } from '../../shell/strings/localizationStrings';

interface Props extends Pick<ComponentProps<typeof PasswordForm>, 'title' | 'isDone' | 'clickKeys'> {
  /** A reason to refuse a password without asking the cloud. */
  objection?: (password: string) => Wording | undefined;
  save: (password: string) => Promise<void>;
  /** Not called when the user has left the page by then. */
  onSaved: () => void;
  /** The tag under which a failure is logged. */
  tag: string;
}

/** Takes a new password for the account, and saves it. */
export function NewPasswordForm({ objection, save, onSaved, tag, ...form }: Props) {
  const { password_strong_tip } = useTexts(localizationStrings);
  const run = usePageTask(reportLate);

  async function confirm(password: string): Promise<void> {
    const isStrong = InputValidateUtil.checkPasswordFormat(password);
    const complaint = objection?.(password) ?? (isStrong ? undefined : say('u_pwd_error'));
    if (complaint) {
      useToastStore.getState().showToast(complaint);
      return;
    }
    try {
      await run(() => save(password));
    } catch (error) {
      reportFailure(tag, error);
      return;
    }
    onSaved();
  }

  return (
    <PasswordForm
      {...form}
      isNew
      tips={password_strong_tip}
      canBeOne={InputValidateUtil.checkNewPassword}
      onConfirm={confirm}
    />
  );
}
