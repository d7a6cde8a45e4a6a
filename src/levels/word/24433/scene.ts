import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -24433,
  level,
  texts,
  replies: 2,
  pictured: 6,
  things: [410, 660, 356, 462, 690, 330, 436].map((x, i) =>
    sprite(`dancer${i + 1}=dancer${i + 1}`, { at: spot(x, 596 + (i % 2) * 22), ownOrigin: true, active: false }),
  ),
  people: { granny: { at: spot(250, 706) }, nvSk: { at: spot(540, 706) }, nanSk: { at: spot(752, 690), scale: 0.8 } },
  front: [sprite('smoke=smoke', { at: spot(540, 560), active: false })],
});
