/** Investigations: what the clues answer, who waits to be heard, and what a verdict takes. */
import { expect, test } from 'vitest';
import { openLevel } from '../../testing/play.ts';

test('one scene shows at a time, and an answer given from the row keeps the bag from offering others', async () => {
  const { g } = await openLevel(-21476);
  await g.run(0.5);
  // `soil` belongs to the scene that shows first and `ivy` to one that must still be hidden.
  expect(['soil', 'ivy'].map((name) => g.find(name)?.visible)).toEqual([true, false]);
  for (const clue of ['soil', 'leaf']) {
    await g.tap(clue);
    await g.run(2.4);
  }
  for (const [thing, onto] of [
    ['can', 'leaf'],
    ['badge', 'bow'],
  ] as const) {
    await g.drag(thing, onto);
    await g.run(2.4);
  }
  // What was found can be read again, and moves nothing.
  await g.tap('soil');
  expect(g.find('段安说/text')?.text).toContain('死者倒下时');
  await g.run(2);
  await g.tap('女员工');
  await g.run(6);
  for (const clue of ['money', 'medicine']) {
    await g.tap(clue);
    await g.run(2.4);
  }
  // The answer is given through the row; three seconds later `钱` must be hidden and the talk must
  // have gone on to `talk1`.
  await g.tap('btnBao');
  await g.tap('answerItemNode');
  await g.run(3);
  expect([g.find('钱')?.visible, g.find('talk1')?.visible]).toEqual([false, true]);
});

test('a person is put onto their own silhouette only, and brings the clues along', async () => {
  const { g } = await openLevel(-21723);
  await g.run(0.6);
  expect(g.find('脖子勒痕')?.visible).toBe(false);
  await g.drag('ladyCard', 'duanAn');
  await g.run(0.5);
  // A drop on the wrong person must change nothing, so both nodes are checked before the right
  // drop as well as after it.
  expect([g.find('real')?.visible, g.find('脖子勒痕')?.visible]).toEqual([false, false]);
  await g.drag('ladyCard', '女士/shadow');
  await g.run(0.5);
  expect([g.find('real')?.visible, g.find('脖子勒痕')?.visible]).toEqual([true, true]);
});

test('who knocks goes on until the door is opened, and not a moment longer', async () => {
  const { g } = await openLevel(-21663);
  // Counts the whole sound history, which includes earlier knocks, so only differences between two
  // counts mean anything.
  const knocks = () => g.host.sound.history.filter(({ name }) => name === 'knock').length;
  const tap = async (name: string, seconds: number) => {
    await g.tap(name);
    await g.run(seconds);
  };
  // Waits for the thing itself and not for a fixed time, since a tap before it shows would be
  // lost.
  await g.until(() => g.find('touch_leave')?.visible === true);
  await tap('touch_leave', 7);
  await g.drag('touch_medicine', 'hoarse');
  await g.run(4);
  for (const clue of ['touch_ribbon', 'touch_sack', 'bell', 'touch_card', 'touch_card_big']) await tap(clue, 4);
  await tap('touch_near', 14);
  const before = knocks();
  await g.run(20);
  // Twenty seconds bring exactly ten knocks, one every two seconds.
  expect(knocks()).toBe(before + 10);
  await tap('touch_door', 10);
  // Still measured from `before`: ten more seconds have passed since the door was tapped, and none
  // of them may add a knock.
  expect(knocks()).toBeLessThanOrEqual(before + 10);
});
