/*
 * Sets up the shop: goods on shelves, the telephone with grandpa inside it, the keeper and his
 * counter. The parts in FITTED wait inactive within the mask under fit plus their id, and index.ts
 * shows each one when it is bought. 19 has no place there, because buying it shows the bun
 * instead, which lies outside the mask and can be dragged to the glass.
 */
import { actor, basketScene, lastScene, mask, node, sprite, standing, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The middle of the telephone, which leans on the counter. */
const CALL = [-218, 34] as const;

/** Where each part sits on the pipe once it is bought, from the middle of the telephone. */
const FITTED: readonly (readonly [id: number, x: number, y: number, scale: number, angle?: number])[] = [
  [10, -84, -84, 0.62],
  [11, -84, -80, 0.72],
  [13, -104, -104, 0.42],
  [12, -104, -52, 0.6, 40],
  [14, -58, -132, 0.42],
  [15, -100, -16, 0.54],
  [16, -46, -158, 0.56],
  [17, -44, -212, 0.6],
  [18, 26, -196, 0.6, 30],
];

/**
 * The water starts at -240 and rises by 20 with each of ten purchases, so it ends at -40, a little
 * below the middle of the glass.
 */
export default basketScene({
  id: -22358,
  level,
  texts,
  goods: [20, 13, 11, 24, 16, 21, 14, 22, 10, 18, 25, 12, 26, 15, 23, 17, 27, 19],
  shelves: { row: 3, top: 272, step: 88, across: 132, scale: 0.8, middle: 164 },
  apart: { 19: [206, -312] },
  basket: [0, -326],
  innocent: [
    node('glass', { at: CALL, size: [250, 500] }),
    node('hangUp', { at: [-218, -184], size: [80, 80] }),
    node('shop', { at: [292, -330], size: [130, 120] }),
  ],
  scenery: [
    thing('call', CALL),
    mask(
      'tub',
      { at: CALL, size: [264, 532], radius: 28 },
      actor('grandpa', [24, -330], { scale: 1.1 }),
      ...FITTED.map(([id, x, y, scale, angle = 0]) =>
        sprite(`${id}=fit${id}`, { at: [x, y], scale, angle, active: false }),
      ),
      standing('spray', [-90, -100]),
      node('water', { at: [0, -240] }, sprite('duck=bather', { at: [86, 24], scale: 0.6 }), standing('wave', [0, 0])),
    ),
    actor('keeper', [292, -404], { scale: 0.68 }),
    standing('counter', [0, -246]),
    sprite('hangUp=redButton', { at: [-218, -184] }),
    thing('lunch', [206, -344]),
    thing('bun', [40, -268], { active: false, z: 30 }),
  ],
  above: [lastScene('feeding')],
});
