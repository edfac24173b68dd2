/**
 * Builds a message box from a modal `dialog` element: one call makes a new element, adds it to the
 * page and opens it, and pressing one of its buttons takes it away again.
 */
interface Button {
  text?: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?(): void;
}

/** The platform's own dialog. */
export const Alert = {
  alert(title: string, message = '', buttons: Button[] = [{ text: 'OK' }]): void {
    const dialog = document.createElement('dialog');
    dialog.setAttribute('aria-label', title);
    dialog.style.cssText =
      'border: 0; border-radius: 16px; padding: 20px; max-width: 300px; font: 16px system-ui; color-scheme: light dark';
    const heading = dialog.appendChild(document.createElement('strong'));
    heading.textContent = title;
    dialog.appendChild(document.createElement('p')).textContent = message;
    for (const { text = 'OK', onPress } of buttons) {
      const button = dialog.appendChild(document.createElement('button'));
      button.textContent = text;
      button.style.cssText = 'font: inherit; padding: 8px 16px; margin-inline-end: 8px';
      button.onclick = () => {
        // Comes before the callback, so that the dialog is gone even if `onPress` throws or opens
        // the next one.
        dialog.remove();
        onPress?.();
      };
    }
    document.body.append(dialog);
    // Must follow `append`, since `showModal` throws for an element outside the document.
    dialog.showModal();
  },
};
