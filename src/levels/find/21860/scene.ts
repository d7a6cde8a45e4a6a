import { actor, breathing, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21860,
  level,
  texts,
  scenery: [
    sprite('chief=chief', { at: spot(500, 380) }, breathing(3)),
    actor('boss', spot(250, 716), { scale: 0.82 }),
    actor('xuKe', spot(730, 716), { scale: 0.82 }),
  ],
  finds: {
    1: { at: spot(560, 236), hidden: true },
    2: spot(424, 330),
    3: spot(610, 452),
    4: spot(388, 452),
    5: { at: spot(500, 452), hidden: true },
    6: spot(100, 470),
    7: spot(640, 660),
    8: spot(566, 372),
    9: { at: spot(360, 210), hidden: true },
    10: { at: spot(880, 600), hidden: true },
  },
  things: {
    '13_touchShowNodelong': { picture: 'board', at: spot(350, 200) },
    '14_touchShowNodelong': { picture: 'leafBig', at: spot(560, 236) },
    '15_touchShowNodelong': { picture: 'umbrella', at: spot(880, 590) },
    eyeNode: { picture: 'shades', at: spot(500, 440) },
  },
  last: [sprite('growth=growth', { at: spot(420, 190) })],
});
