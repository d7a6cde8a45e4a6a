import { actor, guessScene, spot } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default guessScene({
  id: -24272,
  level,
  texts,
  things: [actor('duanAn', spot(330, 650), { scale: 0.9 }), actor('rabbit', spot(640, 560))],
});
