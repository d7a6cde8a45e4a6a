// Runs a TypeScript file of the project in Node: node scripts/run.mjs kit/bake.ts [arguments].
// Sources are read through Vite, so that they resolve exactly as in the game.
import path from 'node:path';
import { runnerImport } from 'vite';

const [file, ...rest] = process.argv.slice(2);
if (!file) {
  console.error('usage: node scripts/run.mjs <file.ts> [arguments]');
  process.exit(2);
}
const { module } = await runnerImport(path.resolve(file), { configFile: false, logLevel: 'error' });
if (typeof module.main === 'function') {
  const code = await module.main(rest);
  if (typeof code === 'number') process.exitCode = code;
}
