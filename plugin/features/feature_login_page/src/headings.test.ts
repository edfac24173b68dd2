import { keyboardHeight } from '@norvane/devhost/react-native/keyboardHeight';
import { layoutFaults } from '@norvane/devhost/testing/layoutFaults';
import { expect, test } from 'vitest';
import { openSignIn, type SignIn } from './testing/openSignIn';

async function openNewPassword(user: SignIn) {
  await user.forgetPassword();
  await user.agree();
  await user.tap('Get verification code');
  await user.sees(/^Verification code sent to/);
  await user.enterCode();
  await user.sees(/^Set login password/);
}

test.each<[string | RegExp, (user: SignIn) => Promise<void>]>([
  [/^Verification code sent to/, user => user.requestCode()],
  ['Recover via email', user => user.forgetPassword()],
  [/^Set login password/, openNewPassword],
])('%s can be read while somebody types, and no line is half scrolled away', async (heading, open) => {
  const user = await openSignIn();
  // On its way, a page passes places where everything looks right.
  const { prototype } = (user.window as Window & typeof globalThis).Element;
  const { scroll } = prototype;
  prototype.scroll = function (place?: ScrollToOptions | number) {
    Reflect.apply(scroll, this, [{ ...(place as ScrollToOptions), behavior: 'instant' }]);
  };
  await open(user);
  const field = [...user.window.document.querySelectorAll('input')].at(-1);
  field?.focus();
  const parts = [
    user.screen.getByRole('button', { name: 'Back', exact: true }).last(),
    user.screen.getByText(heading).last(),
  ];
  for (const [width, height] of [
    [844, 390],
    [360, 640],
    [740, 360],
    [320, 568],
    [932, 430],
  ]) {
    user.window.frameElement?.setAttribute('style', `border: 0; width: ${width}px; height: ${height}px`);
    const faults = () => {
      const keyboardTop = user.window.innerHeight - keyboardHeight(user.window);
      const hidden = parts
        .map(part => part.element().getBoundingClientRect())
        .filter(({ top, bottom }) => top < 20 || bottom > keyboardTop);
      return [...hidden, ...layoutFaults(user.window.document)];
    };
    await expect.poll(faults, { message: `${width}×${height}` }).toEqual([]);
  }
});
