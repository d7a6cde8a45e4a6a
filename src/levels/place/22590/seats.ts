/** Who sits where: at six tables, and all at one on the next day. */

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

export interface Guest extends Seat {
  hand: readonly [number, number];
  /** No place left at the table: that hand waves. */
  waits?: boolean;
  /** Reaches over the table's edge in this sleeve; the hand is a place of the picture then. */
  over?: string;
}
/** Thirteen at the one table; who sits before it shows us their back. */
export const NOON: Readonly<Record<number, Guest>> = {
  6: { at: [330, 1000], scale: 0.84, hand: [-1, 0], waits: true },
  10: { at: [444, 960], scale: 0.84, hand: [-1, 0], waits: true },
  13: { at: [566, 974], scale: 0.84, hand: [1, 0], waits: true },
  7: { at: [684, 1000], scale: 0.84, hand: [1, 0], waits: true },
  5: { at: [244, 1090], scale: 0.84, hand: [316, 962], over: '#FF9AC0' },
  3: { at: [376, 1096], scale: 0.84, hand: [404, 932], over: '#E86A5C' },
  2: { at: [500, 1030], scale: 0.84, hand: [474, 938], over: '#FFCB3D' },
  4: { at: [624, 1096], scale: 0.84, hand: [596, 932], over: '#8FD0E8' },
  12: { at: [756, 1090], scale: 0.84, hand: [684, 962], over: '#FFD95E' },
  1: { at: [196, 1240], scale: 0.9, side: 'right', hand: [90, 210] },
  11: { at: [804, 1240], scale: 0.9, side: 'left', hand: [-90, 210] },
  8: { at: [344, 1420], scale: 0.9, hand: [84, 280] },
  9: { at: [656, 1420], scale: 0.9, hand: [-84, 280] },
};
/** What their chopsticks are after. */
export const EGG = [500, 986] as const;
