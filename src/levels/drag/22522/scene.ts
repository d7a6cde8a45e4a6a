/*
 * Lays out the stall: where each of the fifteen pieces starts and where it belongs. `tub` turns a
 * column and a row into a goal, and `queued` turns a position in one of two lines into a start.
 * The picture `spa` waits inactive at z 30 until the closing in index.ts shows it.
 */
import { actor, pileScene, sprite, standing, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Four shelves of ice on each side of the door, two tubs on each. */
const tub = (column: number, row: number): XY => [[-313, -187, 187, 313][column] ?? 0, 298 - row * 135];
/** They queue from the left, crabs first. */
const queued = (i: number, row: number): XY => [204 - i * 86 - row * 8, -292 - row * 104];

/**
 * Number 62 needs two columns, so its goal is written out: 247 is about midway between 187 and
 * 313, and 163 is row 1, 298 - 135. No other piece may therefore use `tub(2, 1)` or `tub(3, 1)`.
 */
export default pileScene({
  id: -22522,
  level,
  texts,
  outlines: true,
  equal: [[48, 49, 50]],
  scenery: [actor('owner', [0, -186], { scale: 1.2 }), standing('boots', [0, -190])],
  innocent: [
    standing('timeClock', [322, -346]),
    sprite('seal=seal', { at: [312, -404] }),
    sprite('crabStick=crabStick', { at: [176, -222], angle: 8 }),
  ],
  front: [sprite('spa=spa', { active: false, z: 30 })],
  pieces: {
    48: { at: tub(1, 0), from: queued(0, 0), turns: true },
    51: { at: tub(0, 0), from: queued(2, 0), turns: true },
    52: { at: tub(2, 0), from: queued(4, 0), turns: true },
    61: { at: tub(3, 0), from: queued(6, 0), turns: true },
    54: { at: tub(0, 1), from: queued(5, 0), turns: true },
    59: { at: tub(1, 1), from: queued(1, 1), turns: true },
    62: { at: [247, 163], from: [-230, -222], turns: true },
    57: { at: tub(0, 2), from: queued(6, 1), turns: true },
    49: { at: tub(1, 2), from: queued(0, 1), turns: true },
    53: { at: tub(2, 2), from: queued(3, 0), turns: true },
    58: { at: tub(3, 2), from: queued(2, 1), turns: true },
    60: { at: tub(0, 3), from: queued(4, 1), turns: true },
    55: { at: tub(1, 3), from: queued(3, 1), turns: true },
    56: { at: tub(2, 3), from: queued(5, 1), turns: true },
    50: { at: tub(3, 3), from: queued(1, 0), turns: true },
  },
});
