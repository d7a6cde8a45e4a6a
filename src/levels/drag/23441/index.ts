import { cutTo, effect, type StripOptions } from '../../../common/drag/index.ts';

/** What is heard when somebody comes, if not a gasp. */
const CRIES: Readonly<Record<number, string>> = {
  1: 'scream',
  2: 'ghost',
  4: 'burp',
  6: 'ghost',
  7: 'snore',
  11: 'sweep',
  15: 'eat',
  19: 'ghost',
  20: 'wind',
  22: 'eat',
  25: 'ghost',
};

/**
 * Who hides next to whom. On the upper floors guests scream, and ghosts hide; on the lower ones it is the other way
 * round. Something of theirs can still be seen.
 */
export const FRIGHTENED: Readonly<Record<string, readonly number[]>> = {
  2: [1],
  4: [3],
  6: [5],
  9: [7],
  11: [10],
  13: [12],
  16: [15],
  18: [17],
  20: [19],
  22: [21],
  24: [23],
  26: [25],
};

/** 白帕 under the roof; from her it goes down the house, to and fro: a room with somebody's shadow, and next door who hides. */
export const [WIDTH, HEIGHT] = [764, 2140];
const FLOORS = [
  [1, 2, 3, 4],
  [5, 6, 7, 9],
  [10, 11, 12, 13],
  [14],
  [15, 16, 17, 18],
  [19, 20, 21, 22],
  [23, 24, 25, 26],
];
export const floorAt = (floor: number): number => 642 - floor * 256;
/** Middle of each room. */
export const ROOMS: Readonly<Record<number, readonly [x: number, y: number]>> = {
  8: [0, 890],
  ...Object.fromEntries(
    FLOORS.flatMap((ids, floor) =>
      ids.map((id, i) => [id, [([-261, -73, 115, 303][i] ?? 0) * (floor % 2 ? -1 : 1), floorAt(floor)]]),
    ),
  ),
};
/** Whoever is seen there stands so much lower. */
export const LOW = 46;

/** 白帕 stands before the mirror already. */
export default {
  initShowNodeList: ['8'],
  grows: true,
  deductTime: 0,
  isRandomList: true,
  runs: Object.fromEntries(Array.from({ length: 26 }, (_, i) => [i + 1, [effect(CRIES[i + 1] ?? 'gasp')]])),
  closing: [effect('fire'), cutTo('kitchen')],
} satisfies StripOptions;
