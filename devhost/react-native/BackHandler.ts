type Handler = () => boolean | null | undefined;

interface BackKey {
  handlers: Handler[];
  hasLeft: boolean;
}

declare global {
  interface Window {
    /** Stored on the window, because bundled libraries have their own copy of this module. */
    backKey?: BackKey;
  }
}

window.backKey ??= { handlers: [], hasLeft: false };
const key = window.backKey;

/** Marks the plug-in as closed. */
export const leavePlugin = () => {
  key.hasLeft = true;
};

export const hasLeftPlugin = () => key.hasLeft;

/**
 * Presses the back key. The handlers are called in reverse order until one handles it. Returns whether the plug-in is
 * closed now.
 */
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
