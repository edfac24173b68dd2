import './choices';
import './notifications';
import './steer';
import { plugins } from '../plugins';
import type { Session } from '../session';
import { cloud, field, find, form, frame, host, memory, session } from './page';
import { goBack, goHome, openPlugin, showScreen } from './screen';
import { showCalls } from './showCalls';

const [online, newDevice] = [find<HTMLInputElement>('#online'), find<HTMLInputElement>('#newDevice')];

/** The phone keeps these itself, and plug-ins change them too. */
const settings = { language: 'en', colorMode: 'default' };

function showMemory(): void {
  for (const [name, usual] of Object.entries(settings)) field(name).value = memory().get(name) ?? usual;
  const colorMode = field('colorMode').value;
  find('.phone').style.colorScheme = colorMode === 'default' ? '' : colorMode;
  showUser(session());
}

function showUser(user?: Session): void {
  const name = String(user?.nickname);
  const choice = find<HTMLSelectElement>('[name=signedIn]');
  choice.value = String(user?.uid ?? 0);
  // Somebody who wasn't there when the world began.
  if (!choice.value) choice.add(new Option(name, String(user?.uid), false, true));
  find<HTMLFieldSetElement>('fieldset').disabled = !user;
  find('.home p').textContent = user ? `${name} is signed in` : 'Nobody is signed in';
}

function follow(): void {
  const { calls = [] } = host() ?? {};
  showScreen(calls);
  showCalls(calls);
  find('time').textContent = new Date().toLocaleTimeString([], { hour: '2-digit', minute: '2-digit' });
}

/** What a person does beside the phone, by the id of the control. */
const actions: Record<string, () => unknown> = {
  back: goBack,
  home: goHome,
  restart: () => openPlugin(),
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
  find('.home').append(icon);
}

for (const control of document.querySelectorAll<HTMLElement>('[data-needs]')) {
  control.hidden = !((control.dataset.needs ?? '') in plugins);
}

form.addEventListener('change', async ({ target }) => {
  const { name, value } = target as HTMLInputElement;
  if (name in settings) {
    // The open plug-in hears of it from its phone.
    memory().set(name, value);
    showMemory();
    return;
  }
  if (name === 'signedIn') {
    memory().set('session', value === '0' ? undefined : await cloud().signIn(value, field('country').value));
    showMemory();
  }
  if (name) openPlugin();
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
