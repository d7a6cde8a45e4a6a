import { actor, guessScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default guessScene({
  id: -24278,
  level,
  texts,
  things: [
    actor('grandpa', spot(290, 650), { scale: 0.9 }),
    sprite('piano=piano', { at: spot(330, 560) }),
    actor('cow', spot(680, 650)),
    sprite('notes=notes', { at: spot(500, 400), active: false }),
  ],
});
