import { actor, findScene, spot, sprite, type XY } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** By their number, where the things are and where their tags hang. */
const SOLD: readonly XY[] = [
  [318, 482],
  [232, 232],
  [590, 582],
  [440, 702],
  [619, 396],
  [404, 580],
];

export default findScene({
  id: -21295,
  level,
  texts,
  scenery: [
    sprite('rain=rain', { at: spot(500, 290) }),
    sprite('sunday=sunday', { at: spot(500, 290), active: false }),
    sprite('guizi2=guizi2', { at: spot(270, 592), active: false }),
    sprite('chest=chest', { at: spot(500, 700), ownOrigin: true }),
    actor('grandpa', spot(500, 566), { scale: 0.82 }),
  ],
  innocent: [
    actor('listener', spot(212, 494), { scale: 0.66, by: 'lap' }),
    sprite('umbrella=umbrella', { at: spot(66, 640), angle: 12 }),
    sprite('price=price', { at: spot(764, 140) }),
  ],
  finds: {
    1: spot(440, 640),
    2: spot(660, 660),
    3: spot(326, 432),
    4: spot(232, 158),
    5: spot(604, 534),
    6: spot(876, 600),
    7: { at: spot(270, 620), hidden: true },
    8: spot(404, 524),
    9: spot(381, 318),
    10: spot(619, 314),
    11: spot(120, 590),
    12: spot(950, 620),
  },
  things: { guizi1: { picture: 'guizi1', at: spot(270, 592) } },
  front: [
    actor('heManyi', spot(764, 712), { scale: 0.8 }),
    sprite('cushion=cushion', { at: spot(664, 626), active: false }),
    actor('owner', spot(664, 626), { scale: 0.8, by: 'lap', active: false }),
    actor('reader', spot(758, 700), { scale: 0.72, active: false }),
    sprite('no1=no1', { at: spot(232, 232) }),
    sprite('no2=no2', { at: spot(590, 582) }),
    sprite('no3=no3', { at: spot(619, 396) }),
    ...SOLD.map((at, i) => sprite(`sold=sold${i}`, { at: spot(...at), active: false })),
    sprite('hours=hours', { at: spot(690, 150), active: false }),
  ],
});
