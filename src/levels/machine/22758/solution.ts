import { depends, type Move, type Solution, tap, wait } from '../../../common/contract.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** Turns the rings until a tile is in front, then taps it. */
const take = (tile: Node, turns = 8): Move =>
  depends(() =>
    tile.zIndex === 1 || !turns
      ? [tap('touchLayer', { at: [tile.x, tile.y] }), wait(0.3)]
      : [
          {
            do: 'path',
            on: 'touchLayer',
            through: [
              [-90, 250],
              [80, 250],
            ],
            seconds: 0.2,
          },
          wait(0.1),
          take(tile, turns - 1),
        ],
  );

export default {
  win: Array.from({ length: 22 }, (_, i) =>
    depends((level) =>
      (level.find('creatLayer')?.children ?? [])
        .filter((tile) => tile.data.colorId === i + 1 && tile.child('img'))
        .map((tile) => take(tile)),
    ),
  ),
} satisfies Solution;
