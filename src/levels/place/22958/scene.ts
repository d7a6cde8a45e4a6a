/*
 * Describes one place level as data and hands it to placeScene in a single call, together with the
 * level and its texts. The puzzle pieces listed in assembled share one position triple, while
 * scenery, innocent, front and above each hold figures with their own spot and z. Many figures
 * start with active false, so they belong to the scene from the outset but wait to be switched on.
 */
import {
  actor,
  assembled,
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

/**
 * Only i = 0 starts active, so leaves0 shows first while leaves1 and leaves2 wait at the same
 * spot. Their z of 30 lies between the woman's 25 and the watcher's 31.
 */
const leaves = (i: number) =>
  node(
    `leaves${i}`,
    { at: spot(500, 390), z: 30, active: i === 0 },
    sprite(`leaves${i}=bush`, { ownOrigin: true, inner: true }),
  );

/**
 * Several waiting figures share one spot and one z, such as peeks, wobbles, hears and rains at
 * (590, 226), so two of them active at once would overlap.
 */
export default placeScene({
  id: -22958,
  level,
  texts,
  places: assembled([588, 640, 2], 1, 21, 22, 23, 24, 28, 25, 32, 33, 26, 34, 36, 37, 38),
  scenery: [
    node('site', { at: spot(588, 500), size: [440, 400] }),
    actor('man', spot(296, 704), { scale: 1.04, z: 20 }),
  ],
  innocent: [
    thing('asks', spot(582, 246), { z: 1, scale: 1.22 }),
    thing('peeks', spot(590, 226), { z: 16, active: false }),
    thing('wobbles', spot(590, 226), { z: 16, active: false }),
    thing('hears', spot(590, 226), { z: 16, active: false }),
    thing('rains', spot(590, 226), { z: 16, active: false }),
    thing('sees', spot(590, 200), { z: 16, active: false }),
    ...['gone', 'enters', 'knocks', 'steps', 'again'].map((name) =>
      standing(name, spot(510, 186), { z: 31, active: false }),
    ),
    thing('nest', spot(284, 246), { z: 1 }),
    thing('phone', spot(414, 632), { z: 21, angle: -14 }),
  ],
  front: [
    actor('digging=shovel', spot(588, 640), { z: 24, active: false }),
    actor('picking=pickaxe', spot(588, 640), { z: 24, active: false }),
    actor('chiselling=pestal', spot(588, 640), { z: 24, active: false }),
    actor('nailing=nail', spot(588, 520), { z: 24, active: false }),
    standing('snipped', spot(588, 640), { z: 15, active: false }),
    standing('ruin', spot(588, 640), { z: 19, active: false }),
    actor('woman', spot(470, 704), { scale: 1, z: 25, active: false }),
    ...[0, 1, 2].map(leaves),
    standing('watcher', spot(764, 176), { z: 31, active: false }),
    standing('hand=cutting', spot(680, 690), { z: 31, active: false }),
  ],
  above: [
    lastScene(
      'found',
      actor('asking', screenSpot(404, 1200), { scale: 0.86 }),
      standing('heart', screenSpot(500, 875)),
      standing('ours', screenSpot(700, 1270), { scale: 0.8 }),
    ),
  ],
});
