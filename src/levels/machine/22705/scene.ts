import { actor, radicalScene, sprite } from '../../../common/machine/index.ts';
import { SPELLING } from './confession.ts';
import level from './index.ts';
import texts from './texts.ts';

export default radicalScene({
  id: -22705,
  level,
  texts,
  spelling: SPELLING,
  orderRandom: true,
  people: [
    actor('guo', [-290, -428], { scale: 0.74 }),
    actor('teacher', [292, -428], { scale: 0.6 }),
    sprite('swallow=swallow', { at: [300, 150] }),
  ],
});
