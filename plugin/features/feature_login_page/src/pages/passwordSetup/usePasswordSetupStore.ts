import { InputValidateUtil } from '@norvane/sdk/src/text/InputValidateUtil';
import { create } from 'zustand';

interface PasswordSetupState {
  password: string;
  passwordMasked: boolean;
  btnSubmitDisable: boolean;
  onPasswordChanged(password: string): void;
  onPasswordClear(): void;
  onPasswordMaskSwitch(): void;
}

export const usePasswordSetupStore = create<PasswordSetupState>()((set, get) => ({
  password: '',
  passwordMasked: true,
  btnSubmitDisable: true,
  onPasswordChanged: password =>
    set({ password, btnSubmitDisable: !InputValidateUtil.checkNewPassword(password) }),
  onPasswordClear: () => set({ password: '', btnSubmitDisable: true }),
  onPasswordMaskSwitch: () => set({ passwordMasked: !get().passwordMasked }),
}));
