import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { forEachSystem } from './forEachSystem.js';
import { programsOf } from './programs.js';

const missing = programsOf(process.argv.slice(2))
  .map(([name]) => name)
  .filter(name => !existsSync(`build/programs/ios/${name}.js`));
if (missing.length > 0) {
  console.error(`Run \`npm run build\` first: there are no program images of ${missing.join(', ')}`);
  process.exit(1);
}
await forEachSystem(fileURLToPath(new URL('./tryOn.js', import.meta.url)));
