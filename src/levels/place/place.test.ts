/** Drops that are refused, and cards that come when their time has come. */
import { expect, test } from 'vitest';
import { pull, tap, wait } from '../../common/level/moves.ts';
import { giving } from '../../common/place/placeSolution.ts';
import { openLevel } from '../../testing/play.ts';
import bicycle from './22638/index.ts';

test('a thing that stands on another waits for it', async () => {
  const { g, level } = await openLevel(-22329);
  const give = (id: string) => g.play([pull(id, 'node_1', 'nodeList', [0, 100])], () => level);
  const stands = (id: string) => level.find('imgNode')?.child(id)?.active;
  await give('49');
  expect(stands('49')).toBe(false);
  await give('50');
  await give('49');
  expect([stands('50'), stands('49')]).toEqual([true, true]);
});

test('a bicycle without a radio gets its number plate', async () => {
  const { g, level } = await openLevel(-22638);
  const parts = giving(bicycle, 48, 44, 45, 37, 46, 43, 41, 39, 40, 47, 36, 50);
  await g.play([...parts, tap('phoneNode'), wait(3), ...giving(bicycle, 38), wait(12)], () => level);
  expect(g.events('won')).toHaveLength(1);
});

test('concrete comes when both halves are in the pool; whoever has begun without a helmet gets none', async () => {
  const { g, level } = await openLevel(-24138);
  await g.run(3);
  const give = (id: string, to: string) => g.play([pull(id, to, 'nodeList'), wait(3)], () => level);
  const cards = () => level.find('nodeList')?.find('content')?.children ?? [];
  const lies = (id: string) => cards().some((card) => card.find('imgIcon')?.data.targetId === id);
  await give('19', 'area_pool');
  expect(lies('12')).toBe(false);
  await give('17', 'area_pool');
  expect(lies('12')).toBe(true);
  await give('18', 'site');
  await give('1', 'huangshang');
  expect([lies('18'), lies('1')]).toEqual([false, true]);
});
