import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -24434,
  level,
  texts,
  replies: 2,
  pictured: 6,
  people: { nanSk: { at: spot(260, 706) }, nvSk: { at: spot(720, 706) } },
  front: [
    sprite('smoke=smoke', { at: spot(720, 560), active: false }),
    sprite('fish=fish', { at: spot(500, 560), active: false }),
  ],
});
