/*
 * Sets the stage for the duel in the car and for the closing picture by the exit. The table GUILTY
 * drives both suspects and hats: a row's spot places the suspect, and the same spot raised by the
 * row's height places its hat. The height is added to the y that spot returns, not to the number
 * passed in. Suspects and hats start inactive.
 */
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

/**
 * Rows count from 0 and ids from 1: row 1 is guilt2, left out of front because it already stands
 * among things, though its hat stays in front. Rows 3 and 5 give hat4 and hat6 the mirrored
 * drawing. In the last scene the passengers and seeds must stay between wokBack and wok to sit
 * inside the pot.
 */
export default duelScene({
  id: -24430,
  level,
  texts,
  things: [
    sprite('guilt2=guilt2', { at: GUILTY[1]?.[0], ownOrigin: true, active: false }),
    standing('other2', spot(832, 400), { active: false }),
    standing('backrest', spot(500, 720)),
    standing('cook', spot(500, 346), { scale: 1.4 }),
  ],
  people: {
    nv: { at: spot(272, 770), scale: 0.94 },
    ma: { at: spot(728, 770), scale: 0.94 },
    nan: { at: spot(500, 930), scale: 1.3 },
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
      standing('wokBack', screenSpot(500, 880)),
      actor('left', screenSpot(352, 1080), { scale: 1.16 }),
      actor('right', screenSpot(648, 1080), { scale: 1.16 }),
      thing('seeds', screenSpot(500, 850)),
      standing('wok', screenSpot(500, 880)),
      actor('driver', screenSpot(500, 1326), { scale: 1.05 }),
      standing('snail', screenSpot(220, 1316)),
    ),
  ],
});
