import {
  actor,
  bubbleOf,
  lastScene,
  pileScene,
  screenSpot,
  sprite,
  standing,
  thing,
  type XY,
} from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Feet of those before the hatch: the nearer row first, the others look over their heads. */
const HEIGHTS = [0, -34, -6, -40, -12, 0, 4, -22, 8] as const;
const feet = (i: number): XY => [(i < 5 ? i - 2 : i - 6.5) * 138, (i < 5 ? -140 : 22) + (HEIGHTS[i] ?? 0)];
const SCALE = 0.8;
const people = [6, 7, 8, 9, 1, 2, 3, 4, 5];
const mouth = (i: number): XY => [feet(i)[0], feet(i)[1] + 190];
/** What they say stands on the shutter over them: the old lady's story can be read to its end. */
const saysAbove = (id: number) => {
  const [x] = feet(id - 1);
  const middle = Math.min(Math.max(x, -115), 115);
  return bubbleOf(`客人${id}:man`, [middle, 412], { tail: x - middle, size: [500, 80] });
};
/** Two rows before the old lady. */
const lies = (i: number): XY => [-130 + (i % 5) * 106, i < 5 ? -196 : -298];
const ORDER = [7, 3, 9, 1, 5, 10, 2, 8, 6, 4];

export default pileScene({
  id: -23996,
  level,
  texts,
  scenery: [
    ...people.map((id) => actor(`grown${id}`, feet(id - 1), { scale: SCALE })),
    sprite('shop=shop', { size: [1000, 1750] }),
    ...people.map((id) => sprite(`coin=coin${id}`, { at: [-166 + (id - 1) * 60, -100], active: false })),
    standing('ownHand', [262, -368]),
  ],
  innocent: [thing('jar', [-70, -420]), thing('abacus', [80, -414])],
  front: [actor('laonainai', [-268, -660], { scale: 1.34 }), ...people.map(saysAbove)],
  above: [
    lastScene(
      'ledger',
      actor('landlady', screenSpot(752, 1350), { scale: 1.42 }),
      actor('owes', screenSpot(340, 1530), { scale: 1.4 }),
    ),
  ],
  pieces: Object.fromEntries(
    ORDER.map((id, i) => [
      id,
      { at: id === 10 ? [262, -370] : mouth(id - 1), from: lies(i), scale: 0.84, turns: true },
    ]),
  ),
});
