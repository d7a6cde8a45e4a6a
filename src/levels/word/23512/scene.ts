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

/** The windows of No. 9: two eyes, and a mouth that turns down. */
const WINDOWS = [
  { at: spot(310, 316), scale: 1.1 },
  { at: spot(690, 316), scale: 1.1 },
  ...Array.from({ length: 9 }, (_, i) => ({ at: spot(180 + i * 80, 414 + (i - 4) ** 2 * 3.4), scale: 0.6 })),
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
    standing('hides', spot(500, 296), { scale: 1.4 }),
    ...WINDOWS.map((place, i) => sprite(`dark=dark${i + 1}`, place)),
    ...WINDOWS.map((place, i) => sprite(`lit${i + 1}=lit${i + 1}`, { ...place, active: false })),
    sprite('brow=browLeft', { at: spot(310, 264), scale: 1.15 }),
    sprite('brow=browRight', { at: spot(690, 264), scale: [-1.15, 1.15] }),
  ],
});
