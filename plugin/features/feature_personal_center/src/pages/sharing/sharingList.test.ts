import { cloudOf } from '@norvane/devhost/cloudOf';
import type { Host } from '@norvane/devhost/host';
import { drag } from '@norvane/devhost/testing/finger';
import { holdTimers } from '@norvane/devhost/testing/holdTimers';
import { hurryStreams } from '@norvane/devhost/testing/hurryStreams';
import { listen } from '@norvane/devhost/testing/listen';
import type { PhoneOptions } from '@norvane/devhost/testing/phone';
import { signInElsewhere } from '@norvane/devhost/testing/signInElsewhere';
import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';

const charlie = 'charlie@example.com';
const answerPaths = { Accept: 'accept', Refuse: 'reject', Remove: 'remove' };
const pathOf = (button: keyof typeof answerPaths) => `/user/deviceshare/${answerPaths[button]}`;
const refuse = () => {
  throw new Error('refused');
};

async function openSharing(options: PhoneOptions = {}, prepare?: (host: Host) => void) {
  const user = await openPersonalCenter({ name: 'QXDeviceShare', ...options }, prepare);
  return {
    ...user,
    /** Moves a finger over the row with that text. */
    swipe: (text: string, by: number) =>
      drag(user.screen.getByText(text).element(), ...Array(4).fill({ dx: by / 4 })),
  };
}

test('devices say how far they are shared, and their owner can go on to share them', async () => {
  const user = await openSharing();
  await user.sees('Already Shared');
  await expect.element(user.screen.getByText(/Shared from Kim$/)).toBeVisible();
  await expect.element(user.screen.getByText(/Shared from Sam$/)).toBeVisible();
  await user.tap('Living room');
  await user.sees('Share Living room with others to use it together.');
});

test('in Arabic, the date of a share comes before the hour, as on all pages', async () => {
  const user = await openSharing({ language: 'ar' });
  const sentence = user.screen.getByText(/مشاركة من Kim$/);
  await expect.element(sentence).toBeVisible();
  const leftOf = (pattern: RegExp) => {
    const text = sentence.element().firstChild;
    const at = text?.textContent?.search(pattern) ?? -1;
    const range = user.window.document.createRange();
    if (text) range.setStart(text, at);
    if (text) range.setEnd(text, at + 1);
    return range.getBoundingClientRect().left;
  };
  expect(leftOf(/\d{4}/)).toBeLessThan(leftOf(/\d\d:/));
});

test.each([
  ['Accept', 'Remove Summer house', true],
  ['Refuse', 'Remove Summer house', false],
] as const)('%s answers an offer, also at the second try', async (button, remove, isKept) => {
  const user = await openSharing();
  await user.sees(button);
  await user.cloud.answer({ path: pathOf(button), answer: { success: false }, delay: 60_000 });
  await user.screen.getByRole('button', { name: button }).dblClick();
  await expect.poll(() => user.cloud.requests(pathOf(button))).toHaveLength(1);
  await user.cloud.release(pathOf(button));
  await user.tap('OK');

  // The cloud has the answer, even if it can't tell the offers anew.
  await user.cloud.answer({ path: '/user/deviceshare/query/receiveddevices', status: 0, times: 9 });
  const heard = listen(user.window);
  await user.tap(button);
  await user.misses(button);
  await expect.poll(() => heard).toContain('Successful');
  expect(user.screen.getByRole('button', { name: remove }).elements()).toHaveLength(isKept ? 1 : 0);
  expect(await user.cloud.requests(pathOf(button))).toHaveLength(2);
});

test('a second tap on "Refuse" is not for the row that has moved there', async () => {
  const user = await openSharing();
  await user.sees('Refuse');
  const endBusyTime = holdTimers(user.window, 700);
  await user.tap('Refuse');
  await user.misses('Refuse');
  const next = user.screen.getByText("Sam's dryer").element();
  const isInReach = () => {
    const { x, y } = next.getBoundingClientRect();
    return user.window.document.elementFromPoint(x + 5, y + 5) === next;
  };
  expect(isInReach()).toBe(false);
  endBusyTime();
  await expect.poll(isInReach).toBe(true);
});

test.each([
  ['en', -60, 'Remove'],
  ['ar', 60, 'إزالة'],
])('in "%s", a card swiped by %i shows how to leave the share', async (language, by, remove) => {
  const user = await openSharing({ language });
  const button = user.screen.getByRole('button', { name: `${remove} Sam's dryer` });
  const isUncovered = () => {
    const { x, y, width, height } = button.element().getBoundingClientRect();
    return button.element().contains(user.window.document.elementFromPoint(x + width / 2, y + height / 2));
  };
  await expect.element(button).toBeInTheDocument();
  await user.swipe("Sam's dryer", -by);
  await new Promise(resolve => setTimeout(resolve, 300));
  expect(isUncovered()).toBe(false);
  await user.swipe("Sam's dryer", by);
  await expect.poll(isUncovered).toBe(true);
  await user.swipe("Sam's dryer", 0);
  await expect.poll(isUncovered).toBe(false);

  await user.swipe("Sam's dryer", by);
  await expect.poll(isUncovered).toBe(true);
  await button.click();
  await user.misses("Sam's dryer");
});

test('a mouse drags a card by its text', async () => {
  const user = await openSharing();
  const name = user.screen.getByText("Sam's dryer");
  await expect.element(name).toBeVisible();
  const start = name.element().getBoundingClientRect().x;
  await name.dropTo(name, { sourcePosition: { x: 70, y: 5 }, targetPosition: { x: 5, y: 5 }, steps: 5 });
  await expect.poll(() => name.element().getBoundingClientRect().x).toBe(start - 80);
});

test.each<[string, PhoneOptions, ((host: Host) => void) | undefined]>([
  ['renews its list', {}, undefined],
  ['has no list to renew', { without: 'QXProfileTurboModule' }, undefined],
  ['fails to renew its list', {}, host => host.answer('QXProfileTurboModule', 'syncDeviceListData', refuse)],
  [
    'never answers',
    {},
    host => host.answer('QXProfileTurboModule', 'syncDeviceListData', () => new Promise(() => {})),
  ],
])('a device left by keyboard is gone, also when the phone app %s', async (_, options, prepare) => {
  const user = await openSharing(options, prepare);
  const button = user.screen.getByRole('button', { name: "Remove Sam's dryer" });
  await expect.element(button).toBeInTheDocument();
  (button.element() as HTMLElement).focus();
  await user.tap("Remove Sam's dryer");
  await user.misses("Sam's dryer");
  await user.sees('Summer house');
  expect(await user.cloud.requests(pathOf('Remove'))).toHaveLength(1);
  await expect.poll(() => user.calls(/^syncDeviceListData$/)).toHaveLength(options.without ? 0 : 1);
});

const failures = [
  ['refused', { answer: { success: false, code: 'userinfo.err.device.share.expired' } }],
  ['lost', { status: 0 }],
] as const;

test.each(failures)(
  'an answer to an offer that is %s says so, and then shows what is so',
  async (_, failure) => {
    const user = await openSharing();
    await user.sees('Accept');
    await user.rests();
    await user.cloud.answer({
      path: '/user/deviceshare/query/receiveddevices',
      answer: { success: true, result: [] },
    });
    await user.cloud.answer({ path: pathOf('Accept'), ...failure });
    await user.tap('Accept');
    await user.sees('Network unavailable');
    await user.tap('OK');
    await user.misses('Accept');
  },
);

test.each(failures)('a share stays when leaving it is %s, and says so', async (_, failure) => {
  const user = await openSharing();
  await expect.element(user.screen.getByText("Sam's dryer")).toBeVisible();
  await user.cloud.answer({ path: pathOf('Remove'), ...failure });
  (user.screen.getByRole('button', { name: "Remove Sam's dryer" }).element() as HTMLElement).focus();
  await user.tap("Remove Sam's dryer");
  await user.sees('Network unavailable');
  await user.tap('OK');
  await user.sees("Sam's dryer");
});

test('the red dot goes with the last offer, though the page was left before the cloud answered', async () => {
  const user = await openPersonalCenter({ signedIn: charlie });
  const dots = () => user.calls(/^updateRedDot/).map(([, hasDot]) => hasDot);
  await expect.poll(dots).toEqual([true]);
  await user.tap('Device Sharing');
  await user.sees('Accept');
  await user.cloud.answer({ path: pathOf('Accept'), delay: 60_000 });
  await user.tap('Accept');
  user.host.back();
  await user.sees('Charlie');
  await user.cloud.release(pathOf('Accept'));
  await expect.poll(dots).toEqual([true, false]);
});

test('an offer that came while the user was elsewhere shows at the return', async () => {
  const user = await openSharing();
  await user.sees('Accept');
  await user.rests();
  await user.cloud.tell(1000, 'share');
  user.window.document.dispatchEvent(new Event('visibilitychange'));
  await expect.poll(() => user.screen.getByRole('button', { name: 'Accept' }).elements()).toHaveLength(2);
});

test('an offer to a former user is not answered by the next one', async () => {
  const world = crypto.randomUUID();
  const user = await openSharing({ world });
  await user.sees('Accept');
  // Its next question would tell the page who is signed in.
  await user.rests();
  await signInElsewhere(world, 'ada@example.com');
  await user.tap('Accept');
  await user.sees('Studio');
  await user.misses('Accept');
  expect(await user.cloud.requests(pathOf('Accept'))).toHaveLength(0);
});

const products = '/api/v5/product';

test('devices and offers show though the phone app keeps no catalogue', async () => {
  const world = crypto.randomUUID();
  // The phone app asks first.
  await cloudOf(world).answer({ path: products, answer: { code: 200, data: null } });
  const user = await openSharing({ world });
  await user.sees('Living room');
  await user.sees('Accept');
});

test.each([[['Device Sharing']], [['Settings', 'Firmware Update']]])(
  'nobody is said to have no device when the wait for them was in vain: %s',
  async rows => {
    const world = crypto.randomUUID();
    await cloudOf(world).answer({ path: products, status: 0, times: 99 });
    const user = await openPersonalCenter({ world });
    hurryStreams(user.window);
    for (const row of rows) await user.tap(row);
    await user.sees('Network unavailable');
  },
);

test.each([[['Device Sharing']], [['Settings', 'Firmware Update']]])(
  'a new user, who has no home yet, reads at once that there is no device: %s',
  async rows => {
    const world = crypto.randomUUID();
    const none = { code: 200, data: null, success: true, result: null };
    for (const path of ['/api/v1/getHomeDetail', '/user/deviceshare/query/receiveddevices']) {
      await cloudOf(world).answer({ path, answer: none, times: 99 });
    }
    const user = await openPersonalCenter({ world });
    for (const row of rows) await user.tap(row);
    await user.sees('No device');
  },
);

test.each([[['Device Sharing']], [['Settings', 'Firmware Update']]])(
  'devices that the phone app knows show without network, and nothing else before: %s',
  async rows => {
    const user = await openPersonalCenter();
    await user.rests();
    user.host.setOnline(false);
    const heard = listen(user.window);
    for (const row of rows) await user.tap(row);
    await user.sees('Living room');
    expect(heard).not.toContain('Network unavailable');
  },
);

test('without network the own devices show, and the others follow with it', async () => {
  const world = crypto.randomUUID();
  const before = await openSharing({ world });
  await before.sees('Living room');
  before.remove();
  const user = await openSharing({ world }, host => host.setOnline(false));
  await user.sees('Living room');
  await user.misses('Summer house');
  user.host.setOnline(true);
  await user.sees('Summer house');
});
