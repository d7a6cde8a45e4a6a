/** The moves of somebody who searches a picture that can be moved, for solutions. */
import { isWithin } from '../../engine/input/hit.ts';
import type { Node } from '../../engine/scene/Node.ts';
import type { XY } from '../../engine/scene/prefab.ts';
import { depends, type Move, tap, wait } from '../contract.ts';

/** Room between a target and the window's edge after the picture was moved. */
const EDGE = 130;
/** Way within which a touch is a tap. */
const STILL = 12;
/** Seconds of a move so swift that none of its way is lost as a tap. */
const FLICK = 0.02;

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
      { do: 'path', on: 'imgParentNode', through: [from, [from[0] + dx, from[1] + dy]], seconds: FLICK },
      wait(0.1),
      ...then,
    ];
  });

/** Somewhere in the window where no thing feels meant, or at least none keeps the finger, and from where it does not leave the window. */
function placeToPan(level: Node, window: Node, [dx, dy]: XY): XY {
  const places = [0, -120, 120, -240, 240].flatMap((x) => [200, 60, -80, -220].map((y): XY => [x, y]));
  const inside = places.filter(([x, y]) => Math.abs(x + dx) < window.width / 2 && Math.abs(y + dy) < window.height / 2);
  const thingsAt = (at: XY) =>
    level.stage?.touch.nodesAt(window.toWorld(...at)).filter((node) => node !== window && isWithin(node, window)) ?? [];
  return (
    inside.find((at) => !thingsAt(at).length) ??
    inside.find((at) => !thingsAt(at).some((node) => node.blocksTouch)) ?? [0, 0]
  );
}
