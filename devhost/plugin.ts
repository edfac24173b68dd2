import { AppRegistry } from 'react-native';
import { parameters } from './parameters';
import { plugins } from './plugins';
import { prepareSession } from './session';

const { component = '', initialProperties } = parameters;
const load = plugins[component];
if (!load) throw new Error(`No plug-in registers "${component}"`);
await prepareSession();
await load();
AppRegistry.runApplication(component, {
  rootTag: document.getElementById('root'),
  initialProps: initialProperties,
});
