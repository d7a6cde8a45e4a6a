import { actor, basketScene, standing, thing, type XY } from '../../../common/drag/index.ts';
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
    standing('window', [-266, 246]),
    actor('granny', [-266, 125], { scale: 0.675 }),
    standing('sill', [-266, 246]),
    thing('floor', [-316, 200]),
    ...Object.entries(NEIGHBOURS).flatMap(([name, at]) => [
      standing(name, at, { active: false }),
      standing(`${name}Happy`, at, { active: false }),
    ]),
    actor('keeper', [40, -262], { scale: 0.85 }),
    actor('fed', [40, -262], { scale: 0.85, active: false }),
    standing('stall', [0, 0]),
    standing('back=basketBack', BASKET),
    standing('rope', [BASKET[0], BASKET[1] + 82]),
    standing('meal', BASKET, { active: false }),
  ],
});
