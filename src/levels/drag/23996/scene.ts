import { actor, pileScene, sprite, standing, thing, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Feet of those before the hatch: the nearer row first, the others look over their heads. */
const feet = (i: number): XY => (i < 5 ? [(i - 2) * 138, -140] : [(i - 6.5) * 138, 22]);
const SCALE = 0.8;
const people = [6, 7, 8, 9, 1, 2, 3, 4, 5];
const mouth = (i: number): XY => [feet(i)[0], feet(i)[1] + 190];
/** Two rows before the old lady. */
const lies = (i: number): XY => [-130 + (i % 5) * 106, i < 5 ? -206 : -318];
const ORDER = [7, 3, 9, 1, 5, 10, 2, 8, 6, 4];

export default pileScene({
  id: -23996,
  level,
  texts,
  scenery: [
    ...people.map((id) => actor(`grown${id}`, feet(id - 1), { scale: SCALE })),
    sprite('shop=shop', { size: [1000, 1750] }),
    ...people.map((id) => sprite(`coin=coin${id}`, { at: [-288 + (id - 1) * 64, -100], active: false })),
    thing('missing', [288, -100], { active: false }),
    standing('ownHand', [250, -420]),
  ],
  innocent: [thing('jar', [-70, -420]), thing('abacus', [80, -414])],
  front: [
    actor('laonainai', [-288, -620], { scale: 1.1 }),
    actor('landlady', [40, -576], { scale: 1.08, active: false }),
  ],
  pieces: Object.fromEntries(
    ORDER.map((id, i) => [id, { at: id === 10 ? [250, -360] : mouth(id - 1), from: lies(i), scale: 0.9, turns: true }]),
  ),
});
