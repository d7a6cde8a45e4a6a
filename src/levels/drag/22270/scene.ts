/*
 * Sets up the pile scene: fifteen pieces come out of the van one by one in `order`, each with its
 * own place in the house. What has to lie before what is ruled by `needs` in the level, which is
 * passed in whole.
 */
import { actor, lastScene, pileScene, screenSpot, sprite, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const turns = true;
/**
 * Shared by the pile and the open van, which must stand on the same point.
 */
const PILE = [-44, -384] as const;

/**
 * In `order` 9 comes before the 6 it needs, and likewise 11 before 7, 8 before 10 and 14 before
 * 13.
 */
export default pileScene({
  id: -22270,
  level,
  texts,
  outlines: true,
  alive: true,
  pile: PILE,
  // Whoever would lie on a step comes before those who need it.
  order: [1, 9, 3, 6, 8, 2, 11, 10, 7, 4, 14, 5, 12, 13, 15],
  pieces: {
    1: { at: [-79, 34], turns },
    2: { at: [149, -112], turns },
    3: { at: [-40, -214], turns },
    4: { at: [-290, -152], turns },
    5: { at: [306, -8], turns },
    6: { at: [-324, 160], turns },
    7: { at: [-84, 222], turns },
    8: { at: [240, -132], turns, z: 2 },
    9: { at: [-324, 38], turns },
    10: { at: [228, 172], turns },
    11: { at: [73, 34], turns },
    12: { at: [262, -364], turns },
    13: { at: [-178, -126], turns, z: 2 },
    14: { at: [-178, 4], turns, z: 3 },
    15: { at: [-3, -112], turns },
  },
  innocent: [
    sprite('dark=cat', { at: [-86, 378] }),
    actor('host', [288, 302], { scale: 0.36 }),
    thing('gull', [142, 164], { scale: 0.84 }),
  ],
  scenery: [sprite('pileOpen=van', { at: PILE })],
  front: [thing('net', [-20, 212]), thing('door', [204, 378])],
  above: [lastScene('twoFloors', actor('host2', screenSpot(776, 934), { scale: 0.92 }))],
});
