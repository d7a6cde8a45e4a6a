import { actor, findScene, lastScene, node, screenSpot, spot, standing, thing } from '../../../common/find/index.ts';
import level, { WITNESSES } from './index.ts';
import { COLUMNS, SITTER } from './studio.ts';
import texts from './texts.ts';

/** The n-th of a row: the middle of the legs that stand on its ledge. */
const legs = (row: number, i: number) => spot(COLUMNS[i] ?? 0, 230 + row * 212);
/** The same for whoever they belong to, as far as the picture shows them. */
const above = (name: string, row: number, i: number) =>
  actor(name, spot(COLUMNS[i] ?? 0, 305 + row * 212), { scale: 0.56 });

/** Below they are what they are above, however it looks. */
const PROPER = [
  ['diver', 0, 2],
  ['honest', 2, 0],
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
    standing('tripod', spot(786, 714), { scale: 0.8 }),
    actor('photographer', spot(676, 692), { scale: 0.5 }),
  ],
  finds: {
    5: legs(0, 0),
    1: legs(0, 1),
    2: legs(0, 3),
    3: legs(0, 4),
    4: legs(0, 5),
    6: legs(1, 0),
    8: legs(1, 1),
    9: legs(1, 3),
    7: legs(1, 5),
    11: spot(500, 710 - 56 * SITTER),
    10: { at: legs(2, 1), hidden: true },
    12: { at: spot(676, 692), hidden: true, z: 4 },
  },
  taps: [
    // His own feet are in the middle; who laughs when one tickles the others?
    node('feet', { at: spot(500, 676), size: [136, 74] }),
    node('left', { at: spot(396, 676), size: [74, 74] }),
    node('right', { at: spot(604, 676), size: [74, 74] }),
  ],
  things: {
    bujing: { picture: 'bujing', at: spot(COLUMNS[1], 598) },
    xiangzi: { picture: 'xiangzi', at: spot(676, 672) },
  },
  front: [
    above('girl', 0, 0),
    above('boss', 0, 1),
    above('xuKe', 0, 3),
    above('jiaHao', 0, 4),
    above('old', 0, 5),
    above('nurse', 1, 0),
    above('aunt', 1, 1),
    above('guo', 1, 3),
    above('man', 1, 5),
    above('bride', 2, 1),
    actor('nuo', spot(500, 710 + 19 * SITTER), { scale: 0.56 * SITTER }),
    standing('frames', spot(0, 0)),
  ],
  above: [
    lastScene(
      'shop',
      standing('tripod=tripod2', screenSpot(810, 1080)),
      actor('proud', screenSpot(690, 1080), { scale: 0.9 }),
      actor('offended', screenSpot(226, 1340)),
      actor('pleased', screenSpot(776, 1360)),
      actor('tail', screenSpot(500, 1390), { scale: 1.6 }),
    ),
  ],
});
