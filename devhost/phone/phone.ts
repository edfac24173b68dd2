import { countries } from '../../packages/sdk/src/region/countries/countries';
import { plugins } from '../plugins';
import { masked } from './masked';

const languages = [
  ...['en', 'zh-Hans', 'zh-Hant', 'zh-HK', 'zh-TW', 'ar', 'cs', 'da', 'de', 'es', 'es-LA', 'et', 'fi', 'fr'],
  ...['he', 'hu', 'id', 'it', 'ja', 'ko', 'lt', 'lv', 'ms', 'nb', 'nl', 'pl', 'pt', 'ro', 'ru', 'sk', 'sv'],
  ...['th', 'tr', 'uk', 'vi'],
];

const events = {
  langDidChange: '',
  themeDidChange: '{"colorScheme":"dark"}',
  systemInsetsChanged: '{"top":40,"bottom":20}',
  onAliOnepassTokenFailed: '{"code":"700002"}',
  MessageCenterEvent: '{"page":"MessageCenterMain"}',
  MessageCenterWillAppear: '',
  QXProfilePluginViewWillAppearEvent: '',
};

const form = document.querySelector('form') as HTMLFormElement;
const frame = document.querySelector('iframe') as HTMLIFrameElement;
const log = document.querySelector('.log') as HTMLOListElement;

/** Selects and buttons are read like inputs here. */
const field = (name: string) => form.elements.namedItem(name) as HTMLInputElement;

function fill(name: string, options: [value: string, text: string][]): void {
  field(name).append(...options.map(([value, text]) => new Option(text, value)));
}

const countryNames = new Intl.DisplayNames('en', { type: 'region', fallback: 'code' });
fill(
  'component',
  Object.keys(plugins).map(name => [name, name]),
);
fill(
  'country',
  countries.map(({ abbr }) => [abbr, `${countryNames.of(abbr)} (${abbr})`]),
);
fill(
  'language',
  languages.map(code => [code, code]),
);
document.getElementById('events')?.append(...Object.keys(events).map(name => new Option(name)));

/** What is chosen lasts for the tab, so that a change of the code shows the same phone again. */
const chosen = new URLSearchParams(sessionStorage.getItem('phone') ?? 'country=US&language=en');
for (const [name, value] of chosen) {
  const control = field(name);
  if (control?.type === 'checkbox') control.checked = true;
  else if (control) control.value = value;
}

const startParameters = ['component', 'system', 'country', 'signedIn', 'testBuild', 'oneClick'];
const worldOf = () => chosen.get('world') ?? 'home';

function remember(): void {
  for (const name of [...startParameters, 'language', 'colorMode']) {
    const { type, checked, value } = field(name);
    if (type === 'checkbox' && !checked) chosen.delete(name);
    else chosen.set(name, value);
  }
  sessionStorage.setItem('phone', String(chosen));
}

let shownCalls = 0;

/** A fresh frame is a fresh plug-in. */
function restart(): void {
  remember();
  log.replaceChildren();
  shownCalls = 0;
  frame.src = `/plugin.html?${chosen}`;
}

const host = () => frame.contentWindow?.host;

async function tellCloud(what: string, body: object): Promise<void> {
  const headers = { 'Content-Type': 'application/json' };
  await fetch(`/cloud/${worldOf()}/${what}`, { method: 'POST', headers, body: JSON.stringify(body) });
}

const parsed = (name: string) => (field(name).value ? JSON.parse(field(name).value) : undefined);

const actions: Record<string, () => unknown> = {
  back: () => host()?.back(),
  restart,
  forget() {
    chosen.set('world', crypto.randomUUID().slice(0, 8));
    restart();
  },
  emit: () => host()?.emit(field('event').value, parsed('payload')),
  force: () =>
    tellCloud('answers', {
      path: field('path').value,
      answer: parsed('answer'),
      status: field('status').value ? Number(field('status').value) : undefined,
    }),
};

/** What a running phone can change reaches the plug-in as it would from the phone app. */
const changes: Record<string, () => unknown> = {
  language() {
    host()?.answer('LocalizationModule', 'getLanguage', field('language').value);
    host()?.emit('langDidChange');
  },
  colorMode() {
    const colorScheme = field('colorMode').value;
    host()?.answer('QXPluginDarkMode', 'getColorScheme', colorScheme);
    host()?.emit('themeDidChange', { colorScheme });
  },
  online: () => host()?.setOnline(field('online').checked),
  newDevice: () => tellCloud('settings', { newDevice: field('newDevice').checked }),
  event() {
    field('payload').value = events[field('event').value as keyof typeof events] ?? '';
  },
};

form.addEventListener('submit', event => event.preventDefault());
form.addEventListener('click', ({ target }) => {
  if (target instanceof HTMLButtonElement) actions[target.name]?.();
});
form.addEventListener('change', ({ target }) => {
  const { name } = target as HTMLInputElement;
  remember();
  if (startParameters.includes(name)) restart();
  else changes[name]?.();
});

function showCalls(): void {
  const calls = host()?.calls ?? [];
  for (const { module, method, args } of calls.slice(shownCalls)) {
    const line = document.createElement('li');
    const place = line.appendChild(document.createElement('span'));
    place.textContent = `${module}.`;
    line.append(`${method}${masked(args).replace(/^\[/, '(').replace(/\]$/, ')')}`);
    log.prepend(line);
  }
  shownCalls = calls.length;
  frame.parentElement?.classList.toggle('closed', host()?.closed ?? false);
}
setInterval(showCalls, 300);

restart();
