type Handler = () => boolean | null | undefined;

interface BackKey {
  handlers: Handler[];
  /** The handlers of the open windows, the latest last. */
  windows: (() => void)[];
  hasLeft: boolean;
}

declare global {
  interface Window {
    /** Stored on the window, because bundled libraries have their own copy of this module. */
    backKey?: BackKey;
  }
}

window.backKey ??= { handlers: [], windows: [], hasLeft: false };
const key = window.backKey;

/** Marks the plug-in as closed. */
export const leavePlugin = () => {
  key.hasLeft = true;
};

export const hasLeftPlugin = () => key.hasLeft;

/** Calls the page's handlers in reverse order until one handles the back key. */
export function pressBackOfPage(): void {
  if (!key.handlers.toReversed().some(handler => handler())) leavePlugin();
}

/** Presses the back key. An open window handles it alone. Returns whether the plug-in is closed now. */
export function pressBack(): boolean {
  const press = key.windows.at(-1) ?? pressBackOfPage;
  press();
  return key.hasLeft;
}

/** Sends the back key to a window only, until the returned function is called. */
export function takeBackKey(press: () => void): () => void {
  key.windows.push(press);
  return () => {
    const at = key.windows.lastIndexOf(press);
    if (at >= 0) key.windows.splice(at, 1);
  };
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
