/** The street goes from 程果's window once round the square and comes back to the window above it. */
type Stand = readonly [x: number, y: number];

/** Who stands where, by their feet, in the order in which one knows the next. */
export const FEET: readonly (readonly [id: number, at: Stand])[] = [
  [1, [-128, -322]],
  [2, [-18, -326]],
  [4, [92, -328]],
  [5, [202, -326]],
  [6, [310, -322]],
  [7, [326, -176]],
  [8, [318, -30]],
  [9, [300, 112]],
  [10, [192, 126]],
  [11, [84, 130]],
  [12, [-26, 126]],
  [13, [-134, 112]],
];
export const WINDOW: Stand = [-292, -262];
export const UPSTAIRS: Stand = [-292, 70];

/** So high above the feet is the middle of a place. */
export const MIDDLE = 42;

/** What some say about the next one, whom they will not name. */
export const HEARSAY: Readonly<Record<number, readonly [next: number, words: string]>> = {
  1: [2, '货会飞'],
  4: [5, '马上到'],
  6: [7, '靠风吃饭'],
  8: [9, '一路下雨'],
  10: [11, '丢了鼻子'],
  12: [13, '看天吃饭'],
};
