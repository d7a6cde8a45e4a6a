import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -24432,
  level,
  texts,
  things: Array.from({ length: 8 }, (_, i) =>
    sprite(`mark${i + 1}=mark${i + 1}`, { at: spot(1140, 488), ownOrigin: true, active: false }),
  ),
  people: {
    guan: { at: spot(610, 560), scale: 0.62 },
    nv: { at: spot(780, 750), scale: 0.96 },
    nan: { at: spot(290, 620), scale: 0.5, tall: 420 },
  },
  front: [sprite('car=car', { at: spot(500, 676) }), sprite('sign=sign', { active: false })],
});
