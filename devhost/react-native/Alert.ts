import type { AlertButton, AlertOptions } from 'react-native';
import { takeBackKey } from './BackHandler';

const look = new CSSStyleSheet();
look.replaceSync(`
  .alert { box-sizing: border-box; width: min(300px, 90%); padding: 22px 22px 10px; border: 0; border-radius: 22px;
    background: light-dark(#fff, #2b2d31); color: light-dark(#1c1c1e, #f2f2f7); font: 15px/1.45 system-ui; }
  .alert::backdrop { background: rgb(0 0 0 / 45%); }
  .alert strong { font-size: 17px; }
  .alert p { margin: 8px 0 12px; white-space: pre-line; }
  .alert footer { display: flex; flex-wrap: wrap; justify-content: end; }
  .alert button { min-height: 44px; padding: 0 12px; border: 0; background: none; color: light-dark(#0a66d8, #6cb0ff);
    font: 600 15px system-ui; cursor: pointer; }
  .alert .destructive { color: light-dark(#c6262e, #ff7b81); }
`);
document.adoptedStyleSheets.push(look);

/** The system's dialog, above everything else. While it is open, the back key closes it. */
export const Alert = {
  alert(
    title: string,
    message = '',
    buttons: AlertButton[] = [{ text: 'OK' }],
    { cancelable = false, onDismiss }: AlertOptions = {},
  ): void {
    const dialog = document.createElement('dialog');
    dialog.className = 'alert';
    dialog.role = 'alertdialog';
    dialog.ariaLabel = title;
    dialog.ariaDescription = message;

    const close = (then?: () => void) => {
      returnBackKey();
      dialog.close();
      dialog.remove();
      then?.();
    };
    const dismiss = () => {
      if (cancelable) close(onDismiss);
    };
    const returnBackKey = takeBackKey(dismiss);
    // A dialog of the page below would react to the escape key too.
    dialog.addEventListener('keydown', event => event.stopPropagation());
    dialog.addEventListener('cancel', event => {
      event.preventDefault();
      dismiss();
    });

    const heading = document.createElement('strong');
    heading.textContent = title;
    const text = document.createElement('p');
    text.textContent = message;
    const choices = document.createElement('footer');
    for (const { text: label = 'OK', style = 'default', onPress } of buttons) {
      const button = document.createElement('button');
      button.textContent = label;
      button.className = style;
      button.onclick = () => close(() => onPress?.());
      choices.append(button);
    }
    dialog.append(heading, text, choices);
    document.body.append(dialog);
    dialog.showModal();
  },
};
