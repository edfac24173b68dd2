import { AppRegistry } from 'react-native';
import { handOver } from './handOver';
import { begin, parameters } from './parameters';
import { plugins } from './plugins';
import { prepareSession } from './session';

const { component = '' } = parameters;
const load = plugins[component];
if (!load) throw new Error(`No plug-in registers "${component}"`);
await prepareSession();
begin();
const { globals, properties } = await handOver(component);
Object.assign(window, globals);
await load();

AppRegistry.runApplication(component, {
  rootTag: document.getElementById('root'),
  initialProps: properties,
});
