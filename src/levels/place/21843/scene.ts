/*
 * Sets up the bridge for three people, each with a place, a touch zone and a glow that share one
 * pair of coordinates. Dropping 37, 36 or 29 makes the level play `eff1` to `eff3` and show the
 * hidden owner `node_1` to `node_3`, so the numbering must agree with `grow` in the level. What
 * starts inactive is shown later by its name there.
 */
import {
  actor,
  lastScene,
  node,
  placeScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Between the feet: on the steps at the right, before them at the left, and on the crown. */
const FEET = [
  [764, 600],
  [248, 664],
  [506, 520],
] as const;
/**
 * For the first two the zone runs from 40 down to 60 below the feet: with y 600, middle 350 and
 * height 620 give 40 to 660. The third covers only 180 to 560.
 */
const zones = FEET.flatMap(([x, y], i) => [
  // Sun and moon may also be hung above whom they shine on.
  i < 2
    ? node(`touch_${i + 1}`, { at: spot(x, (y + 100) / 2), size: [226, y + 20] })
    : node(`touch_${i + 1}`, { at: spot(x, y - 150), size: [226, 380] }),
  sprite(`glow=eff${i + 1}`, { at: spot(x, y - 140), z: 5, active: false }),
]);
/**
 * The order is that of the zones: right is 1, left is 2, top is 3.
 */
const [right, left, top] = FEET;

export default placeScene({
  id: -21843,
  level,
  texts,
  places: {
    37: { at: [right[0], right[1] + 26, 2], as: 'name1', was: 'small1' },
    36: { at: [left[0], left[1] + 26, 2], as: 'name2', was: 'small2' },
    29: { at: [top[0], top[1] + 26, 2], as: 'name3', was: 'small3' },
  },
  owners: {
    node_2: { figure: 'bai', at: [...left], scale: 0.9, wears: [30, 31, 32, 33, 34, 35], hidden: true, bubble: 524 },
    node_3: { figure: 'xian', at: [...top], scale: 0.82, wears: [24, 25, 26, 27, 28], hidden: true },
    node_1: { figure: 'qing', at: [...right], scale: 0.9, wears: [38, 39, 40, 41, 42], hidden: true },
  },
  scenery: [
    sprite('sky2=sky2', { at: spot(250, 128), active: false }),
    sprite('sky1=sky1', { at: spot(776, 174), active: false }),
    ...zones,
    thing('mud', spot(372, 640), { z: 1, active: false }),
    thing('leak', spot(366, 360), { z: 1, active: false }),
  ],
  innocent: [
    sprite('boat=boat', { at: spot(500, 688), scale: 0.78, ownOrigin: true }),
    sprite('tablet=tablet', { at: spot(366, 528) }),
  ],
  front: [
    thing('growl', spot(636, 452), { z: 6, active: false }),
    standing('eggs', spot(604, 694), { z: 6, scale: 0.82, active: false }),
    standing('shells', spot(604, 694), { z: 6, active: false }),
    sprite('shower=rain', { at: spot(500, 390), z: 7, active: false }),
  ],
  above: [
    lastScene(
      'parting',
      actor('sisterB', screenSpot(222, 1320), { scale: 0.98 }),
      sprite('newUmbrella=lent', { at: screenSpot(361, 811), ownOrigin: true, scale: 0.82, angle: 22 }),
      actor('sisterA', screenSpot(354, 1330), { scale: 1.04 }),
      actor('donor', screenSpot(606, 1334), { scale: 1.1 }),
    ),
  ],
});
