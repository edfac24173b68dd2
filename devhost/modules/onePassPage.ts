import type { OnePassPageConfig } from '../../packages/sdk/src/host/QXAuthTurboModule';
import { emitToPlugin } from '../emitToPlugin';

let page: HTMLElement | undefined;

export function closeOnePassPage(): void {
  page?.remove();
  page = undefined;
}

function add(tag: 'h1' | 'p' | 'button', text: unknown, onClick?: () => void): void {
  const element = document.createElement(tag);
  element.textContent = String(text);
  if (onClick) element.onclick = onClick;
  page?.append(element);
}

/** The phone app's own page, above the plug-in: signs in with the number of the SIM card. */
export function openOnePassPage(config: OnePassPageConfig): void {
  closeOnePassPage();
  page = document.createElement('section');
  page.setAttribute('role', 'dialog');
  page.setAttribute('aria-label', String(config.a11y_welcome));
  page.style.cssText =
    'position: fixed; inset: 0; z-index: 10; display: grid; align-content: center; gap: 16px; padding: 32px;' +
    'background: Canvas; color: CanvasText; font: 16px system-ui; color-scheme: light dark';
  add('h1', config.a11y_welcome);
  add('p', '138****8000');
  add('button', config.logBtnText, () =>
    emitToPlugin('onAliOnepassTokenSuccess', { code: '600000', token: 'carrier-token' }),
  );
  add('p', `${config.privacyBefore} ${config.appPrivacyOneName}, ${config.appPrivacyTwoName}`);
  add('button', config.otherBtnText, () => emitToPlugin('onAliOnepassTokenFailed', { code: '700000' }));
  document.body.append(page);
}
