import { create } from 'zustand';
import type { en } from '../../strings/en';
import { localizationStrings } from '../../strings/localizationStrings';
import { namePassChecker } from '../login/namePassChecker';
import { ForgetPasswordType } from './ForgetPasswordType';

interface ForgetPasswordState {
  type: ForgetPasswordType;
  username: string;
  agreementChecked: boolean;
  setType(type: ForgetPasswordType): void;
  onUserNameChanged(username: string): void;
  onUserNameClear(): void;
  onAgreementChecked(agreementChecked: boolean): void;
}

export const useForgetPasswordStore = create<ForgetPasswordState>()(set => ({
  type: ForgetPasswordType.Email,
  username: '',
  agreementChecked: false,
  setType: type => set({ type }),
  onUserNameChanged: username => set({ username }),
  onUserNameClear: () => set({ username: '' }),
  onAgreementChecked: agreementChecked => set({ agreementChecked }),
}));

const { Phone, Email, BindPhone, BindEmail } = ForgetPasswordType;

const descriptions: Record<ForgetPasswordType, keyof typeof en> = {
  [Phone]: 'forget_password_by_phone',
  [Email]: 'forget_password_by_email',
  [BindPhone]: 'bind_phone',
  [BindEmail]: 'bind_email',
};

export const isPhoneType = (type: ForgetPasswordType) => type === Phone || type === BindPhone;
export const isRecovery = (type: ForgetPasswordType) => type === Phone || type === Email;

export const isPhoneSelector = ({ type }: ForgetPasswordState) => isPhoneType(type);
export const descTextSelector = ({ type }: ForgetPasswordState) => localizationStrings[descriptions[type]];
export const btnDisableSelector =
  (dialCode: string) =>
  ({ type, username }: ForgetPasswordState) =>
    isPhoneType(type) ? namePassChecker.checkPhone(username, dialCode) : namePassChecker.checkEmail(username);
