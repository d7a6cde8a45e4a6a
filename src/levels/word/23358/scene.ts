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

export default matchScene({
  id: -23358,
  level,
  texts,
  questions: questionsOf(texts),
  marks: level.answers.map((_, i) => `call${i + 1}`),
  gallery: [
    standing('sky', spot(0, 0)),
    standing('hospital', spot(0, 0)),
    actor('doctor', spot(852, 640), { scale: 1.24 }),
    standing('sill', spot(0, 0)),
    sprite('craves=craves', { at: spot(586, 150), scale: 1.5 }),
    sprite('promise=promise', { at: spot(430, 372), scale: 1.36 }),
    ...level.answers.map((_, i) =>
      sprite(`noise${i + 1}=noise${i + 1}`, { at: spot(480, 170), scale: 1.9, active: false }),
    ),
    ...level.answers.map((_, i) =>
      sprite(`${i + 1}b=seen${i + 1}`, { at: spot(-80, 606 - (i % 2) * 74), scale: 1.4, active: false }),
    ),
    actor('rider', spot(340, 684), { scale: 1.7 }),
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
