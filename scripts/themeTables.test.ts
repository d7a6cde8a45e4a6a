/*
 * Checks the tables built from small made-up levels, without reading the levels' folders. A
 * factory fills in whatever a case does not care about, and cells are mostly found by their
 * column's name in keys. The cases cover order and editions, the choice of themes, and the clocks
 * of the first searches.
 */
import { expect, it } from 'vitest';
import { PlatformConfig } from '../src/framework/constant/PlatformConst.ts';
import { clashes, type LevelSource, themeTables } from './themeTables.ts';

/**
 * The first tip is empty, so the hints must pass over it to 'look'. Titles carry the stage ID and
 * thus clash only when IDs repeat.
 */
const level = (
  stageID: number,
  place: number,
  row: Partial<LevelSource['row']> = {},
  family = 'find',
): LevelSource => ({
  stageID,
  family,
  row: { place, ...row },
  texts: {
    title: `title ${stageID}`,
    task: 'find it',
    tips: [
      { id: 'a', tips: '' },
      { id: 'b', tips: 'look' },
    ],
    answer: 'there',
  },
});

it('writes a table for every edition, in playing order, for reviewers without horror', () => {
  const levels = [level(-3, 30, { type: [1, 4], item: ['Out'] }), level(-1, 10, { tag: 'horror' }), level(3055, 20)];
  const tables = themeTables(levels);
  const stages = (name: string) => {
    const { keys, values } = tables[name] ?? { keys: [], values: [] };
    return values.map((row) => [row[keys.indexOf('id')], row[keys.indexOf('stageID')]].join());
  };
  expect(stages('theme0')).toEqual(['1,-1', '2,3055', '3,-3']);
  // Without the horror level -1 the ids are counted afresh, so 3055 moves from 2 to 1.
  expect(stages('theme0_1')).toEqual(['1,3055', '2,-3']);
  for (const Config of Object.values(PlatformConfig)) {
    const { configSuffix, version } = new Config();
    const suffixes = version.includes('uvd') ? [`${configSuffix}_0`, `${configSuffix}_1`] : [configSuffix, '_1'];
    for (const suffix of suffixes) expect(Object.keys(tables)).toContain(`theme0${suffix}`);
  }
  const { keys = [], values = [] } = tables.theme0 ?? {};
  expect(Object.fromEntries(keys.map((key, i) => [key, values[2]?.[i]]))).toMatchObject({
    type: '1,4',
    item: '["Out"]',
    tag: '',
  });
  expect(tables.hints).toEqual({
    keys: ['stageID', 'tips', 'answer'],
    values: [-1, 3055, -3].map((id) => [id, 'look', 'there']),
  });
  // Level -4 takes the place of 3055 but has its own title, so one clash is reported, naming the
  // earlier level first.
  expect(clashes([...levels, level(-4, 20)])).toEqual(['3055 and -4 both have the place 20']);
});

it('makes themes of the levels by how they are played, and leaves out those that a reviewer would find empty', () => {
  const levels = [
    level(-1, 10, { tag: 'hot' }),
    level(3055, 20, {}, 'word'),
    level(-3, 30, { type: [4] }),
    level(-4, 40, { tag: 'horror' }, 'story'),
  ];
  const tables = themeTables(levels);
  const cells = (name: string, column: string) => {
    const { keys = [], values = [] } = tables[name] ?? {};
    return values.map((row) => row[keys.indexOf(column)]);
  };
  // Theme numbers keep their gaps when a theme is left out, while ids run on without one: theme 6
  // has id 5.
  expect([cells('theme', 'theme'), cells('theme', 'id')]).toEqual([
    [0, 1, 2, 3, 6],
    [1, 2, 3, 4, 5],
  ]);
  for (const name of cells('theme', 'themeName')) expect([...String(name)]).toHaveLength(4);
  expect([1, 2, 3, 6].map((theme) => cells(`theme${theme}`, 'stageID'))).toEqual([[-1], [3055], [-3], [-1, -3]]);
});

it('gives the first three searches no clock, and nobody more time for them', () => {
  const row = { countDown: 180, countBtn: true };
  // The places are 20 to 50, behind the word level at 10. That one keeps its clock without using
  // up one of the three; the fourth search has its clock again.
  const levels = [-1, -2, -3, -4].map((id, i) => level(id, 10 * (i + 2), row));
  const { keys = [], values = [] } = themeTables([level(3055, 10, row, 'word'), ...levels]).theme0 ?? {};
  const clocks = values.map((cells) => [cells[keys.indexOf('countDown')], cells[keys.indexOf('countBtn')]]);
  expect(clocks).toEqual([
    [180, 1],
    ['', ''],
    ['', ''],
    ['', ''],
    [180, 1],
  ]);
});
