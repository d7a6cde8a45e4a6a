/** The moves that solutions of all families are written with. Those of one template stand beside it. */
import type { Node } from '../../engine/scene/Node.ts';
import type { XY } from '../../engine/scene/prefab.ts';
import { depends, type Move, tap, wait } from '../contract.ts';
import { isGoingHome } from '../hands/Hands.ts';
import { placeIn } from '../hands/pull.ts';
import { seek } from '../hands/seek.ts';
import { isGrowing, isShadow } from '../telling/CloseUp.ts';
import type { SceneLevel } from './SceneLevel.ts';

export { depends, drag, type Move, type Solution, swipe, tap, wait } from '../contract.ts';
export { pull } from '../hands/pull.ts';
export { seek } from '../hands/seek.ts';

/** Seconds in which what appears reaches its full size. */
const POP = 0.3;

/** Moves of which each waits until players may act again and its thing is there; a name is a tap. */
export const inTurn = (...moves: readonly (Move | string)[]): Move[] =>
  moves.map((one) => inTime(typeof one === 'string' ? tap(one) : one));

/** One such move. */
export const inTime = (move: Move): Move =>
  depends((level) => (mayAct(level) && isThere(level, move) ? [move] : [ready(move), wait(POP), move]));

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

/** Makes the same moves again until the level is over, for games whose course is never the same; so many times at most. */
export const untilOver = (moves: readonly Move[], most = 200): Move =>
  depends((level) => {
    const isOver = (level.components[0] as { isEnd?: boolean }).isEnd;
    return isOver || most <= 0 ? [] : [...moves, untilOver(moves, most - 1)];
  });
