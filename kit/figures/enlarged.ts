/** A figure drawn larger, for faces that fill half the screen and stay sharp. */
import type { MoveData } from '../../src/engine/art.ts';
import { at } from '../draw/index.ts';
import type { Rig } from '../recipes.ts';

const each = <T, U>(all: Readonly<Record<string, T>>, change: (one: T) => U): Record<string, U> =>
  Object.fromEntries(Object.entries(all).map(([name, one]) => [name, change(one)]));

/** `enlarged(live('rider'), 2)`: every part, joint and move by this factor. */
export function enlarged({ parts, figure }: Rig, by: number): Rig {
  // Only lengths grow; angles, scales and times stay. A missing x or y must stay missing, as
  // undefined times a number is NaN. By 2, a key with y 15 and scaleY 1.03 gets y 30 and the same
  // scaleY.
  const moved = <T extends { x?: number; y?: number }>(one: T): T => ({
    ...one,
    ...(one.x !== undefined && { x: one.x * by }),
    ...(one.y !== undefined && { y: one.y * by }),
  });
  const larger = (move: MoveData): MoveData =>
    move.bones ? { ...move, bones: each(move.bones, (keys) => keys.map(moved)) } : move;
  // Without places the result gets an empty record. A place of two numbers comes out with four: by
  // 2, [10, -300] becomes [20, -600, 0, 0].
  const { places = {} } = figure;
  return {
    parts: each(parts, (part) => at(part, 0, 0, { scale: by })),
    figure: {
      ...figure,
      width: figure.width * by,
      height: figure.height * by,
      bones: figure.bones.map(moved),
      slots: figure.slots.map(moved),
      moves: each(figure.moves, larger),
      places: each(places, ([x, y, width = 0, height = 0]) => [x * by, y * by, width * by, height * by] as const),
    },
  };
}
