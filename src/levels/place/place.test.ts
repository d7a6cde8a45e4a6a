/** Refused and hasty drops. */
import { expect, test } from 'vitest';
import { pull } from '../../common/level/moves.ts';
import { openLevel } from '../../testing/play.ts';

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
