import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { forEachSystem } from './forEachSystem.js';
import { programs } from './programs.js';

const missing = Object.keys(programs).filter(name => !existsSync(`build/programs/ios/${name}.js`));
if (missing.length > 0) {
  console.error(`Run \`npm run build\` first: there are no program images of ${missing.join(', ')}`);
  process.exit(1);
}
await forEachSystem(fileURLToPath(new URL('./tryOn.js', import.meta.url)));
