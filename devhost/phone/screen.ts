import type { HostCall } from '../hostModule';
import { field, find, form, frame, host, session } from './page';

const [home, tabs, hostPage] = [find('.home'), find('.tabs'), find('.hostPage')];
const [homeTab, pluginTab] = tabs.querySelectorAll('button');

/** The home screen was called up over the plug-in. */
let isHome = false;
/** How many calls the plug-in had made when it last came to the front. */
let seen = 0;

/** The phone remembers these. In the address they would undo what is chosen before the plug-in's page has begun. */
const remembered = ['language', 'colorMode', 'signedIn'];

/** A fresh page is a fresh plug-in. */
export function openPlugin(properties: Record<string, string> = {}): void {
  const chosen = new URLSearchParams(new FormData(form) as never);
  for (const name of remembered) chosen.delete(name);
  sessionStorage.setItem('phone', String(chosen));
  for (const [name, value] of Object.entries(properties)) chosen.set(name, value);
  isHome = false;
  seen = 0;
  frame.contentWindow?.location.replace(`/plugin.html?${chosen}`);
}

export function goHome(): void {
  isHome = true;
}

/** The plug-in is looked at again. */
export function comeToFront(): void {
  isHome = false;
  seen = host()?.calls.length ?? 0;
  host()?.emit('MessageCenterWillAppear');
}

export function goBack(): void {
  if (hostPage.hidden) host()?.back();
  else comeToFront();
}

homeTab?.addEventListener('click', goHome);
pluginTab?.addEventListener('click', () => (host()?.closed ? openPlugin() : comeToFront()));

/** Keeps up with the plug-in. Whoever has left it is back at the phone app, and so is whoever has signed in. */
export function showScreen(calls: HostCall[]): void {
  const hasSignedIn = session() && calls.some(({ method }) => method === 'loginSuccess');
  home.hidden = !(isHome || host()?.closed || hasSignedIn);

  const jump = calls.slice(seen).findLast(({ method }) => /^(goto|jumpTo|openSystem)/.test(method));
  hostPage.hidden = !jump;
  if (jump) find('.hostPage pre').textContent = JSON.stringify(jump.args[0] ?? jump.method, null, 2);

  const bar = calls.findLast(({ method }) => method === 'showTabbar' || method === 'hideTabbar');
  const isCovered = home.hidden && (jump || bar?.method === 'hideTabbar');
  tabs.hidden = !field('scene').checked || Boolean(isCovered);
  homeTab?.setAttribute('aria-pressed', String(!home.hidden));
  pluginTab?.setAttribute('aria-pressed', String(home.hidden));
}
