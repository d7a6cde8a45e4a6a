import { actor, findScene, spot } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -19485,
  level,
  texts,
  scenery: [actor('boss', spot(580, 716), { scale: 0.84 }), actor('chengNuo', spot(736, 716), { scale: 0.84 })],
  finds: {
    1: { at: spot(384, 452), hidden: true },
    2: spot(820, 380),
    3: spot(470, 440),
    4: spot(110, 250),
    5: { at: spot(300, 370), hidden: true },
    6: spot(610, 230),
    7: spot(290, 692),
    8: spot(430, 586),
    9: { at: spot(860, 600), hidden: true },
    10: { at: spot(790, 180), hidden: true },
  },
  things: {
    '13_touchShowNodelong': { picture: 'ledger', at: spot(860, 600) },
    '14_touchShowNodelong': { picture: 'folder', at: spot(384, 452) },
    '15_touchShowNodelong': { picture: 'board', at: spot(790, 180) },
    eyeNode: { picture: 'jacket', at: spot(300, 360) },
  },
});
