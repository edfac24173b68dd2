import { formatString } from '@norvane/sdk/src/text/formatString';
import { create } from 'zustand';
import { localizationStrings } from '../../strings/localizationStrings';

/** Digits of a code. */
export const OTP_SIZE = 6;

const waitSeconds = 60;

interface VerifyCodeState {
  /** Seconds until a code can be requested again. */
  timeCount: number;
  isTimeCounting: boolean;
  intervalId?: ReturnType<typeof setInterval>;
  isCodeCheckError: boolean;
  codeErrorMsg?: string;
  startTimer(): void;
  stopTimer(): void;
  setIsCodeCheckError(isCodeCheckError: boolean): void;
  setCodeErrorMsg(codeErrorMsg?: string): void;
}

/** The countdown and the error of the code page. All code pages on the stack share them. */
export const useVerifyCodeStore = create<VerifyCodeState>()((set, get) => ({
  timeCount: 0,
  isTimeCounting: false,
  isCodeCheckError: false,
  startTimer() {
    get().stopTimer();
    const intervalId = setInterval(() => {
      const { timeCount, stopTimer } = get();
      if (timeCount > 0) set({ timeCount: timeCount - 1 });
      else stopTimer();
    }, 1000);
    set({ timeCount: waitSeconds, isTimeCounting: true, intervalId });
  },
  stopTimer() {
    const { intervalId } = get();
    if (intervalId !== undefined) clearInterval(intervalId);
    set({ isTimeCounting: false, intervalId: undefined });
  },
  setIsCodeCheckError: isCodeCheckError => set({ isCodeCheckError }),
  setCodeErrorMsg: codeErrorMsg => set({ codeErrorMsg }),
}));

export const loginBtnTextSelector = ({ isTimeCounting, timeCount }: VerifyCodeState) =>
  isTimeCounting ? `${localizationStrings.resend} (${timeCount}s)` : localizationStrings.resend_code;

export const loginBtnLabelSelector = ({ isTimeCounting, timeCount }: VerifyCodeState) =>
  isTimeCounting
    ? formatString(localizationStrings.a11y_resend_code, timeCount)
    : localizationStrings.resend_code;

export const loginBtnDisabledSelector = ({ isTimeCounting }: VerifyCodeState) => isTimeCounting;
