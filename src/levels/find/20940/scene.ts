import { actor, findScene, lastScene, screenSpot, spot, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The n-th of a row: the middle of the legs that stand on its ledge. */
const legs = (row: number, i: number) => spot(248 + i * 126, 230 + row * 212);
/** The same for whoever they belong to, as far as the picture shows them. */
const above = (name: string, row: number, i: number) =>
  actor(name, spot(248 + i * 126, 305 + row * 212), { scale: 0.56 });

export default findScene({
  id: -20940,
  level,
  texts,
  scenery: [standing('sky', spot(0, 0)), thing('honestLegs', legs(0, 2))],
  innocent: [above('honest', 0, 2), standing('tripod', spot(748, 714), { scale: 0.8, z: 2 })],
  finds: {
    1: legs(0, 0),
    2: legs(0, 1),
    3: legs(0, 3),
    4: legs(0, 4),
    5: legs(1, 0),
    7: legs(1, 1),
    8: legs(1, 2),
    9: legs(1, 3),
    6: legs(1, 4),
    11: legs(2, 0),
    10: { at: legs(2, 1), hidden: true },
    12: { at: legs(2, 2), hidden: true },
  },
  things: {
    bujing: { picture: 'bujing', at: spot(374, 598) },
    xiangzi: { picture: 'xiangzi', at: legs(2, 2) },
  },
  front: [
    above('boss', 0, 0),
    above('xuKe', 0, 1),
    above('jiaHao', 0, 3),
    above('old', 0, 4),
    above('girl', 1, 0),
    above('man', 1, 1),
    above('aunt', 1, 2),
    above('guo', 1, 3),
    above('sleepy', 1, 4),
    above('nuo', 2, 0),
    above('bride', 2, 1),
    standing('frames', spot(0, 0)),
    actor('photographer', spot(644, 716), { scale: 0.54, z: 3 }),
  ],
  above: [
    lastScene(
      'shop',
      standing('tripod=tripod2', screenSpot(810, 1080)),
      actor('proud', screenSpot(690, 1080), { scale: 0.9 }),
      actor('cross', screenSpot(300, 1050), { scale: 0.86 }),
      actor('offended', screenSpot(226, 1340)),
      actor('pleased', screenSpot(776, 1360)),
      actor('tail', screenSpot(500, 1390), { scale: 1.6 }),
    ),
  ],
});
