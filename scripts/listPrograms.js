// Tells `npm run types` what runs on phones: the plug-ins, and what they import. Scripts for Node may
// stand beside them.
import { writeFileSync } from 'node:fs';
import { plugins } from '../plugin/plugins.js';

const files = Object.values(plugins).map(file => `../${file}`);
writeFileSync('node_modules/.programs.json', JSON.stringify({ extends: '../tsconfig.product.json', files }));
