/*
 * Sets up one level as scenery, innocent pieces, front pieces and a closing scene, and hands the
 * lot to placeScene. The six rows of PLACES are walked three times, for the striped figures, the
 * plain ones and the bubbles, so number i + 1 means the same spot in each, and reordering the rows
 * shifts all three. The solution picks up pieces by the part after the equals sign, as with p8 in
 * hat=p8, so such a name has to change in both places.
 */
import {
  actor,
  bubbleOf,
  lastScene,
  node,
  placeScene,
  screenSpot,
  spot,
  sprite,
  standing,
} from '../../../common/place/index.ts';
import level from './index.ts';
import { BENCH, PLACES } from './staging.ts';
import texts from './texts.ts';

/**
 * Rows two and five of PLACES repeat the spots of one and four; i % 3 !== 1 leaves those two
 * inactive (i = 1 and 4), so no two plain figures start on one spot. Bubbles are held between x
 * 322 and 678: 232 becomes 322, 412 stays, 778 becomes 678.
 */
export default placeScene({
  id: -23855,
  level,
  texts,
  scenery: [
    ...PLACES.map(([x, y], i) => actor(`striped${i + 1}=back${i + 1}`, spot(x, y), { z: 1, active: false })),
    sprite('bench=bench', { at: spot(...BENCH), z: 2, ownOrigin: true }),
    node('ground', { at: spot(470, 716), size: [260, 110] }),
  ],
  // Each of them mutters what would make him leave.
  innocent: [
    ...PLACES.map(([x, y, scale], i) =>
      actor(`node_${i + 1}s=node_${i + 1}`, spot(x, y), { scale, z: 1, active: i % 3 !== 1 }),
    ),
    sprite('paint=bucket', { at: spot(700, 716), z: 6 }),
    sprite('fallen=sign', { at: spot(490, 752), z: 5 }),
  ],
  front: [
    actor('li=nv', spot(510, 692), { scale: 1.06, z: 4 }),
    actor('rider', spot(246, 736), { z: 6 }),
    sprite('chain=p9', { at: spot(346, 772), z: 7 }),
    actor('boy=p1', spot(808, 744), { scale: 0.8, z: 7 }),
    actor('boy=son', spot(600, 636), { scale: 0.8, z: 5, active: false }),
    sprite('bag=btn', { at: spot(576, 712), z: 6 }),
    sprite('coat=p2', { at: spot(590, 672), z: 7, active: false }),
    sprite('phone=btn5', { at: spot(418, 552), angle: 10, z: 4 }),
    sprite('balloon=p4', { at: spot(846, 396), z: 3 }, sprite('hush=inHand', { at: [0, 62], active: false })),
    sprite('corn=p7', { at: spot(704, 800), z: 8 }),
    sprite('hat=p8', { at: spot(346, 566), scale: 0.9, z: 4 }),
    sprite('pearl=p3', { at: spot(690, 556), z: 4 }),
    sprite('doves=doves', { at: spot(460, 712), z: 6, active: false }),
    actor('last=last', spot(230, 740), { scale: 0.9, z: 9, active: false }),
    bubbleOf('钟立', spot(520, 212)),
    bubbleOf('小男孩:boy', spot(660, 800), { under: true }),
    bubbleOf('来搭话的:man', spot(330, 212)),
    bubbleOf('骑车的:youngMan', spot(330, 212)),
    ...PLACES.map(([x], i) => bubbleOf(`搭话${i + 1}:man`, spot(Math.min(Math.max(x, 322), 678), 212))),
  ],
  above: [
    lastScene(
      'stuck',
      standing('marked', screenSpot(620, 1240), { scale: 0.96 }),
      standing('wings', screenSpot(672, 1270), { scale: 0.9 }),
      actor('stands', screenSpot(318, 1310), { scale: 1.3 }),
      standing('strands', screenSpot(362, 1066)),
      actor('painter', screenSpot(820, 1336), { scale: 0.84 }),
      actor('points', screenSpot(540, 1128), { scale: 0.84, by: 'lap' }),
    ),
  ],
});
