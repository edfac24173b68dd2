import { type Cloud, cloudOf } from '../cloudOf';
import type { Host, Prepare } from '../host';
import { type Memory, memoryOf } from '../memory';
import type { Session } from '../session';

export const find = <Found extends Element = HTMLElement>(selector: string) =>
  document.querySelector(selector) as Found;

export const frame = find<HTMLIFrameElement & { prepareHost?: Prepare }>('iframe');
export const form = find<HTMLFormElement>('form#phone');

/** A control of the page. Selects and text areas can be read like inputs, so they have the same type. */
export const field = (name: string, within = form) => within.elements.namedItem(name) as HTMLInputElement;

/** The phone app around the open plug-in. Undefined until its page has started. */
export const host = (): Host | undefined => frame.contentWindow?.host;
/** So that `host` is the same in the browser's console here as on the page of a single plug-in. */
Object.defineProperty(window, 'host', { get: host });
export const memory = (): Memory => memoryOf(field('world').value);
export const session = () => memory().get<Session>('session');
export const cloud = (): Cloud => cloudOf(field('world').value);
