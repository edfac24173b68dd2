import { AppRegistry } from 'react-native';
import { begin, parameters } from './parameters';
import { plugins } from './plugins';
import { prepareSession } from './session';
import { colorScheme } from './settings';

const { component = '', initialProperties } = parameters;
const load = plugins[component];
if (!load) throw new Error(`No plug-in registers "${component}"`);
await prepareSession();
begin();
await load();
AppRegistry.runApplication(component, {
  rootTag: document.getElementById('root'),
  initialProps: { ...initialProperties, colorMode: colorScheme() },
});
