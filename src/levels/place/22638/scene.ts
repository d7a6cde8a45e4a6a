/*
 * Places the bike, its owner and the bystanders, and sets up three last scenes. The parts share
 * one point and differ in their third number, which counts up from 2: thirteen ids take 2 to 14,
 * so the phone at 15 and the cat at 17 stay in front. Their order has to match that of bike in the
 * pictures.
 */
import {
  actor,
  lastScene,
  type Place,
  placeScene,
  screenSpot,
  spot,
  sprite,
  standing,
  on as standingOn,
} from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** All parts of the bike are drawn from one point; chalk on the wall shows where each belongs. */
const on = (...ids: readonly number[]) =>
  Object.fromEntries(
    ids.map((id, i): [number, Place] => [
      id,
      { at: [520, 652, 2 + i], scale: 1.16, as: `part${id}`, was: `chalk${id}` },
    ]),
  );

/**
 * The last scenes are called 'ride', 'stopped' and 'broken' because the level cuts to them by
 * these names. The name after an equals sign tells nodes apart that share a picture, as with the
 * cat here and the cat ahead.
 */
export default placeScene({
  id: -22638,
  level,
  texts,
  places: on(45, 44, 48, 37, 46, 43, 41, 39, 40, 47, 36, 42, 38),
  owners: { ye: { figure: 'grandpa', at: [222, 700, 14], scale: 0.76, wears: [50], side: [0, 320] } },
  scenery: [standing('slate', spot(514, 704), { scale: 1.1 })],
  front: [
    actor('grandma=nai', spot(786, 676), { scale: 0.74, z: 1 }),
    sprite('call=phoneNode', { at: spot(360, 664), z: 15 }),
    actor('cat', spot(792, 698), { z: 17 }),
  ],
  above: [
    lastScene(
      'ride',
      standing('speed', screenSpot(744, 1120)),
      actor('strolls', screenSpot(780, 1216), { scale: 0.8 }),
      sprite('laden=ridden', { at: screenSpot(470, 1210), ownOrigin: true, scale: 1.45 }),
      actor('behind', screenSpot(282, 1006), { scale: 0.82, by: 'lap' }),
      actor('rider', screenSpot(406, 982), { scale: 0.9, by: 'lap' }),
      sprite('50=pot', { at: standingOn('rider', 'hair'), scale: 0.9 }),
      actor('cat=ahead', screenSpot(560, 1316), { scale: 1.1 }),
      sprite('snail=snail', { at: screenSpot(700, 1296) }),
    ),
    lastScene(
      'stopped',
      actor('pushes', screenSpot(330, 1180), { scale: 0.94 }),
      sprite('bike=pushed', { at: screenSpot(500, 1230), ownOrigin: true, scale: 1.4 }),
      actor('police', screenSpot(770, 1220)),
    ),
    lastScene(
      'broken',
      actor('sleeps', screenSpot(470, 1200), { scale: 1.5 }),
      sprite('loose=wheel', { at: screenSpot(770, 1180), scale: 1.8, angle: -14 }),
      sprite('47=bell', { at: screenSpot(250, 1260), scale: 2 }),
    ),
  ],
});
