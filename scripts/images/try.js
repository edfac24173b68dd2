import { fileURLToPath } from 'node:url';
import { forEachSystem } from './forEachSystem.js';

await forEachSystem(fileURLToPath(new URL('./tryOn.js', import.meta.url)));
