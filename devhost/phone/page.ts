import { type Cloud, cloudOf } from '../cloudOf';
import type { Host } from '../host';
import { type Memory, memoryOf } from '../memory';
import type { Session } from '../session';

export const find = <Found extends Element = HTMLElement>(selector: string) =>
  document.querySelector(selector) as Found;

export const frame = find<HTMLIFrameElement & { prepareHost?: (host: Host) => void }>('iframe');
export const form = find<HTMLFormElement>('form#phone');

/** Selects and text areas are read like inputs here. */
export const field = (name: string, within = form) => within.elements.namedItem(name) as HTMLInputElement;

/** The phone app around the open plug-in, once its page has begun. */
export const host = (): Host | undefined => frame.contentWindow?.host;
export const memory = (): Memory => memoryOf(field('world').value);
export const session = () => memory().get<Session>('session');
export const cloud = (): Cloud => cloudOf(field('world').value);
