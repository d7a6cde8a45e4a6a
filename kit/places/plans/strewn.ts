/** Many small things in few lines: where each stands decides how it is drawn. */
import type { Drawing } from '../../draw/index.ts';
import { onFloor, onTop } from './plan.ts';

/** Icon, size, place of its foot, and its turn; a negative size looks the other way. */
export type Strewn = readonly [icon: string, size: number, x: number, y: number, turn?: number];

/** Below the floor line things throw a shadow; above it they lie on something, hang or fly. */
export function strewn(things: Readonly<Record<string, Strewn>>): Record<string, Drawing> {
  return Object.fromEntries(
    Object.entries(things).map(([name, [icon, size, x, y, turn]]) => [
      name,
      (y > 0 ? onFloor : onTop)(icon, Math.abs(size), x, y, { turn, flip: size < 0 }),
    ]),
  );
}
