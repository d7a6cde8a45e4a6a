// Runs a TypeScript file of the project in Node and calls its `main`: node scripts/run.mjs kit/bake.ts [arguments].
import path from 'node:path';
import { load } from './run/modules.mjs';
import { nameSources } from './run/traces.mjs';

// Whoever reads along has seen enough: `npm run find -- tea | head`.
process.stdout.on('error', (error) => {
  if (error.code !== 'EPIPE') throw error;
  process.exit();
});

const [file, ...rest] = process.argv.slice(2);
if (!file) {
  console.error('usage: node scripts/run.mjs <file.ts> [arguments]');
  process.exit(2);
}

nameSources();
const module = await load(path.resolve(file));
const code = await module.main?.(rest);
if (typeof code === 'number') process.exitCode = code;
