import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21867,
  level,
  texts,
  scenery: [
    actor('neighbour', spot(486, 388), { scale: 0.62 }),
    sprite('flowers=flowers', { at: spot(470, 312), ownOrigin: true }),
    sprite('sill=sill', { at: spot(380, 350), ownOrigin: true }),
    sprite('desk=desk', { at: spot(420, 650), ownOrigin: true }),
    sprite('fall=fall', { at: spot(372, 366), ownOrigin: true }),
    actor('host', spot(690, 700), { scale: 0.86 }),
    sprite('poured=poured', { at: spot(748, 210), ownOrigin: true, active: false }),
  ],
  innocent: [sprite('glass=glass', { at: spot(560, 482) }), sprite('dry=dry', { at: spot(748, 210), ownOrigin: true })],
  finds: {
    1: spot(372, 456),
    2: { at: spot(690, 680), size: [110, 70], painted: true },
    3: { at: spot(389, 336), hidden: true },
    4: spot(470, 452),
    5: { at: spot(412, 252), size: [170, 130], hidden: true },
    6: spot(790, 606),
    7: spot(592, 574),
    8: { at: spot(754, 504), size: [90, 110], painted: true },
    9: spot(690, 554),
    10: { at: spot(428, 584), size: [120, 100], painted: true },
    11: spot(524, 588),
    12: { at: spot(250, 640), touch: spot(250, 590), size: [170, 150] },
  },
  things: { smoveNode: { picture: 'sheet', at: spot(380, 222) } },
  front: [
    sprite('duck=duck', { at: spot(690, 336), active: false }),
    actor('frog', spot(428, 606)),
    sprite('water=water', { at: spot(0, 610), ownOrigin: true }),
  ],
});
