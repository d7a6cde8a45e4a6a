import { actor, duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23212,
  level,
  texts,
  people: {
    boy: { at: spot(310, 752), scale: 1.3, tall: 300 },
    girl: { at: spot(690, 752), scale: 1.3, tall: 300 },
  },
  front: [
    sprite('desk=desk', { at: spot(500, 672) }),
    actor('worm', spot(480, 690)),
    sprite('cocoon=cocoon', { at: spot(500, 650), active: false }),
    sprite('chalk=chalk', { active: false }),
  ],
});
