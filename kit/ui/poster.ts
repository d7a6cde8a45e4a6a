/** Cards that show one odd thing large, on a ground of a chosen kind. */
import type { at, Drawing } from '../draw/index.ts';
import { cut, type GroundKind, ground } from './cardGround.ts';

/**
 * A card of its own: `poster('#FF9B2E', 'rays', [prop('goldfish', 120), 151, 100])`. Each thing comes with the place of
 * its origin, and turn or size where it needs them; the card is 302 × 180.
 */
export function poster(
  colour: string,
  kind: GroundKind,
  ...things: readonly (readonly [thing: Drawing, x: number, y: number, options?: Parameters<typeof at>[3]])[]
): Drawing {
  return cut(ground(kind, colour), things);
}
