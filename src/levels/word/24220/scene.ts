import { actor, matchScene, questionsOf, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default matchScene({
  id: -24220,
  level,
  texts,
  questions: questionsOf(texts),
  faces: level.answers,
  gallery: [
    actor('granny', spot(150, 700), { scale: 0.8 }),
    sprite('pa=pa', { at: spot(862, 440), scale: 0.86, active: false }),
    sprite('table=table', { at: spot(500, 564) }),
    sprite('phone=phone', { at: spot(252, 452), angle: 12 }),
    ...level.answers.map((_, i) => sprite(`soup=soup${i + 1}`, { at: spot(330 + i * 52, 482), active: false })),
  ],
});
