/*
 * Sets out the sick room and gives names to the nodes that the rules move, hide and show. Three
 * finds start hidden at the same x as what covers them: 12 at 74 behind `smoveNode`, 9 and 11 at
 * 238 behind `smoveNode2` and `door`. Moving a cover means moving its find as well.
 */
import {
  actor,
  breathing,
  findScene,
  node,
  type Prefab,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/find/index.ts';
import level, { SCALES } from './index.ts';
import texts from './texts.ts';

/**
 * The id names the picture and also sets the breathing, to 2, 3 or 4: 6 gives 2, 10 gives 3 and 8
 * gives 4.
 */
const hungry = (id: number, x: number, y: number): Prefab =>
  standing(`end${id}`, spot(x, y), {}, breathing(2 + (id % 3)));

/**
 * Find 10 shares `SCALES` with the rule that carries the box there, so it is found where the box
 * lands. `fallen` and `yaogui` stay inactive until a rule shows them.
 */
export default findScene({
  id: -22378,
  level,
  texts,
  scenery: [
    standing('yaogui', spot(238, 570), { active: false }),
    standing('scales', spot(330, 704)),
    sprite('zhongDown=fallen', { at: spot(238, 218), active: false, z: 3 }),
  ],
  innocent: [
    node('covered', { at: spot(560, 664), size: [280, 90] }),
    standing('skeleton', spot(350, 586)),
    thing('bear', spot(420, 244)),
    thing('spy', spot(572, 230)),
    thing('head', spot(76, 112)),
    thing('shoes', spot(432, 622)),
  ],
  finds: {
    1: spot(430, 486),
    2: spot(922, 430),
    3: spot(772, 390),
    4: { at: spot(910, 600), z: 2 },
    5: spot(690, 478),
    6: { at: spot(756, 606), z: 2 },
    7: { at: spot(82, 620), z: 2 },
    8: { at: spot(330, 590), z: 2 },
    9: { at: spot(238, 208), hidden: true },
    10: { at: SCALES, size: [150, 120], hidden: true, painted: true },
    11: { at: spot(238, 440), hidden: true },
    12: { at: spot(74, 430), hidden: true },
  },
  things: {
    box: { picture: '10', at: spot(226, 650), z: 3 },
    smoveNode: { picture: 'lianzi', at: spot(74, 560), ownOrigin: true },
    door: { picture: 'yaogui1', at: spot(238, 570), ownOrigin: true },
    smoveNode2: { picture: 'zhong', at: spot(238, 218) },
  },
  front: [actor('doctor', spot(560, 850), { scale: 1.1 })],
  last: [
    standing('others', spot(496, 194)),
    hungry(4, 284, 632),
    hungry(1, 376, 612),
    hungry(2, 706, 606),
    hungry(7, 796, 654),
    actor('feeding', spot(500, 850), { scale: 1.1 }),
    hungry(10, 300, 762),
    hungry(6, 700, 772),
    hungry(8, 800, 776),
  ],
});
