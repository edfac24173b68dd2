type Handler = () => boolean | null | undefined;

interface BackKey {
  handlers: Handler[];
  /** What the open windows do, the latest last. */
  windows: (() => void)[];
  hasLeft: boolean;
}

declare global {
  interface Window {
    /** Kept on the page: bundled libraries bring a copy of this file along. */
    backKey?: BackKey;
  }
}

window.backKey ??= { handlers: [], windows: [], hasLeft: false };
const key = window.backKey;

/** Closes the plug-in, as the phone app would. */
export const leavePlugin = () => {
  key.hasLeft = true;
};

export const hasLeftPlugin = () => key.hasLeft;

/** Handlers are asked from the latest on. */
export function pressBackOfPage(): void {
  if (!key.handlers.toReversed().some(handler => handler())) leavePlugin();
}

/** The hardware key, which the latest window keeps to itself. Answers whether the plug-in is closed now. */
export function pressBack(): boolean {
  const press = key.windows.at(-1) ?? pressBackOfPage;
  press();
  return key.hasLeft;
}

/** Gives a window the key, until what it answers is called. */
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
