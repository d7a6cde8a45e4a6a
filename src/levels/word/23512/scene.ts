import { lastPicture, matchScene, questionsOf, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The windows of No. 9, from the top; the last one is behind you. */
const WINDOWS = Array.from({ length: 11 }, (_, i) =>
  i < 6 ? spot(90 + i * 164, 332) : spot(172 + (i - 6) * 164, 452),
);

export default matchScene({
  id: -23512,
  level,
  texts,
  questions: questionsOf(texts),
  faces: level.answers,
  above: [lastPicture('supper', 30)],
  gallery: [
    ...WINDOWS.map((at, i) => sprite(`dark=dark${i + 1}`, { at })),
    ...WINDOWS.map((at, i) => sprite(`lit${i + 1}=lit${i + 1}`, { at, active: false })),
  ],
});
