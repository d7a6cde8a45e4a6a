/** Every level holds what levels promise, from its own data; all cores check them as `npm run levels` does. */
import { beforeAll, expect, test } from 'vitest';
import { checkLevels } from '../../scripts/levels.ts';
import { projectLevels } from '../../scripts/tables.ts';
import { clashes } from '../../scripts/themeTables.ts';
import type { LevelReport } from '../testing/checks/checkLevel.ts';
import { levelFolders } from '../testing/levels.ts';

let reports: LevelReport[] = [];

beforeAll(async () => {
  reports = await checkLevels();
}, 600_000);

test.each(levelFolders)('$family/$id', ({ id }) => {
  const report = reports.find((one) => one.id === id);
  expect(report?.missing).toEqual([]);
  expect(report?.solved).toBe(true);
});

test('every level has a place and a title of its own', async () => {
  const levels = await projectLevels();
  expect(levels).toHaveLength(levelFolders.length);
  expect(clashes(levels)).toEqual([]);
});
