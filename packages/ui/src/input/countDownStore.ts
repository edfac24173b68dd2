import { commonLocalizationStrings as strings } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { fillIn } from '@norvane/sdk/src/text/fillIn';
import { create, type StoreApi } from 'zustand';
import { countedDown, countFrom, waitSeconds } from './countedDown';

interface CountDown {
  /** Seconds left. */
  timeCount: number;
  isTimeCounting: boolean;
  /** True until the first code has been sent. */
  isFirstTimeCounting: boolean;
  isStopTimeCounting: boolean;
  intervalId?: ReturnType<typeof setInterval>;
}

interface CountDownState extends CountDown {
  startTimer(): void;
  stopTimer(): void;
  clearCountDownStore(): void;
  /** The present title of the button that sends a code. */
  getCodeTitle(): string;
}

const fresh: CountDown = {
  timeCount: 0,
  isTimeCounting: false,
  isFirstTimeCounting: true,
  isStopTimeCounting: false,
  intervalId: undefined,
};

function cancel({ intervalId }: CountDown): void {
  if (intervalId !== undefined) clearInterval(intervalId);
}

/**
 * Counts the seconds until another code can be requested. The whole plug-in shares it, so it goes on when the page
 * changes.
 */
export const useCountDown = create<CountDownState>()((set, get) => ({
  ...fresh,
  startTimer() {
    cancel(get());
    let count = countFrom(waitSeconds);
    const intervalId = setInterval(() => {
      count = countedDown(count);
      if (count.seconds > 0) set({ timeCount: count.seconds });
      else get().stopTimer();
    }, 1000);
    set({
      timeCount: waitSeconds,
      isTimeCounting: true,
      isFirstTimeCounting: false,
      isStopTimeCounting: false,
      intervalId,
    });
  },
  stopTimer() {
    cancel(get());
    set({ isTimeCounting: false, isStopTimeCounting: true, intervalId: undefined });
  },
  clearCountDownStore() {
    cancel(get());
    set(fresh);
  },
  getCodeTitle() {
    const { isFirstTimeCounting, isTimeCounting, timeCount } = get();
    if (isFirstTimeCounting) return strings.auth_get_code;
    if (isTimeCounting) return fillIn(strings.auth_get_code_countdown, timeCount);
    return strings.auth_reget_code;
  },
}));

/** The same store for code that draws nothing. */
export const countDownStore: StoreApi<CountDownState> = useCountDown;
