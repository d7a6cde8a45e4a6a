/** The moves that bring something out of a tray, for solutions. */
import type { Node } from '../../engine/scene/Node.ts';
import type { XY } from '../../engine/scene/prefab.ts';
import { depends, type Move, wait } from '../contract.ts';

/** The part of the screen in which a card is in easy reach. */
export const REACH = 320;
/** Longest way of one scroll. */
export const SCROLL = 400;

/** Pulls a thing out of a list and lets it go over its place or another node, after scrolling to it. `at` is a place in that node's space, its middle when left out. */
export const pull = (id: string, to = id, list = 'nodeList', at?: XY): Move =>
  depends((level) => {
    const cards = level.find(list)?.find('content')?.children;
    const card = cards?.find((one) => one.find('imgIcon')?.data.targetId === id);
    // Icons bear the names of their places.
    const target = level.find('imgNode')?.child(to) ?? level.find(to);
    return carry(level, card, target, at, () => pull(id, to, list, at));
  });

/** Scrolls until the card is in reach, then carries what is on it. */
export function carry(
  level: Node,
  card: Node | undefined,
  target: Node | undefined,
  at: XY | undefined,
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
    const goesOn = depends(() => {
      if (Math.abs(placeIn(game, card)[0] - place[0]) < 1) throw new Error('the list does not scroll');
      return [again()];
    });
    return [scroll, wait(0.8), goesOn];
  }
  const end = placeIn(game, target, at);
  return [{ do: 'path', on: 'game', through: [place, [place[0], place[1] + 60], end], seconds: 0.4 }, wait(0.3)];
}

/** The middle of a node, or a place in its space, as another one counts. */
export function placeIn(home: Node, node: Node, place?: XY): XY {
  const { box } = node;
  const [x, y] = place ?? [box.x + box.width / 2, box.y + box.height / 2];
  const at = home.toLocal(node.toWorld(x, y));
  return [at.x, at.y];
}
