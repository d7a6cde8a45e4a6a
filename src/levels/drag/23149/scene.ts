import {
  actor,
  CompanyLevel,
  lastScene,
  on,
  rankScene,
  screenSpot,
  standing,
  thing,
  type XY,
} from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Middle of each table's guests, the first one highest up; below the tenth there is only the pot. */
const PITCH = 136;
const heightOf = (i: number): number => 667 - i * PITCH;

export default rankScene({
  kind: CompanyLevel,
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
      return [i + 1, { at: [0, y] as XY, size: [720, PITCH - 4] as XY, seats: [46, y] as XY }];
    }),
  ),
  innocent: [thing('parrot', [318, heightOf(4) + 2]), thing('duck', [318, heightOf(9) + 6])],
  front: [
    ...Array.from({ length: 10 }, (_, i) => standing(`board${i + 1}`, [46, heightOf(i) - 62])),
    standing('pot', [0, -740]),
  ],
  waves: [
    [6, 7, 8, 9, 10],
    [1, 2, 3, 4, 5],
  ],
  ticks: true,
  start: 425,
  above: [
    lastScene(
      'kitchen',
      actor('ladles', screenSpot(748, 1130), { scale: 0.86 }),
      actor('eats', screenSpot(560, 1110), { scale: 0.74 }),
      standing('cauldron', screenSpot(560, 1240)),
      actor('tutor', screenSpot(268, 1336), { scale: 1.06 }),
      standing('icicles', on('tutor', 'neck')),
    ),
  ],
});
