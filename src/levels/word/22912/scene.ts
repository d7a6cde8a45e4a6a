import { actor, duelScene } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -22912,
  level,
  texts,
  pair: ['girl', 'girl2'],
  between: [
    actor('momo', [0, -150]),
    actor('momo_left', [0, -150], { active: false }),
    actor('momo_right', [0, -150], { active: false }),
  ],
});
