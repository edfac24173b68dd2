/*
 * Walks through the plug-ins' screens as a user would and checks that they have no accessibility
 * faults and no soft pictures. An entry of `journeys` names a component, the options to open it
 * with and the steps to take, and becomes one test. That test opens the plug-in, waits until the
 * page rests and checks it, then takes one step at a time, waiting again after it and checking
 * unless the step was the back key. A separate test covers the frame around the focused element.
 */
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { firstPages } from './phone/firstPages';
import { accessibilityFaults } from './testing/accessibilityFaults';
import { openScreen } from './testing/openScreen';
import { openPlugin, type PhoneOptions } from './testing/phone';
import { softPictures } from './testing/softPictures';

/**
 * A symbol can't be mistaken for the name of an element, which is a plain string in a `Step`.
 */
const back = Symbol('the back key');

/** The start of the name of an element to press, a text to type into a field, or the back key. */
type Step = string | [field: string, text: string] | typeof back;

type Journey = [component: string, options: PhoneOptions, ...steps: Step[]];

const signIn = (options: PhoneOptions, ...steps: Step[]): Journey => ['LoginPage', options, ...steps];

const messages = (page: string, ...steps: Step[]): Journey => [
  'MessageApp',
  { page, signedIn: '1' },
  ...steps,
];

/**
 * The options are spread last, so they can replace `signedIn`, as `inChina` does with a phone
 * number.
 */
const personal = (name: string, options: PhoneOptions, ...steps: Step[]): Journey => [
  'ProfilePage',
  { name, signedIn: '1', ...options },
  ...steps,
];

/** Opens one thing after the other, and closes each. */
const eachOf = (...steps: Step[]): Step[] => steps.flatMap(step => [step, back]);

const typesEmail = (address: string): Step[] => [['Enter your email address', address], 'Checkbox'];
const inChina = { signedIn: '+86 13800138000' };
const aDevice = { data: '{"duid":"vacuum-1000"}' };

const journeys: Journey[] = [
  signIn({ country: 'KR' }),
  signIn({ testBuild: '1' }, 'Dev'),
  signIn({}, ...eachOf('USA', 'User Agreement'), 'Log in with password', 'Forgot password'),
  signIn({}, ...typesEmail('nopassword@example.com'), 'Get verification code', [
    'Enter verification code',
    '123456',
  ]),
  signIn({}, 'Checkbox', 'Log in with Google'),

  messages('', 'Garden'),
  messages('SystemMessage', 'Clear all messages.'),
  messages('ShareMessage'),
  messages('PromotionMessage'),
  ['MessageApp', { signedIn: '1', scene: 'discover' }],

  ...firstPages.map(name => personal(name, {})),
  personal(
    'QXProfileDetail',
    inChina,
    ...eachOf('Profile picture', '小明', 'Gender', 'Birthday', 'City', 'Floor Type', 'Pets', 'Log Out'),
  ),
  personal('QXMoreSet', { testBuild: '1' }, ...eachOf('Clear Cache', 'More Settings')),
  personal('QXMessageSet', {}, 'Question mark'),
  personal('QXThirdPartyAccountView', { signedIn: 'bound@example.com', system: 'ios' }, 'Apple ID'),
  personal('QXDeteleAccountView', {}, 'Confirm and delete'),
  personal('QXAboutUs', {}, 'User Agreement', 'Revoke authorization'),
  personal('QXIssueLogReport', {}, 'Start'),
  personal('QXProductSugg', {}, ...eachOf('Feedback', 'Add the image')),
  personal('QXSmartSpeaker', {}, 'Alexa'),
  personal('QXDPTest', {}, 'Garden', '发送自定义DP'),
  personal('PasswordValidationTestPage', {}, '测试单个密码'),
  personal('QXDeviceShareDetail', aDevice, 'Share to Other Users'),
  personal('QXFirewareUpdateDetail', aDevice, ...eachOf('Question mark'), 'Update Now'),

  ['Gallery', {}],
  [
    'Gallery',
    { section: 'Overlays' },
    ...eachOf('Dialog', 'Actions', 'Check boxes', 'Radio marks', 'One of several', 'General sheet'),
  ],
  ['ComponentLibrary', { name: 'AlertViewDemoPage' }, 'test-alert'],
  ...[
    'SelectViewDemoPage',
    'TagColudDemoPage',
    'AnimatedSectionListDemo',
    'SettingListItemViewDemoPage',
    'SettingListItemViewDemoPage2',
    'ToggleSwitchDemoPage',
    'ToastDemoPage',
    'HighlightedTextDemo',
    'CarouselDemoPage',
    'WithSwipeToCloseDemoPage',
    'WithBottomModalDemoPage',
    'NavBarDemoPage',
    'GradientTextDemoPage',
    'TypingTextDemoPage',
    'SegmentControlDemoPage',
  ].map((name): Journey => ['ComponentLibrary', { name }]),
];

const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

/**
 * Because of `??`, an empty label still wins over the placeholder and the text.
 */
const nameOf = (element: HTMLElement) =>
  element.ariaLabel ?? element.getAttribute('placeholder') ?? element.textContent;

const titleOf = ([component, { name, page, section }]: Journey) =>
  `${component} ${name ?? page ?? section ?? ''}`;

// The pairs matter: `each` spreads the outer array into arguments, so the title fills `%s` and the
// journey arrives in one piece.
test.each(journeys.map(journey => [titleOf(journey), journey] as const))(
  '%s is sharp, and usable for people who can’t see or touch the screen',
  async (_, journey) => {
    const [component, options, ...steps] = journey;
    const { window: inside, host } = await openPlugin(component, options);
    const { document } = inside;

    /** Waits until everything is loaded. */
    const rests = async () => {
      // A page without text counts as busy, because before the first rendering there is no
      // progress bar to find either.
      const isBusy = () => !document.body.textContent || document.querySelector('[role=progressbar]');
      const count = () => document.querySelectorAll('*').length;
      let before: number;
      // The page rests when the number of elements stays the same for 100 ms. With 40 before the
      // pause and 55 after it, another round follows; 55 and 55 end the loop unless something is
      // still busy.
      do {
        before = count();
        await wait(100);
      } while (isBusy() || before !== count());
    };
    // Takes the last match in document order, so that an overlay added at the end wins over an
    // element of the same name beneath it. Names match by their start, and only fields and
    // elements in the Tab order are considered.
    const find = (name: string) =>
      [...document.querySelectorAll<HTMLElement>('input, [tabindex="0"]')].findLast(
        element => nameOf(element).startsWith(name) && element.checkVisibility(),
      );
    let taken = 0;
    const take = async (step: Step) => {
      // Goes back without the pause below and without touching `taken`, which only counts presses
      // and typing.
      if (step === back) return void host.back();
      const [name, text] = typeof step === 'string' ? [step] : step;
      // The app ignores a press soon after another one.
      await wait(Math.max(0, taken + 301 - Date.now()));
      await expect.poll(() => find(name), { message: name }).toBeTruthy();
      const element = find(name);
      if (text === undefined) element?.click();
      else {
        element?.focus();
        // Inserts at the focus, hence the call before it, and fires an input event as real typing
        // does. Setting `value` wouldn't.
        document.execCommand('insertText', false, text);
      }
      // A press at 1000 makes one that is due at 1200 wait for another 101 ms. The initial 0 lets
      // the first step start at once.
      taken = Date.now();
    };

    const isUsable = async (message?: string) => {
      await expect.poll(() => accessibilityFaults(inside), { message }).toEqual([]);
      expect(softPictures(document), message).toEqual([]);
    };

    await rests();
    await isUsable();
    for (const step of steps) {
      await take(step);
      await rests();
      // The back key leads to a screen that had its turn before.
      if (step !== back) await isUsable(String(step));
    }
  },
);

test('only those who move by keyboard see a frame around what has the focus', async () => {
  const { screen, window: inside } = await openScreen('LoginPage');
  const frame = () => getComputedStyle(inside.document.activeElement as Element).outlineStyle;
  await screen.getByRole('textbox').click();
  // Typing also uses the keyboard but doesn't move the focus, so the button focused by script
  // afterwards must stay without a frame.
  await userEvent.keyboard('a');
  screen.getByRole('button', { name: 'USA' }).element().focus();
  expect(frame()).toBe('none');
  await userEvent.keyboard('{Tab}');
  expect(frame()).toBe('solid');
});
