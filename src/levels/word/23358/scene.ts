import { actor, lastScene, matchScene, questionsOf, screenSpot, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default matchScene({
  id: -23358,
  level,
  texts,
  questions: questionsOf(texts),
  faces: level.answers,
  gallery: [
    actor('doctor', spot(912, 506), { scale: 0.62 }),
    ...level.answers.map((_, i) => sprite(`${i + 1}b=seen${i + 1}`, { at: spot(-80, 462), active: false })),
    actor('rider', spot(76, 506), { scale: 0.8 }),
  ],
  above: [
    lastScene(
      'visit',
      actor('comes', screenSpot(610, 1240), { scale: 1.22 }),
      sprite('followed=followed', { at: screenSpot(0, 0), ownOrigin: true }),
      actor('examines', screenSpot(212, 1290), { scale: 1.02 }),
      actor('patient', screenSpot(400, 1316)),
    ),
  ],
});
