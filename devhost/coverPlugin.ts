import { takeBackKey } from './react-native/BackHandler';

const hidePlugin = (isHidden: boolean) =>
  document.getElementById('root')?.setAttribute('aria-hidden', String(isHidden));

/** Shows a page of the phone app above the plug-in. Call the returned function to close it. */
export function coverPlugin(page: HTMLDialogElement, onBack: () => void): () => void {
  page.addEventListener('cancel', event => {
    event.preventDefault();
    onBack();
  });
  document.body.append(page);
  page.showModal();
  hidePlugin(true);
  const returnBackKey = takeBackKey(onBack);
  return () => {
    hidePlugin(false);
    returnBackKey();
    page.remove();
  };
}
