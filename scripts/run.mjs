// Runs a TypeScript file of the project in Node and calls its `main`: node scripts/run.mjs kit/bake.ts [arguments].
// Sources are read through Vite, so that they resolve exactly as in the game.
import path from 'node:path';
import { createRunnableDevEnvironment, resolveConfig } from 'vite';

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

const config = await resolveConfig(
  {
    configFile: false,
    envDir: false,
    cacheDir: '.cache/vite-run',
    logLevel: 'error',
    environments: {
      run: {
        consumer: 'server',
        dev: { moduleRunnerTransform: true },
        resolve: { external: true, mainFields: [], conditions: ['node', 'module-sync'] },
      },
    },
  },
  'serve',
);
const environment = createRunnableDevEnvironment('run', config, { runnerOptions: { hmr: false }, hot: false });
await environment.init();
try {
  const module = await environment.runner.import(path.resolve(file));
  // The environment stays open while `main` runs: it may import more on the way.
  const code = await module.main?.(rest);
  if (typeof code === 'number') process.exitCode = code;
} finally {
  await environment.close();
}
