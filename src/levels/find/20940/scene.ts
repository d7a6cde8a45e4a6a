import { actor, findScene, lastScene, screenSpot, spot, standing, thing } from '../../../common/find/index.ts';
import level, { WITNESSES } from './index.ts';
import texts from './texts.ts';

/** The lowest row leaves room for the large one. */
const along = (row: number, i: number) => 248 + i * 126 + (row === 2 ? 20 : 0);
/** The n-th of a row: the middle of the legs that stand on its ledge. */
const legs = (row: number, i: number) => spot(along(row, i), 230 + row * 212);
/** The same for whoever they belong to, as far as the picture shows them. */
const above = (name: string, row: number, i: number) =>
  actor(name, spot(along(row, i), 305 + row * 212), { scale: 0.56 });

/** Below they are what they are above, however it looks. */
const PROPER = [
  ['diver', 0, 1],
  ['honest', 0, 3],
  ['clown', 1, 2],
  ['sleeper', 1, 4],
  ['dinosaur', 2, 2],
] as const;

const isWitness = (who: string) => WITNESSES.some((one) => one === who);

export default findScene({
  id: -20940,
  level,
  texts,
  scenery: [
    standing('sky', spot(0, 0)),
    ...PROPER.map(([who, row, i]) => thing(`${who}Legs`, legs(row, i))),
    ...PROPER.filter(([who]) => isWitness(who)).map(([who, row, i]) => above(who, row, i)),
  ],
  innocent: [
    ...PROPER.filter(([who]) => !isWitness(who)).map(([who, row, i]) => above(who, row, i)),
    standing('tripod', spot(748, 714), { scale: 0.8 }),
    actor('photographer', spot(650, 692), { scale: 0.5 }),
  ],
  finds: {
    5: legs(0, -1),
    1: legs(0, 0),
    2: legs(0, 2),
    3: legs(0, 4),
    4: legs(0, 5),
    6: legs(1, -1),
    8: legs(1, 1),
    9: legs(1, 3),
    7: legs(1, 5),
    11: spot(246, 710 - 56 * 1.4),
    10: { at: legs(2, 1), hidden: true },
    12: { at: spot(650, 692), hidden: true, z: 4 },
  },
  things: {
    bujing: { picture: 'bujing', at: spot(394, 598) },
    xiangzi: { picture: 'xiangzi', at: spot(650, 672) },
  },
  front: [
    above('girl', 0, -1),
    above('boss', 0, 0),
    above('xuKe', 0, 2),
    above('jiaHao', 0, 4),
    above('old', 0, 5),
    above('nurse', 1, -1),
    above('aunt', 1, 1),
    above('guo', 1, 3),
    above('man', 1, 5),
    actor('nuo', spot(246, 710 + 19 * 1.4), { scale: 0.56 * 1.4 }),
    above('bride', 2, 1),
    standing('frames', spot(0, 0)),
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
