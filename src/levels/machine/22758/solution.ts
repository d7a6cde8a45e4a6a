import { depends, type Move, type Solution, tap, wait } from '../../../common/contract.ts';
import { untilOver } from '../../../common/level/moves.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** Turns the rings until a tile is in front, then taps it. */
const take = (tile: Node, turns = 8): Move =>
  depends(() =>
    tile.zIndex === 1 || !turns
      ? [tap('touchLayer', { at: [tile.x * 0.9, tile.y * 0.9 - 100] }), wait(0.4)]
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

/** Somebody whose enemy waits in the bar already, else the first of those who still sit there. */
const next = depends((level) => {
  const seated = (level.find('creatLayer')?.children ?? []).filter((tile) => tile.child('img'));
  const isAlone = (tile: Node) => seated.filter(({ data }) => data.colorId === tile.data.colorId).length === 1;
  const tile = seated.find(isAlone) ?? seated[0];
  return tile ? [take(tile)] : [];
});

export default {
  // Whoever has made peace gets time to see his friends.
  win: [untilOver([next, next, wait(3)], 60)],
} satisfies Solution;
