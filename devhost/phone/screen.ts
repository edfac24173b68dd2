import type { HostEventName } from '../../packages/sdk/src/host/hostEvents';
import type { HostCall } from '../hostModule';
import { plugins } from '../plugins';
import { usual } from '../recall';
import { field, find, form, frame, host, memory, session } from './page';

const [home, tabs, hostPage, redDot] = [find('.home'), find('.tabs'), find('.hostPage'), find('.tabs i')];
const [homeTab, pluginTab] = tabs.querySelectorAll('button');

/** The events that tell a plug-in that it has become visible, or is no longer. */
const glances: Record<string, [appears: HostEventName, disappears?: HostEventName]> = {
  MessageApp: ['MessageCenterWillAppear'],
  ProfilePage: ['QXProfilePluginViewWillAppearEvent', 'QXProfilePluginViewWillDisappearEvent'],
};

/** What the plug-in was told last. */
let isSeen = true;
/** True while the home screen covers the plug-in. */
let isHome = false;
/** The number of calls that the plug-in had made when it last became visible. */
let seen = 0;
/** The plug-in that led to the open one, and shows again once that closes. */
let before = '';

/** Plug-ins that a phone app opens only for a user, as long as there is a way to sign in. */
const forUsers = 'LoginPage' in plugins ? ['MessageApp', 'ProfilePage', 'Vacuum'] : [];

/**
 * Settings that the phone stores itself. In the address they would override changes that are made before the plug-in
 * has started.
 */
const remembered = [...Object.keys(usual), 'signedIn'];

const component = () => field('component').value;

export const lacksUser = () => forUsers.includes(component()) && !session();

/** Starts the chosen plug-in by loading its page again, or sign-in in place of one that lacks its user. */
export function openPlugin(properties: Record<string, string> = {}): void {
  if (lacksUser()) field('component').value = 'LoginPage';
  for (const own of form.querySelectorAll<HTMLFieldSetElement>('[data-of]')) {
    own.disabled = own.dataset.of !== component();
  }
  const chosen = new URLSearchParams(new FormData(form) as never);
  for (const [name, value] of [...chosen]) {
    if (!value || remembered.includes(name) || !field(name).validity.valid) chosen.delete(name);
  }
  sessionStorage.setItem('phone', String(chosen));
  for (const [name, value] of Object.entries(properties)) chosen.set(name, value);
  isHome = false;
  isSeen = true;
  seen = 0;
  before = '';
  // The former plug-in may have turned the phone.
  frame.className = '';
  frame.contentWindow?.location.replace(`/plugin.html?${chosen}`);
  // The old plug-in is there until the new page has come.
  if (frame.contentWindow) Reflect.deleteProperty(frame.contentWindow, 'host');
}

function look(isThere: boolean): void {
  if (isThere === isSeen) return;
  isSeen = isThere;
  const [appears, disappears] = glances[component()] ?? [];
  const event = isThere ? appears : disappears;
  if (event) host()?.emit(event);
}

export function goHome(): void {
  isHome = true;
  look(false);
}

export const tellReturn = () => frame.contentDocument?.dispatchEvent(new Event('visibilitychange'));

/** The plug-in has become visible again. */
export function comeToFront(): void {
  isHome = false;
  seen = host()?.calls.length ?? 0;
  look(true);
  tellReturn();
}

export function goBack(): void {
  if (!home.hidden) return;
  if (!hostPage.hidden) comeToFront();
  // While somebody types, the first press only closes the keyboard.
  else if (frame.matches('.typing')) frame.contentDocument?.querySelector<HTMLElement>(':focus')?.blur();
  else host()?.back();
}

/** Whether the plug-in has closed itself, or somebody has signed in there. */
const isOver = () =>
  host()?.closed || (session() && host()?.calls.some(({ method }) => method === 'loginSuccess'));

/** Shows the plug-in as it was left, or starts it again once it is over or if another one had opened a page of it. */
export const returnToPlugin = () => (isOver() || before ? openPlugin() : comeToFront());

find('.hostPage button').addEventListener('click', comeToFront);

homeTab?.addEventListener('click', goHome);
pluginTab?.addEventListener('click', returnToPlugin);

/** Whether a call opens a page of the phone app or another app. */
const leadsAway = ({ method, isRefused }: HostCall) =>
  !isRefused && /^(goto|jumpTo|open.|enterDevice|forceEnter)/.test(method);

/** Follows a jump to a page of the personal center. All others lead to pages that this phone doesn't have. */
function openProfile({ args }: HostCall): boolean {
  const { url, param } = Object(args[0]);
  if (url !== 'norvaneApp://Profile' || !param?.extra || !('ProfilePage' in plugins)) return false;
  const from = component();
  field('component').value = 'ProfilePage';
  openPlugin(JSON.parse(param.extra));
  before = from;
  return true;
}

function showHostPage(jump?: HostCall): void {
  hostPage.hidden = !jump;
  if (!jump) return;
  look(false);
  find('.hostPage b').textContent = jump.method;
  find('.hostPage pre').textContent = jump.args.map(given => JSON.stringify(given, null, 2)).join('\n');
}

/**
 * Updates the screen after calls of the plug-in. When that is over, it shows the plug-in from which somebody came, or
 * the home screen.
 */
export function showScreen(calls: HostCall[]): void {
  const jump = calls.slice(seen).findLast(leadsAway);
  if (jump && openProfile(jump)) return;
  if (before && host()?.closed) {
    field('component').value = before;
    openPlugin();
    return;
  }
  // Until the plug-in is there, the former screen stays.
  if (isHome || host()) home.hidden = !(isHome || isOver()) || lacksUser();
  showHostPage(jump);

  const isProfile = component() === 'ProfilePage';
  const scene = field('scene');
  const bar = calls.findLast(({ method }) => method === 'showTabbar' || method === 'hideTabbar');
  const isCovered = home.hidden && (jump || before || bar?.method === 'hideTabbar');
  tabs.hidden = !(isProfile || (scene.checked && !scene.disabled)) || Boolean(isCovered);
  redDot.hidden = !(isProfile && session() && memory().get('redDot'));
  homeTab?.setAttribute('aria-pressed', String(!home.hidden));
  pluginTab?.setAttribute('aria-pressed', String(home.hidden));
}
