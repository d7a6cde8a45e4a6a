import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -24430,
  level,
  texts,
  people: {
    ma: { at: spot(500, 700), scale: 0.82 },
    nv: { at: spot(236, 810), scale: 1.04 },
    nan: { at: spot(764, 810), scale: 1.04 },
  },
  front: [sprite('dash=dash', { at: spot(500, 690) }), sprite('orange=orange', { active: false })],
});
