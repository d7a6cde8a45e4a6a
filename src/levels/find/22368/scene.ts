import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -22368,
  level,
  texts,
  scenery: [
    actor('boss', spot(470, 716), { scale: 0.8 }),
    sprite('laptop1=xiziNode1', { at: spot(612, 420) }),
    sprite('laptop2=xiziNode2', { at: spot(612, 392), active: false }),
  ],
  finds: {
    1: { at: spot(612, 380), size: [100, 70], painted: true },
    2: spot(590, 640),
    3: spot(735, 398),
    4: spot(330, 446),
    5: { at: spot(226, 427), size: [76, 40], painted: true },
    6: spot(70, 600),
    7: spot(820, 520),
    8: spot(930, 470),
    9: { at: spot(730, 660), hidden: true },
    10: { at: spot(600, 172), hidden: true },
  },
  things: {
    '13_touchShowNodelong': { picture: 'papers', at: spot(730, 660) },
    '14_touchShowNodelong': { at: spot(612, 440), size: [110, 30] },
    '15_touchShowNodelong': { picture: 'board', at: spot(600, 172) },
    eyeNode: { picture: 'mask', at: spot(226, 427) },
    xiziMove: { at: spot(612, 410), size: [130, 60] },
  },
  last: [sprite('deckChair=deckChair', { at: spot(790, 600) })],
});
