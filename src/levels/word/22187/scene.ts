/*
 * Sets the places for the duel and for the ride that closes it. Hidden things and the darkness
 * start inactive, and index.ts shows them step by step.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * `hid10` is missing from the row of nine because it lies inside `dark` and appears with it. The
 * eyes are placed at -500,390, the upper left corner of that sheet, since they are drawn in scene
 * coordinates. `train` follows `riders`, so the car covers their legs.
 */
export default duelScene({
  id: -22187,
  level,
  texts,
  things: [
    // Whoever she has impressed leaves the bench and gets in behind him.
    ...[1, 2, 3, 4, 5].map((i) => standing(`ghost${i}`, spot(398 + i * 30, 552 - (i % 2) * 16), { scale: 0.34 })),
    ...Array.from({ length: 9 }, (_, i) => sprite(`hid${i + 1}=hid${i + 1}`, { at: spot(576, 536), active: false })),
  ],
  // Behind his back, and not quite.
  people: {
    jobseeker: { at: spot(300, 716), scale: 1 },
    hr: { at: spot(690, 700), tall: 340 },
  },
  innocent: [standing('car', spot(684, 744), { scale: 0.86 })],
  front: [
    standing('socket', spot(490, 706)),
    thing('plug', spot(448, 692)),
    sprite(
      'dark',
      { picture: 'common/ink', size: [1000, 780], opacity: 215, active: false, z: 1 },
      sprite('eyes=eyes', { ownOrigin: true, at: [-500, 390] }),
      sprite('hid10=hid10', { at: spot(640, 560), opacity: 255 }),
    ),
  ],
  above: [
    lastScene(
      'ride',
      standing('riders', screenSpot(752, 1150), { scale: 0.42 }),
      standing('train', screenSpot(752, 1190), { scale: 0.49 }),
      actor('boss', screenSpot(590, 1334), { scale: 1.11 }),
      actor('mum', screenSpot(322, 1334), { scale: 1.6 }),
    ),
  ],
});
