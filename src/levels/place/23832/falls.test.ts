/*
 * Drops pieces in an order that is partly too early and checks who is visible after each one. The
 * short waits end inside a fall's 2.2 seconds, the long ones after it, so both ways back are
 * covered.
 */
import { expect, test } from 'vitest';
import { pull, wait } from '../../../common/level/moves.ts';
import { openLevel } from '../../../testing/play.ts';

test('who falls off what came too early is back for the next thing', async () => {
  const { g, level } = await openLevel(-23832);
  await g.run(3);
  const seen = (...names: string[]) => names.filter((name) => level.find(name)?.active);
  const give = (id: string, seconds: number) => g.play([pull(id, 'site'), wait(seconds)], () => level);
  await give('44', 0.5);
  expect(seen('walker', 'fall44')).toEqual(['fall44']);
  // The walker is back although his fall's time is not up: a new drop restores him first.
  await give('43', 0.5);
  expect(seen('walker', 'ferry', 'fall44', 'fall43')).toEqual(['walker', 'fall43']);
  await give('50', 4);
  expect(seen('walker', 'ferry', 'rider', 'fall43')).toEqual(['ferry', 'rider']);
  expect(level.find('imgNode')?.child('50')?.active).toBe(true);
  await give('41', 4);
  expect(seen('walker', 'ferry', 'rider', 'strands', 'fall41')).toEqual(['ferry', 'rider', 'strands']);
});
