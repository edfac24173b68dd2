import { useEffect, useEffectEvent } from 'react';
import { createStore, useStore } from 'zustand';
import type { CustomErrorCode } from '../errors/clientErrorCodes';
import { createCustomErrorByMessage } from '../errors/QXApiExecption';
import type { AFSCallback } from './CaptchaResult';

export interface ShownCaptcha {
  /** Tells an outcome. The dialog stays open. */
  callback: AFSCallback;
  /** Closes the dialog and tells the outcome. */
  close: AFSCallback;
}

/** Tells the owner of a mounted dialog, and stands for that dialog. */
type TellVisible = (isVisible: boolean) => void;

const defaultTag = 'DEFAULT_KEY';

/**
 * Makes one kind of captcha: `show` shows it from anywhere, in the dialog that a plug-in's root has mounted, and `useShown`
 * tells that dialog what to show. A captcha that is replaced, or still open when its plug-in ends, counts as cancelled.
 */
export function captchaDialog<Captcha extends object>(errorCode: CustomErrorCode) {
  const store = createStore<{ shown?: Captcha & ShownCaptcha; tellVisible?: TellVisible }>(() => ({}));
  /** By tag. A root mounts a single dialog, without a tag. */
  const dialogs = new Map<string, TellVisible>();

  /** Returns a function that cancels this captcha, and does nothing once the captcha is closed. */
  function show(captcha: Captcha, callback: AFSCallback, tag = defaultTag): () => void {
    const tellVisible = dialogs.get(tag);
    if (!tellVisible) {
      callback(false, null, createCustomErrorByMessage('No captcha is mounted', errorCode));
      return () => {};
    }
    const close: AFSCallback = (...outcome) => {
      store.setState({ shown: undefined });
      tellVisible(false);
      callback(...outcome);
    };
    const { shown: replaced } = store.getState();
    const shown = { ...captcha, callback, close };
    store.setState({ shown, tellVisible });
    tellVisible(true);
    replaced?.callback(false, null, null);
    return () => {
      if (store.getState().shown === shown) close(false, null, null);
    };
  }

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each kind, when its module loads.
  function useShown(tag = defaultTag, onVisibleChange?: (isVisible: boolean) => void) {
    const tellVisible = useEffectEvent((isVisible: boolean) => onVisibleChange?.(isVisible));
    useEffect(() => {
      dialogs.set(tag, tellVisible);
      return () => {
        // This start of the plug-in can end after the next one has mounted its own dialog, and shown a captcha there.
        if (dialogs.get(tag) === tellVisible) dialogs.delete(tag);
        const open = store.getState();
        if (open.tellVisible === tellVisible) open.shown?.close(false, null, null);
      };
    }, [tag]);
    return useStore(store, ({ shown }) => shown);
  }

  return { show, useShown };
}
