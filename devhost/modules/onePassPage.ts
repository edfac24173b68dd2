import type { OnePassPageConfig } from '../../packages/sdk/src/host/QXAuthTurboModule';
import { coverPlugin } from '../coverPlugin';
import { emitToPlugin } from '../emitToPlugin';
import { parameters } from '../parameters';

const look = new CSSStyleSheet();
look.replaceSync(`
  .onepass { box-sizing: border-box; width: 100%; max-width: none; height: 100%; max-height: none; border: 0;
    display: grid; align-content: center; gap: 18px; padding: 32px; background: light-dark(#f8f8fc, #000); color: light-dark(#1c1c1e, #f2f2f7); font: 15px/1.45 system-ui;
    text-align: center; }
  .onepass > * { unicode-bidi: plaintext; }
  .onepass h1 { margin: 0; font-size: 24px; }
  .onepass .number { margin: 20px 0; font-size: 28px; font-weight: 600; }
  .onepass button { min-height: 50px; padding: 8px 24px; border: 0; border-radius: 25px; background: none; color: inherit;
    font: 600 16px system-ui; cursor: pointer; }
  .onepass .logIn { background: #3a66f0; }
  .onepass label, .onepass strong { font-size: 13px; }
  .onepass small { color: light-dark(#6b6b70, #a0a0a6); }
  .onepass a { color: light-dark(#1c1c1e, #f2f2f7); }
`);
document.adoptedStyleSheets.push(look);

let close: (() => void) | undefined;

export function closeOnePassPage(): void {
  close?.();
  close = undefined;
}

/** The user prefers another way to sign in. The plug-in then closes the page, except on HarmonyOS. */
function decline(): void {
  if (parameters.system === 'harmony') closeOnePassPage();
  emitToPlugin('onAliOnepassTokenFailed', { code: '700000' });
}

/** Opens the phone app's page for signing in with the number of the SIM card, above the plug-in. */
export function openOnePassPage(config: OnePassPageConfig): void {
  closeOnePassPage();
  const page = document.createElement('dialog');
  page.className = 'onepass';
  page.ariaLabel = String(config.a11y_welcome);

  const element = <Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text: unknown, className = '') => {
    const made = document.createElement(tag);
    made.textContent = String(text);
    made.className = className;
    return made;
  };
  const agreement = (name: unknown, address: unknown) => {
    const link = element('a', name);
    link.href = String(address);
    link.target = '_blank';
    return link;
  };

  const box = element('input', '');
  box.type = 'checkbox';
  const consent = element('label', '');
  consent.append(
    box,
    ` ${config.privacyBefore} `,
    agreement(config.appPrivacyOneName, config.appPrivacyOneUrl),
    ', ',
    agreement(config.appPrivacyTwoName, config.appPrivacyTwoUrl),
  );
  const reminder = element('strong', '');
  reminder.role = 'alert';
  box.onchange = () => reminder.replaceChildren();

  const logIn = element('button', config.logBtnText, 'logIn');
  logIn.style.color = String(config.logBtnTextColor);
  logIn.onclick = () => {
    reminder.textContent = box.checked ? '' : String(config.checkTips);
    if (box.checked) emitToPlugin('onAliOnepassTokenSuccess', { code: '600000', token: 'carrier-token' });
  };
  const otherMethods = element('button', config.otherBtnText);
  otherMethods.onclick = decline;

  page.append(
    element('h1', config.a11y_welcome),
    element('p', '138****8000', 'number'),
    logIn,
    otherMethods,
    consent,
    reminder,
    element('small', config.tipsText),
  );
  close = coverPlugin(page, decline);
}
