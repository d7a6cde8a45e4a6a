/*
 * Builds the matching scene: the questions come from the texts, the faces from the level's
 * answers, and the house with its doors fills the gallery.
 */
import { actor, lastScene, matchScene, questionsOf, screenSpot, spot, standing } from '../../../common/word/index.ts';
import { DOOR, doorAt } from './doors.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * doorAt repeats every four, so door1, door5, door9 and shut9 lie on one spot. Only the first four
 * start active; index.ts swaps the rest in.
 */
export default matchScene({
  id: -24220,
  level,
  texts,
  questions: questionsOf(texts),
  faces: level.answers,
  above: [
    lastScene(
      'supper',
      standing('crowd', screenSpot(0, 0), { tint: 0xc9b8ee }),
      standing('sofa', screenSpot(0, 0)),
      actor('whispers', screenSpot(470, 1630), { scale: 1.75 }),
    ),
  ],
  gallery: [
    standing('house', spot(0, 0)),
    ...level.answers.map((_, i) => standing(`door${i + 1}`, spot(...doorAt(i)), { scale: DOOR, active: i < 4 })),
    ...[8, 9, 10, 11].map((i) => standing(`shut${i + 1}`, spot(...doorAt(i)), { scale: DOOR, active: false })),
    actor('granny', spot(170, 830), { scale: 1.7 }),
  ],
});
