import { bump, cutTo, type StripOptions } from '../../../common/drag/index.ts';

/** The curly ones in front, then two places side by side that could be taken for each other's. */
export const ROWS = [[30], [1, 9], [2, 4], [3, 5], [7, 10], [6, 11], [8, 12]];
export const [WIDTH, HEIGHT] = [764, 2110];
/** Where each pair stands, by its owner. */
export const PLACES: Readonly<Record<number, readonly [x: number, y: number]>> = Object.fromEntries(
  ROWS.flatMap((row, r) => row.map((owner, i) => [owner, [row.length > 1 ? i * 376 - 188 : 0, 740 - r * 290]])),
);
export const dogOf = (owner: number): number => (owner === 30 ? 16 : owner + 16);
/** The further down the park, the clearer who takes whom for a walk. */
export const LED: readonly number[] = [11, 8, 12];

/** The curly ones have found each other. The squirrel has sat in her hair all the time; when it runs, the dogs stay. */
export default {
  initShowNodeList: ['30', '16'],
  grows: true,
  deductTime: 0,
  isRandomList: true,
  closing: [bump('squirrel'), cutTo('run')],
} satisfies StripOptions;
