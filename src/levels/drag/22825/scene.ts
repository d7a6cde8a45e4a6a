import { actor, lastScene, pileScene, sprite, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Cots from the upper left, and who lies there since the bath. */
const COTS = [1, 2, 52, 3, 4, 5, 6, 7, 53, 8, 54, 9, 10, 11, 12];
const cot = (i: number): XY => [((i % 5) - 2) * 148 - 18, 160 - Math.floor(i / 5) * 122];

export default pileScene({
  id: -22825,
  level,
  texts,
  outlines: true,
  alive: true,
  equal: [[52, 53, 54]],
  scenery: [
    sprite('gifts=gifts', { at: [0, 236], ownOrigin: true }),
    sprite('doll=doll', { at: [40, 236], ownOrigin: true }),
    sprite('sill=sill', { at: [0, -198], ownOrigin: true }),
  ],
  innocent: [
    actor('doctor', [276, 70], { scale: 0.8 }),
    sprite('blind=blind', { at: [40, 400], ownOrigin: true }),
    sprite('weigher=weigher', { at: [170, 242], ownOrigin: true, scale: 0.9 }),
    sprite('family=family', { at: [0, -476], ownOrigin: true }),
  ],
  above: [lastScene('teach')],
  pieces: Object.fromEntries(COTS.map((id, i) => [id, { at: cot(i), in: COTS[(i + 4) % 15], turns: true }])),
});
