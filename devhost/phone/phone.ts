import './choices';
import './steer';
import { plugins } from '../plugins';
import type { Session } from '../session';
import { cloud, field, find, form, frame, host, memory } from './page';
import { showCalls } from './showCalls';

const home = find('.home');
const [online, newDevice] = [find<HTMLInputElement>('#online'), find<HTMLInputElement>('#newDevice')];

/** The phone keeps these itself, and plug-ins change them too. */
const settings = { language: 'en', colorMode: 'default' };

function showMemory(): void {
  for (const [name, usual] of Object.entries(settings)) field(name).value = memory().get(name) ?? usual;
  const colorMode = field('colorMode').value;
  find('.phone').style.colorScheme = colorMode === 'default' ? '' : colorMode;
  const session = memory().get<Session>('session');
  field('signedIn').checked = session !== undefined;
  find('.home p').textContent = session ? `${session.nickname} is signed in` : 'Nobody is signed in';
}

/** The home screen was called up over the plug-in. */
let isHome = false;

/** A fresh page is a fresh plug-in. */
function openPlugin(): void {
  const chosen = new URLSearchParams(new FormData(form) as never);
  // Named in the address, they would undo what is chosen before the plug-in's page has begun.
  for (const name of Object.keys(settings)) chosen.delete(name);
  sessionStorage.setItem('phone', String(chosen));
  isHome = false;
  frame.contentWindow?.location.replace(`/plugin.html?${chosen}`);
}

/** Keeps up with the plug-in. Whoever has left it is back at the phone app, and so is whoever has signed in. */
function follow(): void {
  const { calls = [], closed = false } = host() ?? {};
  const hasSignedIn = calls.some(({ method }) => method === 'loginSuccess') && field('signedIn').checked;
  home.hidden = !(isHome || closed || hasSignedIn);
  showCalls(calls);
  find('time').textContent = new Date().toLocaleTimeString([], { hour: '2-digit', minute: '2-digit' });
}

/** What a person does beside the phone, by the id of the control. */
const actions: Record<string, () => unknown> = {
  back: () => host()?.back(),
  home() {
    isHome = true;
  },
  restart: openPlugin,
  replace() {
    field('world').value = crypto.randomUUID();
    showMemory();
    openPlugin();
  },
  online() {
    host()?.setOnline(online.checked);
    find('.network').textContent = online.checked ? '' : 'No network';
  },
  newDevice: () => cloud().set({ newDevice: newDevice.checked }),
};
for (const [id, act] of Object.entries(actions)) {
  const control = find(`#${id}`);
  control.addEventListener(control instanceof HTMLInputElement ? 'change' : 'click', act);
}

for (const name of Object.keys(plugins)) {
  const icon = document.createElement('button');
  icon.className = 'icon';
  icon.textContent = name;
  icon.onclick = () => {
    field('component').value = name;
    openPlugin();
  };
  home.append(icon);
}

form.addEventListener('change', ({ target }) => {
  const { name, value, checked } = target as HTMLInputElement;
  if (name in settings) {
    // The open plug-in hears of it from its phone.
    memory().set(name, value);
    showMemory();
  } else if (name) {
    if (name === 'signedIn' && !checked) memory().set('session', undefined);
    openPlugin();
  }
});

/** What was chosen lasts for the tab, so that a change of the code shows the same phone again. */
for (const [name, value] of new URLSearchParams(sessionStorage.getItem('phone') ?? 'country=US')) {
  const control = field(name);
  if (control?.type === 'checkbox') control.checked = true;
  else if (control) control.value = value;
}
window.addEventListener('storage', showMemory);
showMemory();
frame.prepareHost = opened => opened.setOnline(online.checked);
openPlugin();
setInterval(follow, 250);
