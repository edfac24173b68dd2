type Handler = () => boolean | null | undefined;

interface BackKey {
  handlers: Handler[];
  hasLeft: boolean;
}

declare global {
  interface Window {
    /** Kept on the page: bundled libraries bring a copy of this file along. */
    backKey?: BackKey;
  }
}

window.backKey ??= { handlers: [], hasLeft: false };
const key = window.backKey;

/** Closes the plug-in, as the phone app would. */
export const leavePlugin = () => {
  key.hasLeft = true;
};

export const hasLeftPlugin = () => key.hasLeft;

/** The hardware key: handlers are asked from the latest on. Answers whether the plug-in is closed now. */
export function pressBack(): boolean {
  if (!key.handlers.toReversed().some(handler => handler())) leavePlugin();
  return key.hasLeft;
}

export const BackHandler = {
  addEventListener(_event: 'hardwareBackPress', handler: Handler) {
    key.handlers.push(handler);
    return {
      remove() {
        const at = key.handlers.lastIndexOf(handler);
        if (at >= 0) key.handlers.splice(at, 1);
      },
    };
  },
  exitApp: leavePlugin,
};
