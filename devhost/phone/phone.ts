import './choices';
import './notifications';
import './steer';
import { firstUid } from '../cloud/accounts';
import type { Chosen } from '../language';
import { plugins } from '../plugins';
import { keyboardHeight } from '../react-native/keyboardHeight';
import { recall, usual } from '../recall';
import type { Session } from '../session';
import { cloud, field, find, form, frame, host, memory, session } from './page';
import { goBack, goHome, lacksUser, openPlugin, returnToPlugin, showScreen, tellReturn } from './screen';
import { showCalls } from './showCalls';

const [online, newDevice] = [find<HTMLInputElement>('#online'), find<HTMLInputElement>('#newDevice')];
const updates = find<HTMLSelectElement>('#updates');

/** Where the plug-ins keep what all of them use. */
const sharedStore = 'encrypted/qx_feature_storage';

/** Shows the settings that are stored on the phone, since plug-ins can change some of them. */
function showMemory(): void {
  for (const name of Object.keys(usual) as (keyof typeof usual)[]) {
    const value = recall(name, memory());
    if (typeof value === 'boolean') field(name).checked = value;
    else field(name).value = value;
  }
  const chosen = memory().get<Chosen>('chosenLanguage')?.spoken ?? 'default';
  const spoken = chosen === 'default' ? '' : `${chosen} is chosen in the app`;
  const isHarmony = field('system').value === 'harmony';
  find('[name=language] + small').textContent = isHarmony ? 'On HarmonyOS, the app speaks Chinese' : spoken;
  const { lastLoginRegion } = Object(memory().get(sharedStore));
  if (lastLoginRegion) field('country').value = lastLoginRegion;
  const colorMode = field('colorMode').value;
  find('.phone').style.colorScheme = colorMode === 'default' ? '' : colorMode;
  showUser(session());
}

/** The choice of a user who isn't one of the seeded accounts. */
const newcomer = new Option();

function showUser(user?: Session): void {
  // The session has the name from the time of the sign-in.
  const latest = memory().get<{ token: string; info: object }>('userInfo');
  const { nickname: name } = Object(latest?.token === user?.token ? latest?.info : user);
  const choice = find<HTMLSelectElement>('[name=signedIn]');
  const value = String(user?.uid ?? 0);
  newcomer.remove();
  choice.value = value;
  if (!choice.value) {
    choice.add(Object.assign(newcomer, { text: name, value }));
    choice.value = value;
  }
  find<HTMLFieldSetElement>('#news').disabled = !user;
  find('.home p').textContent = user ? `${name} is signed in` : 'Nobody is signed in';
}

function follow(): void {
  const { calls = [] } = host() ?? {};
  showScreen(calls);
  showCalls(calls);
}

function showTime(): void {
  find('time').textContent = new Date().toLocaleTimeString([], { hour: '2-digit', minute: '2-digit' });
}

/** Sends these settings to the cloud, which loses them with its world. */
const steerCloud = () => cloud().set({ newDevice: newDevice.checked, updateFailure: updates.value });

/** The actions of the buttons beside the phone, by id. */
const actions: Record<string, () => unknown> = {
  back: goBack,
  closeKeyboard: goBack,
  home: goHome,
  restart: () => openPlugin(),
  replace() {
    field('world').value = crypto.randomUUID();
    steerCloud();
    showMemory();
    openPlugin();
  },
  online() {
    host()?.setOnline(online.checked);
    find('.network').textContent = online.checked ? '' : 'No network';
  },
  newDevice: steerCloud,
  updates: steerCloud,
};
for (const [id, act] of Object.entries(actions)) {
  const control = find(`#${id}`);
  control.addEventListener(control instanceof HTMLButtonElement ? 'click' : 'change', act);
}

const keyboard = find('.keyboard');
keyboard.style.height = `${keyboardHeight(frame.contentWindow as Window)}px`;
// A press on these leaves the focus in the field.
for (const part of [keyboard, find('#back')]) {
  part.addEventListener('mousedown', event => event.preventDefault());
}

for (const name of Object.keys(plugins)) {
  const icon = document.createElement('button');
  icon.className = 'icon';
  icon.textContent = name;
  icon.onclick = () => (name === field('component').value ? returnToPlugin() : choosePlugin(name));
  find('.home').append(icon);
}

for (const control of document.querySelectorAll<HTMLElement>('[data-needs]')) {
  control.hidden = !((control.dataset.needs ?? '') in plugins);
}

/** Signs in a user, or nobody for "0" and for somebody who has deleted the account. */
async function signIn(uid: string): Promise<void> {
  const isNobody = uid === '0';
  const user = isNobody ? undefined : await cloud().signIn(uid, field('country').value).catch(console.info);
  memory().set('session', user);
  showMemory();
}

/** Opens a plug-in that somebody has chosen. For one that lacks its user, the first seeded one signs in. */
async function choosePlugin(name: string): Promise<void> {
  field('component').value = name;
  if (lacksUser()) await signIn(String(firstUid));
  openPlugin();
}

/** Sign-in would start in the country of the last user, not in the chosen one. */
const forgetLastCountry = () =>
  memory().set(sharedStore, { ...memory().get<object>(sharedStore), lastLoginRegion: undefined });

function isJson(text: string): boolean {
  try {
    return !text || Boolean(JSON.parse(text));
  } catch {
    return false;
  }
}

form.addEventListener('change', async ({ target }) => {
  const { name, type, value, checked } = target as HTMLInputElement;
  if (name in usual) {
    // The open plug-in notices the change through the phone's storage, or like a return from the phone's settings.
    memory().set(name, type === 'checkbox' ? checked : value);
    showMemory();
    tellReturn();
    return;
  }
  if (name === 'signedIn') await signIn(value);
  if (name === 'country') forgetLastCountry();
  showMemory();
  if (name === 'data') field(name).setCustomValidity(isJson(value) ? '' : 'This is not JSON');
  if (name === 'component') choosePlugin(value);
  else if (name && form.reportValidity()) openPlugin();
  // As after signing in there.
  if (name === 'signedIn' && session() && field('component').value === 'LoginPage') goHome();
});

/** The settings are kept for the browser tab, so that the phone is the same after a change of the code. */
for (const [name, value] of new URLSearchParams(sessionStorage.getItem('phone') ?? 'country=US')) {
  const control = field(name);
  if (control?.type === 'checkbox') control.checked = true;
  else if (control) control.value = value;
}
window.addEventListener('storage', ({ key, newValue }) => {
  showMemory();
  const hasSignedOut = key?.endsWith('/host/session') && !newValue;
  if (hasSignedOut && lacksUser()) openPlugin();
});
showMemory();
steerCloud();
frame.prepareHost = opened => opened.setOnline(online.checked);
openPlugin();
showTime();
setInterval(showTime, 1000);
// So that the tab bar comes and goes with its page.
setInterval(follow, 50);
