import { actor, lastScene, matchScene, questionsOf, screenSpot, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default matchScene({
  id: -23358,
  level,
  texts,
  questions: questionsOf(texts),
  marks: level.answers.map((_, i) => `call${i + 1}`),
  gallery: [
    sprite('hospital=hospital', { at: spot(880, 476), ownOrigin: true }),
    actor('doctor', spot(800, 508), { scale: 0.72 }),
    ...level.answers.map((_, i) => sprite(`${i + 1}b=seen${i + 1}`, { at: spot(-80, 458), active: false })),
    sprite('craves=craves', { at: spot(630, 330) }),
    sprite('promise=promise', { at: spot(396, 336) }),
    actor('rider', spot(250, 502), { scale: 1.14 }),
    ...level.answers.map((_, i) => sprite(`noise${i + 1}=noise${i + 1}`, { at: spot(892, 262), active: false })),
  ],
  above: [
    lastScene(
      'visit',
      actor('comes', screenSpot(640, 1240), { scale: 1.22 }),
      sprite('duck=duck', { at: screenSpot(512, 712) }),
      actor('examines', screenSpot(262, 1290), { scale: 1.02 }),
      actor('patient', screenSpot(446, 1316)),
      sprite('lead=lead', { at: screenSpot(0, 0), ownOrigin: true }),
    ),
  ],
});
