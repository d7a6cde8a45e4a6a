import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23685,
  level,
  texts,
  people: {
    panguan: { at: spot(500, 640), tall: 170 },
    nan: { at: spot(240, 706) },
    nv: { at: spot(760, 706) },
  },
  front: [
    sprite('mark=nan_pa', { at: spot(262, 440), angle: -14, active: false }),
    sprite('mark=nv_pa', { at: spot(742, 440), angle: 14, active: false }),
    sprite('paw=paw', { active: false }),
  ],
});
