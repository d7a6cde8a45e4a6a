/** Strips in which some come by themselves: in whatever order the others are fetched, everybody gets home. */
import { expect, test } from 'vitest';
import { openLevel } from '../../testing/play.ts';
import { fetchAll } from './followSolution.ts';

test.each([-22841, -22783, -23060, -23441, -23345])('%i is won from behind, and nobody is left over', async (id) => {
  const { g, levels } = await openLevel(id);
  const now = () => levels.level;
  const ids = now()
    ?.find('move')
    ?.children.flatMap((card) => card.child('piece')?.children[0]?.key.split(',')[0] ?? []);
  await g.play(fetchAll((ids ?? []).reverse(), 4), now);
  await g.until(() => g.events('winShown').length > 0, 30, 'the win');
  expect(
    now()
      ?.find('move')
      ?.children.some((card) => card.active) ?? false,
  ).toBe(false);
});
