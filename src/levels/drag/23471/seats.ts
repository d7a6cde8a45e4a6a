/** Who sits where in the boat, from the stern to the bow: heads look through between the things in front. */
import type { XY } from '../../../engine/scene/prefab.ts';

export const SEATS: readonly (readonly [id: string, at: XY])[] = [
  ['14', [65, 274]],
  ['12', [-130, 186]],
  ['13', [0, 186]],
  ['15', [130, 186]],
  ['8', [-195, 94]],
  ['9', [-65, 94]],
  ['10', [65, 94]],
  ['11', [195, 94]],
  ['5', [-130, 2]],
  ['6', [0, 2]],
  ['7', [130, 2]],
  ['1', [-195, -90]],
  ['2', [-65, -90]],
  ['3', [65, -90]],
  ['4', [195, -90]],
  ['35', [0, -158]],
];

/** Whoever wants a seat is let go on it or on what lies before it; the paddle reaches over the side. */
const BEFORE: readonly XY[] = [
  [0, 0],
  [0, -54],
];
const PADDLE: readonly XY[] = [...BEFORE, [80, -18], [160, 16]];
export const reachOf = (seat: string): readonly XY[] => (seat === '15' ? PADDLE : BEFORE);

/** Where the dragon looks out, y down. */
export const BOW: XY = [0, 276];
