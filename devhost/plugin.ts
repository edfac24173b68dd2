import { AppRegistry } from 'react-native';
import { handOver } from './handOver';
import { begin, parameters } from './parameters';
import { plugins } from './plugins';
import { prepareSession } from './session';

declare global {
  interface Window {
    /** Closes the plug-in and opens it again in the same program, as the phone app can do. */
    reopen?: () => void;
  }
}

/** Says on the page why no plug-in shows. */
function giveUp(reason: string): never {
  document.body.textContent = reason;
  throw new Error(reason);
}

const { component = '' } = parameters;
const load = plugins[component] ?? giveUp(`plugin/plugins.js has no row "${component}"`);
await prepareSession();
begin();
const { globals, properties } = await handOver(component);
Object.defineProperties(window, Object.getOwnPropertyDescriptors(globals));
await load();
if (!AppRegistry.getAppKeys().includes(component)) {
  giveUp(`"${component}" in plugin/plugins.js registers itself as "${AppRegistry.getAppKeys()}"`);
}

/** In a browser, this returns what `unmountApplicationComponentAtRootTag` takes. */
const open = (): unknown =>
  AppRegistry.runApplication(component, {
    rootTag: document.getElementById('root'),
    initialProps: properties,
  });
let opened = open();

window.reopen = () => {
  AppRegistry.unmountApplicationComponentAtRootTag(opened as number);
  opened = open();
};
