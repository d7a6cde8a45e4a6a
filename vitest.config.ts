/** Two groups of tests: 'unit' in Node, 'browser' with the built page in a real browser. */
import { configDefaults, defineConfig } from 'vitest/config';

const BROWSER = 'tests/browser/**/*.test.ts';

export default defineConfig({
  cacheDir: '.cache/vitest',
  test: {
    silent: 'passed-only',
    projects: [
      {
        test: {
          name: 'unit',
          include: ['{src,kit,scripts,tests}/**/*.test.ts'],
          exclude: [...configDefaults.exclude, BROWSER],
          globalSetup: 'scripts/prepareLists.ts',
          testTimeout: 30_000,
        },
      },
      {
        test: {
          name: 'browser',
          include: [BROWSER],
          // after all others, two files at a time: no more browsers may be at work on one machine
          sequence: { groupOrder: 1 },
          maxWorkers: 2,
          globalSetup: 'tests/browser/setup.ts',
          // a busy machine without a graphics card takes its time
          testTimeout: 180_000,
          hookTimeout: 60_000,
        },
      },
    ],
  },
});
