/*
 * Lays out eight cots in rows of three and puts a wrong baby into each. COTS fixes both the
 * position and the mix-up: every entry is paired with the one four further on. With eight entries
 * that makes plain swaps, 1 with 53, 52 with 7, 3 with 12 and 5 with 54, so a changed length needs
 * a changed shift.
 */
import { actor, lastScene, pileScene, standing, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Cots from the upper left. Since the bath everybody lies where his quilt nearly fits. */
const COTS = [1, 52, 3, 5, 53, 7, 12, 54];
/**
 * Here y grows upwards, unlike in the drawings. Index 7 is column 1 of row 2: x 0 * 246 - 30 =
 * -30, y 100 - 344 = -244.
 */
const cot = (i: number): XY => [((i % 3) - 1) * 246 - 30, 100 - Math.floor(i / 3) * 172];

export default pileScene({
  id: -22825,
  level,
  texts,
  outlines: true,
  alive: true,
  equal: [[52, 53, 54]],
  scenery: [standing('sill', [0, -356])],
  innocent: [
    standing('gifts', [452, -312]),
    standing('doll', [40, 236]),
    actor('doctor', [276, 70], { scale: 0.8 }),
    standing('blind', [40, 400]),
    standing('weigher', [170, 242], { scale: 0.9 }),
    standing('family', [0, -574]),
  ],
  above: [lastScene('teach')],
  pieces: Object.fromEntries(
    COTS.map((id, i) => [id, { at: cot(i), in: COTS[(i + 4) % 8], turns: true, scale: 1.72 }]),
  ),
});
