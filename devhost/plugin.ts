import { AppRegistry } from 'react-native';
import { handOver } from './handOver';
import { insets } from './insets';
import { begin, parameters } from './parameters';
import { plugins } from './plugins';
import { prepareSession } from './session';

declare global {
  interface Window {
    /** Closes the plug-in and opens it again in the same program, as the phone app can do. */
    reopen?: () => void;
  }
}

const root = document.getElementById('root');
// A plug-in that doesn't start, or fails while it draws, leaves an empty page: React empties it after the error.
window.addEventListener('error', ({ message }) =>
  setTimeout(() => {
    if (root?.childElementCount === 0) root.textContent = message;
  }),
);

// In `plugin.html`, this is the padding of the element that plug-ins measure.
document.documentElement.style.setProperty('--bars', `${insets.top}px 0 ${insets.bottom}px`);

// Those who move by keyboard see a frame around what has the focus. Browsers would also show it after typing.
const { classList } = document.documentElement;
window.addEventListener('keyup', ({ key }) => key === 'Tab' && classList.add('byKeys'), true);
window.addEventListener('mousedown', () => classList.remove('byKeys'), true);

const { component = '' } = parameters;
const load = plugins[component];
if (!load) throw new Error(`plugin/plugins.js has no row "${component}"`);
await prepareSession();
begin();
const { globals, properties } = await handOver(component);
Object.defineProperties(window, Object.getOwnPropertyDescriptors(globals));
await load();
if (!AppRegistry.getAppKeys().includes(component)) {
  throw new Error(`"${component}" in plugin/plugins.js registers itself as "${AppRegistry.getAppKeys()}"`);
}

/** In a browser, this returns what `unmountApplicationComponentAtRootTag` takes. */
const open = (): unknown =>
  AppRegistry.runApplication(component, {
    rootTag: root,
    initialProps: properties,
  });
let opened = open();

window.reopen = () => {
  AppRegistry.unmountApplicationComponentAtRootTag(opened as number);
  opened = open();
};
