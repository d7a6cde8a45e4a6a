/*
 * Plays the stored winning moves of two levels through `watch` and checks that the record reaches
 * a win without a fault, with an ending that covers more than a second.
 */
import { expect, test } from 'vitest';
import { User } from '../../src/framework/services.ts';
import { levelFolders, solutionOf } from '../../src/testing/levels.ts';
import { atLevel } from '../../src/testing/road.ts';
import { levelHost } from '../levelHost.ts';
import { watch } from './watch.ts';

/** The last move of the first waits until all is over; the second loses when anybody dawdles. */
test.each([-21769, -22119])('the win of %i is seen until its popup comes', async (stage) => {
  const folder = levelFolders.find(({ id }) => id === stage);
  if (!folder) throw new Error('no such level');
  const g = await atLevel(stage, await levelHost(folder));
  const { win } = await solutionOf(folder);
  const { over, ending, last, steps, fault } = await watch(g, () => User.getTempData('levelContent'), win);
  expect({ over, fault }).toEqual({ over: 'won', fault: undefined });
  const [first, end] = [ending[0]?.time ?? 0, ending.at(-1)?.time ?? 0];
  expect(end - first).toBeGreaterThan(1);
  expect(last.time).toBeGreaterThan(first);
  // The closing step holds the lines spoken since the last step taken during play, so this fails
  // if the final words are lost.
  expect(steps.at(-1)?.lines.length).toBeGreaterThan(0);
});
