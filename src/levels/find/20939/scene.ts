import { actor, findScene, spot, sprite, type XY } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The upper beam, the lower one, the ground. */
const COUPLES: Readonly<Record<number, XY>> = {
  11: spot(110, 190),
  2: spot(290, 190),
  7: spot(460, 190),
  5: spot(630, 190),
  10: spot(830, 190),
  6: spot(120, 402),
  4: spot(290, 402),
  1: spot(186, 640),
  3: spot(352, 650),
  9: spot(516, 650),
  8: spot(676, 644),
};
const HIDDEN = spot(650, 430);

export default findScene({
  id: -20939,
  level,
  texts,
  scenery: [
    actor('yueLao', spot(462, 600), { scale: 0.8 }),
    actor('auntie', spot(890, 600), { scale: 0.72 }),
    sprite('tan=tan', { at: spot(890, 560) }),
    sprite('12=thing12', { at: HIDDEN, active: false }),
    sprite('thread=thread12', { at: [HIDDEN[0], HIDDEN[1] - 34], active: false }),
    sprite('denglong=denglong', { at: spot(650, 430) }),
  ],
  finds: { ...COUPLES, 12: { at: HIDDEN, size: [150, 110], painted: true } },
  // what hangs has its middle higher up, in the cords
  front: Object.entries(COUPLES).map(([id, [x, y]]) =>
    sprite(`thread=thread${id}`, { at: [x, y - (y > -100 ? 70 : 32)] }),
  ),
  last: [sprite('knot=knot', { at: spot(500, 390), ownOrigin: true })],
});
