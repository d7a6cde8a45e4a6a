import {
  actor,
  duelScene,
  lastScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
  type XY,
} from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where each of them is, and how high it carries its pot. */
const GUILTY: readonly (readonly [at: XY, head: number])[] = [
  [spot(240, 694), 86],
  [spot(174, 410), 46],
  [spot(640, 602), 44],
  [spot(372, 604), 60],
  [spot(846, 486), 40],
  [spot(796, 700), 84],
  [spot(690, 690), 60],
  [spot(318, 690), 100],
];

export default duelScene({
  id: -24430,
  level,
  texts,
  things: [
    sprite('guilt2=guilt2', { at: GUILTY[1]?.[0], ownOrigin: true, active: false }),
    standing('other2', spot(832, 400), { active: false }),
    standing('cook', spot(500, 346)),
  ],
  people: {
    nv: { at: spot(268, 836), scale: 1.1 },
    ma: { at: spot(724, 836), scale: 1.1 },
    nan: { at: spot(500, 868), scale: 1.16 },
  },
  front: [
    standing('dash', spot(500, 716)),
    ...GUILTY.flatMap(([at], i) => (i === 1 ? [] : [standing(`guilt${i + 1}`, at, { active: false })])),
    ...GUILTY.map(([[x, y], high], i) =>
      standing(`${i === 3 || i === 5 ? 'leftHat' : 'hat'}=hat${i + 1}`, [x, y + high], { active: false }),
    ),
    sprite('orange=orange', { active: false }),
  ],
  above: [
    lastScene(
      'onward',
      actor('left', screenSpot(392, 1190), { scale: 1.2 }),
      actor('right', screenSpot(608, 1190), { scale: 1.2 }),
      standing('backrest', screenSpot(500, 1420)),
      thing('seeds', screenSpot(500, 888)),
      standing('wok', screenSpot(500, 1186)),
      actor('driver', screenSpot(500, 1500), { scale: 1.4 }),
      standing('straps', screenSpot(500, 1500)),
      standing('bigDash', screenSpot(500, 1320)),
      standing('guilt1=snail', screenSpot(220, 1288), { scale: 1.3 }),
      standing('hat=snailHat', screenSpot(220, 1176), { scale: 1.3 }),
      standing('guilt6=radio', screenSpot(786, 1290), { scale: 1.2 }),
      standing('leftHat=radioHat', screenSpot(786, 1192), { scale: 1.3 }),
    ),
  ],
});
