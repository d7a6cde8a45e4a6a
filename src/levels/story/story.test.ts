/** The clock and the clues of the locked room. */
import { expect, test } from 'vitest';
import { openLevel, type Played } from '../../testing/play.ts';

async function toLastScene(): Promise<Played> {
  const { g } = await openLevel(-21795);
  await g.run(1);
  for (const clue of [1, 2, 3, 4]) await g.tap(`touch_1_${clue}`);
  await g.run(5);
  await g.tap('touch_2_1');
  await g.run(5);
  return g;
}

test('clues tapped faster than their lines all count; the choices come after the last line', async () => {
  const g = await toLastScene();
  await g.swipe('move_3_2', [0, 40]);
  await g.tap('touch_3_5');
  await g.run(0.1);
  for (const clue of ['touch_3_1', 'touch_3_2', 'touch_3_3', 'touch_3_4', 'touch_3_5_big']) await g.tap(clue);
  expect(g.find('count')?.text).toBe('找出可疑点：5/5');
  await g.run(3);
  expect(g.find('touch3')?.visible).toBe(false);
  await g.run(0.6);
  expect(g.find('touch3')?.visible).toBe(true);
  await g.tap('touch3');
  await g.run(6);
  expect([g.events('won').length, g.events('lost').length]).toEqual([1, 0]);
});

test('the room is lost when its clock has shown zero for a second', async () => {
  const { g } = await openLevel(-21795);
  await g.run(0.6);
  expect(g.find('time')?.text).toBe('180');
  await g.run(181);
  expect([g.find('time')?.text, g.find('baozha')?.visible]).toEqual(['0', false]);
  await g.run(2.6);
  expect(g.find('baozha')?.visible).toBe(true);
  await g.run(5);
  expect([g.events('won').length, g.events('lost').length]).toEqual([0, 1]);
});
