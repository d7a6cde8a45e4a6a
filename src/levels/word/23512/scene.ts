import {
  actor,
  lastScene,
  matchScene,
  questionsOf,
  screenSpot,
  spot,
  sprite,
  standing,
} from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The mouth of No. 9 turns down: six windows. Its eyes are two larger ones; between them are a nose and a frown. */
const lip = (i: number) => ({ at: spot(96 + i * 161.6, 536 + (i - 2.5) ** 2 * 12), scale: 1.24 });
const WINDOWS = [
  // Not in the order of the noises.
  ...[3, 0, 5, 2, 4, 1].map(lip),
  { at: spot(216, 290), scale: 1.66 },
  { at: spot(784, 290), scale: 1.66 },
  { at: spot(424, 202), scale: 1.06 },
  { at: spot(576, 202), scale: 1.06 },
  { at: spot(500, 352), scale: 1.3 },
];

export default matchScene({
  id: -23512,
  level,
  texts,
  questions: questionsOf(texts),
  faces: level.answers,
  above: [
    lastScene(
      'laugh',
      standing('closet', screenSpot(716, 1324), { scale: 0.8 }),
      actor('guest', screenSpot(712, 1312), { scale: 0.78 }),
      actor('cook', screenSpot(360, 1326), { scale: 0.92 }),
    ),
  ],
  gallery: [
    ...WINDOWS.map((place, i) => sprite(`dark=dark${i + 1}`, place)),
    ...WINDOWS.map((place, i) => sprite(`clue${i + 1}=clue${i + 1}`, { ...place, active: i < 6 })),
    ...WINDOWS.map((place, i) => sprite(`lit${i + 1}=lit${i + 1}`, { ...place, active: false })),
    sprite('brow=browLeft', { at: spot(216, 200), scale: 1.5 }),
    sprite('brow=browRight', { at: spot(784, 200), scale: [-1.5, 1.5] }),
  ],
});
