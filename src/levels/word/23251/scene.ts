import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23251,
  level,
  texts,
  people: {
    boy: { at: spot(262, 706) },
    man: { at: spot(500, 690) },
    girl: { at: spot(738, 706) },
  },
  front: [sprite('grill=grill', { at: spot(500, 716), ownOrigin: true }), sprite('coin=coin', { active: false })],
});
