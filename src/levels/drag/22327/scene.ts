/*
 * Turns one table of floors and homes into both the stands of the tenants and the hidden slippers
 * of the flats that start with a guest. The slippers are named `slipper` plus the flat's number,
 * the name by which `Tower` finds them to show or hide them as flats empty and fill.
 */
import { actor, lastScene, type Stand, screenSpot, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import { Tower } from './Tower.ts';
import texts from './texts.ts';

/** Floor by floor from the roof: how high it lies, and who lives how far to the right. */
const FLOORS: readonly (readonly [floor: number, homes: Readonly<Record<string, number>>])[] = [
  [294, { 1: -259, 2: -70, 3: 100, 11: 279 }],
  [98, { 4: -284, 5: -110, 6: 90, 7: 284 }],
  [-98, { 8: -269, 12: -108, 9: 105, 10: 274 }],
  [-294, { 13: -239, 14: 10, 15: 249 }],
];
/**
 * Everyone stands 22 left of the home's x, so tenant 1 is at -281, 294. Number 11 uses its plain
 * picture and 12 the larger door; the rest use `at` plus their number.
 */
const spots = Object.fromEntries(
  FLOORS.flatMap(([floor, homes]) =>
    Object.entries(homes).map(([id, x]): [string, Stand] => [
      id,
      {
        at: [x - 22, floor],
        as: ({ 11: '11', 12: 'empty' } as Record<string, string>)[id] ?? `at${id}`,
        scale: id === '12' ? 0.88 : 0.43,
      },
    ]),
  ),
);

/**
 * `start` equals `touchMoveOffset` in index.ts, the highest `y` to which `Tower` lets the board
 * go. Flat 16 lies below the floors in the table, so it is added by hand.
 */
export default stripScene({
  id: -22327,
  level,
  texts,
  kind: Tower,
  start: 145,
  board: [
    sprite('wall=wall', { at: [0, -20] }),
    // A flat whose guest has been led away is as empty as the others.
    ...FLOORS.flatMap(([floor, homes]) =>
      Object.keys(level.sits).flatMap((id) =>
        homes[id] === undefined
          ? []
          : sprite(`nobody=slipper${id}`, { at: [homes[id] - 22, floor + 53], active: false }),
      ),
    ),
  ],
  frame: 'nobody',
  size: [94, 106],
  clues: [52, -92],
  cluesGo: true,
  plates: false,
  spots: { ...spots, 16: { at: [-20, -486], as: 'fang', scale: 1 } },
  innocent: [
    sprite('cactus=cactus', { at: [-4, -98], ownOrigin: true }),
    sprite('cat=cat', { at: [296, -488], ownOrigin: true, scale: 0.62 }),
  ],
  above: [
    lastScene(
      'hush',
      actor('broomer', screenSpot(470, 1210), { scale: 1.14, by: 'lap' }),
      sprite('quilt=quilt', { at: screenSpot(540, 1240), ownOrigin: true }),
    ),
  ],
});
