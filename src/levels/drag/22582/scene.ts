/*
 * Sets up the ranking board, with ten queues in two columns over the painted wall. The queue
 * function gives each its area and seats, and the level's own class runs the scene. The peeking
 * emperor and his hiding place start inactive until that class turns them on.
 */
import { actor, lastScene, node, rankScene, screenSpot, sprite, standing } from '../../../common/drag/index.ts';
import level from './index.ts';
import Level22582 from './Level22582.ts';
import texts from './texts.ts';

/** Those with three sentences are so many that they stand in two rows. */
const MORE = 98;
const queue = (i: number) => {
  const row = Math.floor(i / 2);
  const more = row === 1 ? MORE : 0;
  const x = i % 2 ? 186 : -186;
  // Up is positive here and y is the middle of the whole panel, so the taller row drops by half
  // its extra height. Index 2 gives 348 - 206 - 49 = 93, and index 4 gives 348 - 412 - 98 = -162.
  const y = 348 - row * 206 - (row > 1 ? MORE : 0) - more / 2;
  // The size is that of the painted panel. Seats sit 18 lower than its middle because the header
  // takes up the top.
  return { at: [x, y] as const, size: [364, 202 + more] as const, seats: [x, y - 18] as const, rows: more ? 2 : 1 };
};

export default rankScene({
  kind: Level22582,
  board: [sprite('wall=wall'), actor('peeks', [-290, 470], { scale: 0.48, active: false })],
  front: [
    standing('crate', [-160, 456]),
    actor('cook', [-4, 476], { scale: 0.47 }),
    standing('counter', [44, 456]),
    standing('boxes', [106, 526], { scale: 0.66 }),
    node('hides', { at: [-296, 566], size: [130, 210], active: false }),
    actor('bearer', [262, 452], { scale: 0.54 }),
  ],
  innocent: [standing('lion', [-300, 458]), actor('director', [-160, 508], { scale: 0.37 })],
  above: [
    lastScene(
      'lunch',
      standing('throne', screenSpot(400, 1190), { scale: 1.12 }),
      actor('emperor', screenSpot(700, 1220), { scale: 1.25 }),
      actor('sits', screenSpot(400, 1040), { scale: 1.35, by: 'lap' }),
      standing('bows', screenSpot(190, 1230), { scale: 0.72 }),
      standing('lies', screenSpot(520, 1296), { scale: 0.9 }),
    ),
  ],
  waves: [
    [1, 2, 3, 4],
    [5, 6, 7, 8],
    [9, 10],
  ],
  vacant: 'own',
  placed: 'done',
  sitting: '',
  id: -22582,
  level,
  texts,
  size: [116, 130],
  pitch: [86, 118],
  places: Object.fromEntries(Array.from({ length: 10 }, (_, i) => [i + 1, queue(i)])),
  start: -330,
});
