import { actor, basketScene, sprite, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where the rope hangs down, and the basket at its end. */
const BASKET: XY = [-222, -64];

const NEIGHBOURS: Record<string, XY> = { burnt: [60, 149], smeared: [270, 149], torn: [270, -49] };

export default basketScene({
  id: -23588,
  level,
  texts,
  goods: [18, 13, 19, 25, 10, 22, 14, 20, 11, 24, 17, 21, 26, 15, 23, 12, 27, 16],
  shelves: { row: 9, top: -196, step: 108, across: 81, scale: 0.93 },
  basket: BASKET,
  scenery: [
    sprite('window=window', { at: [-266, 246], ownOrigin: true }),
    actor('granny', [-266, 125], { scale: 0.675 }),
    sprite('sill=sill', { at: [-266, 246], ownOrigin: true }),
    sprite('floor=floor', { at: [-316, 200] }),
    ...Object.entries(NEIGHBOURS).flatMap(([name, at]) => [
      sprite(`${name}=${name}`, { at, ownOrigin: true, active: false }),
      sprite(`${name}Happy=${name}Happy`, { at, ownOrigin: true, active: false }),
    ]),
    actor('keeper', [40, -262], { scale: 0.85 }),
    actor('fed', [40, -262], { scale: 0.85, active: false }),
    sprite('stall=stall', { at: [0, 0], ownOrigin: true }),
    sprite('back=basketBack', { at: BASKET, ownOrigin: true }),
    sprite('rope=rope', { at: [BASKET[0], BASKET[1] + 82], ownOrigin: true }),
    sprite('meal=meal', { at: BASKET, ownOrigin: true, active: false }),
  ],
});
