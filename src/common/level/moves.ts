/** Moves for solutions: what takes a player more than one gesture. */

import type { Node } from '../../engine/scene/Node.ts';
import type { XY } from '../../engine/scene/prefab.ts';
import { depends, drag, type Move, tap, wait } from '../contract.ts';
import { isGoingHome } from '../hands/Hands.ts';
import { isGrowing, isShadow } from '../telling/CloseUp.ts';
import type { SceneLevel } from './SceneLevel.ts';

export { depends, drag, type Move, type Solution, swipe, tap, wait } from '../contract.ts';

/** The part of the screen in which a card is in easy reach. */
const REACH = 320;
/** Longest way of one scroll. */
const SCROLL = 400;

/** Pulls a thing out of a list and lets it go over its place or another node, after scrolling to it. `at` is a place in that node's space, its middle when left out. */
export const pull = (id: string, to = id, list = 'nodeList', at?: XY): Move =>
  depends((level) => {
    const cards = level.find(list)?.find('content')?.children;
    const card = cards?.find((one) => one.find('imgIcon')?.data.targetId === id);
    // Icons bear the names of their places.
    const target = level.find('imgNode')?.child(to) ?? level.find(to);
    return carry(level, card, target, at, () => pull(id, to, list, at));
  });

/** Pulls a piece out of a strip onto the spot of its name, or onto another one, after bringing that into sight. */
export const pullPiece = (id: string, spots: string, spot = id, looks = 4): Move =>
  depends((level) => {
    const cell = level.find('move')?.children.find((one) => one.child('piece')?.children[0]?.key.split(',')[0] === id);
    const names = cell?.child('piece')?.children[0]?.key.split(',') ?? [];
    const all = level.find(spots)?.children ?? [];
    // Another piece may lie there already.
    const target =
      all.find((one) => one.key === spot && (spots !== 'bg' || spot !== id || !one.active)) ??
      all.find((one) => names.includes(one.key) && !one.active);
    const again = (left = looks) => pullPiece(id, spots, spot, left);
    const shown = target && looks > 0 && show(level, target, () => again(looks - 1));
    return shown || carry(level, cell, target, undefined, again);
  });

/** Moves the board of a strip until a spot is well inside its window. */
function show(level: Node, target: Node, again: () => Move): readonly Move[] | undefined {
  const window = level.find('seat') ?? level.find('imgParentNode');
  if (!window) return undefined;
  const at = window.toLocal(target.toWorld());
  const way = (place: number, half: number) => {
    const need = Math.max(Math.min(place, half), -half) - place;
    return Math.max(Math.min(need, SCROLL), -SCROLL);
  };
  const [dx, dy] = [way(at.x, window.width / 2 - 60), way(at.y, window.height / 2 - 70)];
  if (Math.abs(dx) + Math.abs(dy) < 2) return undefined;
  const through: XY[] = [
    [-dx / 2, -dy / 2],
    [dx / 2, dy / 2],
  ];
  return [{ do: 'path', on: window.key, through, seconds: 0.3 }, wait(0.1), again()];
}

/** Scrolls until the card is in reach, then carries what is on it. */
function carry(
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
    return [scroll, wait(0.8), again()];
  }
  const end = placeIn(game, target, at);
  return [{ do: 'path', on: 'game', through: [place, [place[0], place[1] + 60], end], seconds: 0.4 }, wait(0.3)];
}

function placeIn(home: Node, node: Node, place?: XY): XY {
  const { box } = node;
  const [x, y] = place ?? [box.x + box.width / 2, box.y + box.height / 2];
  const at = home.toLocal(node.toWorld(x, y));
  return [at.x, at.y];
}

/** Room between a target and the window's edge after the picture was moved. */
const EDGE = 130;
/** Way within which a touch is a tap. */
const STILL = 12;

/** Moves the picture until a thing of it is in its window, then does something with the thing; a tap when left out. */
export const seek = (name: string, then: readonly Move[] = [tap(name)]): Move =>
  depends((level) => {
    const [target, window] = [level.find(name), level.find('imgParentNode')];
    if (!target || !window) return then;
    const { x, y, width, height } = target.box;
    const at = window.toLocal(target.toWorld(x + width / 2, y + height / 2));
    const way = (place: number, half: number) => Math.max(Math.min(place, half - EDGE), EDGE - half) - place;
    const [dx, dy] = [way(at.x, window.width / 2), way(at.y, window.height / 2)];
    // So short a way would be a tap.
    if (Math.max(Math.abs(dx), Math.abs(dy)) < STILL) return then;
    const from = placeToPan(level, window, [dx, dy]);
    return [
      { do: 'path', on: 'imgParentNode', through: [from, [from[0] + dx, from[1] + dy]], seconds: 0.3 },
      wait(0.1),
      ...then,
    ];
  });

/** Somewhere in the window where no thing keeps the finger for itself, and from where it does not leave the window. */
function placeToPan(level: Node, window: Node, [dx, dy]: XY): XY {
  const isFree = (x: number, y: number) =>
    Math.abs(x + dx) < window.width / 2 &&
    Math.abs(y + dy) < window.height / 2 &&
    !level.stage?.touch.nodesAt(window.toWorld(x, y)).some((node) => node.blocksTouch);
  for (const x of [0, -120, 120, -240, 240]) for (const y of [200, 60, -80, -220]) if (isFree(x, y)) return [x, y];
  return [0, 0];
}

/** Seconds in which what appears reaches its full size. */
const POP = 0.3;

/** Moves of which each waits until players may act again and its thing is there; a name is a tap. */
export const inTurn = (...moves: readonly (Move | string)[]): Move[] =>
  moves.map((one) => {
    const move = typeof one === 'string' ? tap(one) : one;
    return depends((level) => (mayAct(level) && isThere(level, move) ? [move] : [ready(move), wait(POP), move]));
  });

/** Taps on things of a picture, which is moved to each of them. */
export const seekInTurn = (...names: readonly string[]): Move[] => inTurn(...names.map((name) => seek(name)));

const ready = (move: Move, left = 150): Move =>
  depends((level) => {
    if (!left && !mayAct(level)) throw new Error('players may never act again');
    return !left || (mayAct(level) && isThere(level, move)) ? [] : [wait(0.2), ready(move, left - 1)];
  });

function isThere(level: Node, move: Move): boolean {
  if (!('on' in move)) return true;
  const name = move.on.split('/').at(-1);
  let there = false;
  let isCovered = false;
  level.walk((node) => {
    there ||= node.key === name && node.activeInTree && !isGoingHome(node) && !isGrowing(node);
    isCovered ||= isShadow(node);
  });
  return there && !isCovered;
}

function mayAct({ components: [level] }: Node): boolean {
  const { phase } = (level ?? {}) as Partial<SceneLevel>;
  return !phase || phase.isOpen || phase.isOver;
}

/** A finger that goes around a thing and turns it by so many degrees, counter-clockwise; upright when left out. */
export const twist = (name: string, by?: number): Move =>
  depends((level) => {
    const thing = level.find(name);
    const game = level.find('game');
    if (!thing || !game) throw new Error(`there is no '${name}' to turn`);
    const [x, y] = placeIn(game, thing, [0, 0]);
    const way = by ?? (((-thing.angle % 360) + 540) % 360) - 180;
    const around = [0, 0.25, 0.5, 0.75, 1].map((share): XY => {
      // The finger starts on the thing, however it stands.
      const angle = ((thing.angle + share * way) * Math.PI) / 180;
      return [x + 34 * Math.cos(angle), y + 34 * Math.sin(angle)];
    });
    return [{ do: 'path', on: 'game', through: around, seconds: 0.5 }];
  });

/** Finds things one after the other, by their ids. */
export const seekAll = (...ids: readonly (number | string)[]): Move[] => ids.map((id) => seek(`${id}_touchShowNode`));

/** Gives each of these things a token, in this order: one of the kind that it wants. */
export const spend = (...things: readonly number[]): Move[] =>
  things.flatMap((thing) => [
    depends((level) => {
      const wanted = level.find(`area_${thing}`)?.data.wants;
      const all = level.find('gold')?.children.filter(({ active }) => active) ?? [];
      // In a heap the last one lies on top.
      const token = all.findLast(({ name }) => !wanted || name.startsWith(`${wanted}=`));
      return token ? [drag(token.key, `area_${thing}`)] : [];
    }),
    wait(0.5),
  ]);

/** Takes one of several tokens that come back to each of these things: `bring('old', 1, 4)`. */
export const bring = (token: string, ...things: readonly number[]): Move[] =>
  things.flatMap((thing) => [drag(token, `area_${thing}`), wait(0.5)]);

/** Brings so many pieces out of the pile and to their places, one after the other; what lies on top comes first. */
export const layPieces = (count: number): Move[] => Array.from({ length: count }, () => layPiece());

const layPiece = (dealt = false): Move =>
  depends((level) => {
    const [pieces, places] = [level.find('bg'), level.find('root0')?.children ?? []];
    const loose = pieces?.inDrawingOrder.findLast((piece) => piece.active && !piece.data.place);
    if (!loose && dealt) throw new Error('the pile deals nothing');
    if (!loose) return [tap('btn'), wait(0.7), layPiece(true)];
    const place = places.find(({ key, data }) => !data.piece && loose.key.split(',').includes(key));
    if (!place) throw new Error(`'${loose.key}' has no place left`);
    const { x } = place.toWorld();
    if (Math.abs(x) > REACH && level.find('east')) return [tap(x < 0 ? 'west' : 'east'), wait(0.4), layPiece(dealt)];
    // Of equal pieces the uppermost is meant, which has no name of its own.
    const there = pieces?.toLocal(place.toWorld()) ?? place.position;
    const through: XY[] = [
      [loose.x, loose.y],
      [there.x, there.y],
    ];
    const isOne = pieces?.children.filter(({ key }) => key === loose.key).length === 1;
    const brought: Move = isOne ? drag(`bg/${loose.key}`, `root0/${place.key}`) : { do: 'path', on: 'bg', through };
    return [brought, wait(0.4)];
  });

/** Makes the same moves again until the level is over, for games whose course is never the same; so many times at most. */
export const untilOver = (moves: readonly Move[], most = 200): Move =>
  depends((level) => {
    const isOver = (level.components[0] as { isEnd?: boolean }).isEnd;
    return isOver || most <= 0 ? [] : [...moves, untilOver(moves, most - 1)];
  });

/** Draws the line from a question to its answer, wherever that was dealt. */
export const join = (question: string, answer = question): Move =>
  depends((level) => {
    const itemOf = (column: string, audio: string) =>
      level.find(column)?.children.find((item) => item.data.audio === audio);
    const [from, to] = [itemOf('question', question), itemOf('answer', answer)];
    const game = level.find('game');
    if (!from || !to || !game) throw new Error(`nothing joins '${question}' and '${answer}'`);
    return [{ do: 'path', on: 'game', through: [placeIn(game, from), placeIn(game, to, [6, 4])] }];
  });
