/*
 * Arranges ten tables one above the other, with the pot and the waiter below and the kitchen as
 * the last scene. Tables, boards and both animals take their height from heightOf, so they move
 * together.
 */
import { actor, lastScene, on, rankScene, screenSpot, standing, thing, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Middle of each table's guests, the first one highest up; below the tenth there is only the pot. */
const PITCH = 136;
/**
 * The wall's rowY with its sign turned, since y counts upwards here: 777 for the first table, -447
 * for the tenth. Change both together.
 */
const heightOf = (i: number): number => 777 - i * PITCH;

export default rankScene({
  id: -23149,
  level,
  texts,
  vacant: 'nobody',
  placed: 'done',
  sitting: 'sits',
  size: [114, 128],
  pitch: [136, 128],
  places: Object.fromEntries(
    Array.from({ length: 10 }, (_, i) => {
      const y = heightOf(i);
      // Four less than the pitch, which leaves a gap between neighbouring places.
      return [i + 1, { at: [0, y] as XY, size: [720, PITCH - 4] as XY, seats: [46, y] as XY }];
    }),
  ),
  innocent: [thing('parrot', [318, heightOf(4) + 2]), thing('duck', [318, heightOf(9) + 6])],
  front: [
    ...Array.from({ length: 10 }, (_, i) => standing(`board${i + 1}`, [46, heightOf(i) - 62])),
    actor('waiter', [0, -980], { scale: 1.14 }),
    standing('pot', [0, -860]),
  ],
  waves: [
    [6, 7, 8, 9, 10],
    [1, 2, 3, 4, 5],
  ],
  ticks: true,
  start: 535,
  above: [
    lastScene(
      'kitchen',
      actor('tutor', screenSpot(580, 1250), { scale: 1.34 }),
      standing('icicles', on('tutor', 'neck')),
      standing('brim', screenSpot(0, 0)),
      actor('ladles', screenSpot(222, 1290), { scale: 0.86 }),
    ),
  ],
});
