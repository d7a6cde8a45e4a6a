/** Moves for solutions: what takes a player more than one gesture. */

import type { Node } from '../../engine/scene/Node.ts';
import type { XY } from '../../engine/scene/prefab.ts';
import { depends, type Move, wait } from '../contract.ts';

/** The part of the screen in which a card is in easy reach. */
const REACH = 320;
/** Longest way of one scroll. */
const SCROLL = 400;

/** Pulls a thing out of a list and lets it go over a node, after scrolling to it. `at` is a place in that node's space. */
export const pull = (id: string, to: string, list = 'nodeList', at: XY = [0, 0]): Move =>
  depends((level) => {
    const cards = level.find(list)?.find('content')?.children;
    const card = cards?.find((one) => one.find('imgIcon')?.data.targetId === id);
    return carry(level, card, level.find(to), at, () => pull(id, to, list, at));
  });

/** Pulls a piece out of a strip onto the spot of its name, or onto another one. */
export const pullPiece = (id: string, spots: string, spot = id): Move =>
  depends((level) => {
    const cell = level.find('move')?.children.find((one) => one.child('piece')?.children[0]?.key === id);
    const target = level.find(spots)?.children.find((one) => one.key === spot);
    return carry(level, cell, target, [0, 0], () => pullPiece(id, spots, spot));
  });

/** Scrolls until the card is in reach, then carries what is on it. */
function carry(
  level: Node,
  card: Node | undefined,
  target: Node | undefined,
  at: XY,
  again: () => Move,
): readonly Move[] {
  const game = level.find('game');
  if (!card || !target || !game) throw new Error('there is nothing to pull, or nowhere to pull it to');
  const place = placeIn(game, card);
  if (Math.abs(place[0]) > REACH) {
    const way = Math.max(Math.min(-place[0], SCROLL), -SCROLL);
    const scroll: Move = {
      do: 'path',
      on: 'game',
      through: [
        [-way / 2, place[1]],
        [way / 2, place[1]],
      ],
      seconds: 0.4,
    };
    return [scroll, wait(0.8), again()];
  }
  const end = placeIn(game, target, at);
  return [{ do: 'path', on: 'game', through: [place, [place[0], place[1] + 60], end], seconds: 0.4 }, wait(0.3)];
}

function placeIn(home: Node, node: Node, [x, y]: XY = [0, 0]): XY {
  const at = home.toLocal(node.toWorld(x, y));
  return [at.x, at.y];
}
