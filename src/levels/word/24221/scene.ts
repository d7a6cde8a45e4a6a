import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -24221,
  level,
  texts,
  people: {
    panguan: { at: spot(500, 690) },
    nan: { at: spot(270, 700) },
    nv: { at: spot(740, 706) },
  },
  front: [sprite('pillow=pillow', { active: false })],
});
