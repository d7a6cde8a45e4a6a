/** Who sits where: at six tables. */

export interface Seat {
  at: readonly [x: number, y: number, z?: number];
  scale: number;
  side?: 'left' | 'right';
  /** Where it reaches to, forwards and up from between the feet. */
  hand?: readonly [number, number];
  /** No chopsticks: there is nothing to eat, or the hand has other plans. */
  empty?: boolean;
}
const left = { at: [268, 700], scale: 1.04, side: 'right' } as const;
const right = { at: [732, 700], scale: 1.04, side: 'left' } as const;

export const SEATS: Readonly<Record<number, Seat>> = {
  3: left,
  4: right,
  1: left,
  2: { ...right, at: [724, 656], hand: [58, 156] },
  5: left,
  6: right,
  7: { at: [500, 640, 0], scale: 1.04 },
  8: { ...left, empty: true },
  9: { ...right, empty: true },
  10: left,
  11: right,
  12: { ...left, empty: true },
  13: { ...right, empty: true },
};

/** The next noon, all at one table: who stands where on the screen, and who is tall enough. */
export const ROUND = [
  [6, [254, 1090], 0.86, 'laugh', true],
  [5, [746, 1090], 0.86, 'angry', true],
  [11, [212, 1318], 0.94, 'love', false],
  [2, [792, 1220], 0.98, 'cry', false],
] as const;
