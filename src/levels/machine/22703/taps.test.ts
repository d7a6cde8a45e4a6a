/** A column comes down when one of its tiles is taken: whoever taps twice in a row has aimed before. */
import { expect, test } from 'vitest';
import { openLevel } from '../../../testing/play.ts';

const COLUMN = -265;
const [TOP, BOTTOM] = [-46, -236];

test.each([
  ['quick fingers get the tile that they saw', TOP, 0.2, true],
  ['a slip on the same place takes nothing', BOTTOM, 0.2, false],
  ['later taps take what is there now', TOP, 0.6, false],
])('%s', async (_what, y, later, getsTop) => {
  const { g, level } = await openLevel(-22703);
  await g.run(0.5);
  const pile = () => [...(level.find('Group')?.children ?? [])];
  const tray = () => [...(level.find('Collection')?.children ?? [])];
  const top = pile().find((tile) => Math.round(tile.x) === COLUMN && Math.round(tile.y) === TOP);
  expect(top).toBeDefined();
  await g.tap('Group', { at: [COLUMN, BOTTOM] });
  await g.run(later);
  const before = tray().length;
  await g.tap('Group', { at: [COLUMN, y] });
  expect(top?.parent?.name === 'Collection').toBe(getsTop);
  expect(tray().length).toBe(before + (y === BOTTOM ? 0 : 1));
});
