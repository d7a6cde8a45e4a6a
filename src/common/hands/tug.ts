/** Who drags a picture has what was touched under the finger all the way; where it stays behind, the thing itself was meant. */
import type { Point } from '../../engine/core/geometry.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';

/** `by` is how far it has come along. */
export const isTug = (by: Point, { x, y, startX, startY }: TouchEvent): boolean =>
  Math.hypot(by.x, by.y) < Math.hypot(x - startX, y - startY) / 3;
