import { actor, findScene, painted, spot, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21867,
  level,
  texts,
  scenery: [
    actor('neighbour', spot(486, 388), { scale: 0.62 }),
    actor('stops', spot(486, 388), { scale: 0.62, active: false }),
    standing('flowers', spot(470, 312)),
    standing('sill', spot(380, 350)),
    standing('desk', spot(420, 650)),
    standing('fall', spot(372, 366)),
    actor('host', spot(690, 700), { scale: 0.86 }),
    standing('wet', spot(748, 210), { active: false }),
    standing('poured', spot(748, 210), { active: false }),
  ],
  innocent: [thing('glass', spot(560, 482)), standing('dry', spot(748, 210))],
  finds: {
    1: spot(372, 456),
    2: painted(spot(690, 680), [110, 70]),
    3: { at: spot(389, 336), hidden: true },
    4: spot(470, 452),
    5: { at: spot(436, 204), size: [226, 232], hidden: true },
    6: spot(790, 606),
    7: spot(592, 574),
    8: painted(spot(754, 504), [90, 110]),
    9: spot(690, 554),
    10: painted(spot(428, 584), [120, 100]),
    11: spot(524, 588),
    12: { at: spot(250, 640), touch: spot(250, 590), size: [170, 150] },
  },
  things: { smoveNode: { picture: 'sheet', at: spot(380, 222) } },
  front: [
    thing('duck', spot(690, 336), { active: false }),
    actor('frog', spot(428, 606)),
    standing('water', spot(0, 610)),
  ],
});
