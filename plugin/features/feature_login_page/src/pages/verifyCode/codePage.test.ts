import type { Prepare } from '@norvane/devhost/host';
import { keyboardHeight } from '@norvane/devhost/react-native/keyboardHeight';
import { holdDown } from '@norvane/devhost/testing/finger';
import { holdTimers } from '@norvane/devhost/testing/holdTimers';
import { expect, test } from 'vitest';
import { openSignIn, type SignIn } from '../../testing/openSignIn';

const signIns = '/api/v5/auth/email/login/code';

test('only a whole code is sent, once, and a wrong one can be mended', async () => {
  const user = await openSignIn();
  await user.requestCode();
  await user.enterCode('12 34 56');
  await user.enterCode('12345');
  await user.sees('5');
  await user.enterCode('123450');
  await user.sees('Verification code expired or incorrect');
  await user.enterCode('12345');
  await expect.element(user.screen.getByText('expired or incorrect')).not.toBeInTheDocument();
  // Phones set to Arabic digits have no others on their number pad.
  await user.enterCode('١٢٣٤٥٦');
  await expect.poll(user.sessions).toHaveLength(1);
  const codes = (await user.cloud.requests(signIns)).map(({ fields }) => fields.code);
  expect(codes).toEqual(['123450', '123456']);
});

/** As phones fill in the code of a message: whatever covers the field, and keeps a person out. */
function fillIn({ window }: SignIn, code: string) {
  const field = window.document.querySelector('input[inputmode=numeric]');
  // React would take no notice of a value that is set on the field itself.
  Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set?.call(field, code);
  field?.dispatchEvent(new Event('input', { bubbles: true }));
}

test('a whole code that replaces a wrong one is sent, even if that is still being checked', async () => {
  const user = await openSignIn();
  await user.requestCode();
  await user.enterCode('123450');
  await user.sees('Verification code expired or incorrect');
  await user.cloud.answer({ path: signIns, delay: 60_000, answer: { code: 2005 } });
  await user.enterCode('123451');
  await expect.poll(() => user.cloud.requests(signIns)).toHaveLength(2);
  fillIn(user, '123456');
  await user.cloud.release(signIns);
  await expect.poll(user.sessions).toHaveLength(1);
  const codes = (await user.cloud.requests(signIns)).map(({ fields }) => fields.code);
  expect(codes).toEqual(['123450', '123451', '123456']);
});

test('whoever comes back from the page after it finds empty boxes, and can go on', async () => {
  const user = await openSignIn();
  await user.requestCode('nopassword@example.com');
  await user.enterCode();
  await user.sees('Set login password');
  await user.screen.getByRole('button', { name: 'Back', exact: true }).last().click();
  await expect.element(user.screen.getByLabelText('Enter verification code')).toHaveValue('');
  await user.enterCode();
  await user.sees('Set login password');
});

test('a long press offers the copied code', async () => {
  const user = await openSignIn();
  await user.requestCode();
  Object.defineProperty(user.window.navigator, 'clipboard', { value: { readText: async () => '123456' } });
  // The boxes cover the field.
  const boxes = user.screen.getByLabelText('Enter verification code').element().nextElementSibling;
  await holdDown(boxes as Element);
  await user.tap('Paste');
  await expect.poll(user.sessions).toHaveLength(1);
});

test.each([
  ['a slow tap', '123456'],
  ['a long press without a copied text', ''],
])('%s opens the keyboard again', async (_, copied) => {
  let endTimers = () => {};
  const user = await openSignIn({}, (_, phone) => {
    // A press is long after this time, which doesn't pass during the slow tap.
    endTimers = holdTimers(phone, 500);
  });
  await user.requestCode();
  const field = user.screen.getByLabelText('Enter verification code');
  await expect.element(field).toHaveFocus();
  if (!copied) endTimers();
  Object.defineProperty(user.window.navigator, 'clipboard', { value: { readText: async () => copied } });
  const input = field.element() as HTMLElement;
  input.blur();
  const boxes = input.nextElementSibling as HTMLElement;
  await holdDown(boxes);
  // Browsers tell this after each press, also after a long one.
  boxes.click();
  await expect.element(field).toHaveFocus();
  expect(user.screen.getByRole('button', { name: 'Paste' }).elements()).toEqual([]);
});

/** Makes the countdown run 200 times as fast, or stand still. */
const countdown = { runs: true };
const steerCountdown: Prepare = (_, phone) => {
  const { setInterval, Date: clock } = phone;
  const { now } = clock;
  let ahead = 0;
  clock.now = () => now() + ahead;
  const steered = (tick: () => void, ms: number) =>
    setInterval(() => {
      if (!countdown.runs) return;
      ahead += ms;
      tick();
    }, ms / 200);
  phone.setInterval = steered as typeof setInterval;
};

test('another code can be requested after a minute, and is typed into empty boxes', async () => {
  const user = await openSignIn({}, steerCountdown);
  await user.requestCode();
  await user.enterCode('123');
  const resend = user.screen.getByRole('button', { name: 'Resend verification code' });
  await expect.element(resend).toBeEnabled();
  countdown.runs = false;
  await resend.click();
  await expect.element(user.screen.getByLabelText('Enter verification code')).toHaveValue('');
  await expect.poll(() => user.cloud.requests('/api/v5/email/code/send')).toHaveLength(2);
  await expect
    .element(user.screen.getByRole('button', { name: /^Please try again after \d+ seconds/ }))
    .toBeDisabled();
  countdown.runs = true;
  await expect.element(resend).toBeEnabled();
});

test('the field waits for the code, which a lost connection keeps for another try, in any language', async () => {
  const user = await openSignIn();
  await user.requestCode();
  const field = user.screen.getByRole('textbox', { name: 'Enter verification code' });
  await expect.element(field).toHaveFocus();
  await expect.element(user.screen.getByText('|')).toBeVisible();
  user.host.setOnline(false);
  await user.enterCode();
  await user.sees('Network unavailable');
  user.speak('de');
  await user.sees('Netzwerk nicht verfügbar');
  user.host.setOnline(true);
  await user.tap('Erneut versuchen');
  await expect.poll(user.sessions).toHaveLength(1);
});

test('on an iPhone, the keyboard opens once the page has come in', async () => {
  let comeIn = () => {};
  const user = await openSignIn({ system: 'ios' }, (_, phone) => {
    comeIn = holdTimers(phone, 1000);
  });
  await user.requestCode();
  const field = user.screen.getByRole('textbox', { name: 'Enter verification code' });
  await expect.element(field).toBeInTheDocument();
  expect(user.window.document.activeElement).not.toBe(field.element());
  comeIn();
  await expect.element(field).toHaveFocus();
});

test('the number keeps its own dial code when a new language brings the usual country back', async () => {
  const user = await openSignIn();
  await user.chooseCountry('Germany');
  await user.tap('Log in with phone number');
  await user.screen.getByRole('tab', { name: 'Log in with verification code' }).click();
  await user.type('Enter your phone number', '0171555');
  await user.agree();
  await user.tap('Get verification code');
  await user.sees('Verification code sent to +49 0171555');
  user.speak('de');
  // The country on the sign-in page, below this one.
  await expect.element(user.screen.getByText('USA')).toBeInTheDocument();
  await user.sees('Bestätigungscode gesendet an +49 0171555');
});

test.each(['android', 'ios'] as const)(
  'on small phones with %s, the way back, the code and its error stay above the keyboard',
  async system => {
    const user = await openSignIn({ system });
    await user.requestCode();
    await user.enterCode('123450');
    const parts = [
      user.screen.getByRole('button', { name: 'Back', exact: true }).last(),
      user.screen.getByRole('textbox', { name: 'Enter verification code' }),
      user.screen.getByText('Verification code expired or incorrect').first(),
    ];
    await user.sees('Verification code expired or incorrect');
    for (const [width, height] of [
      [360, 640],
      [320, 568],
      [640, 360],
      [568, 320],
    ]) {
      user.window.frameElement?.setAttribute('style', `border: 0; width: ${width}px; height: ${height}px`);
      const edges = () => parts.map(part => part.element().getBoundingClientRect());
      const isInSight = () =>
        edges().every(
          ({ top, bottom }) => top > 0 && bottom < user.window.innerHeight - keyboardHeight(user.window),
        );
      await expect.poll(isInSight, { message: `${width}×${height}` }).toBe(true);
    }
  },
);
