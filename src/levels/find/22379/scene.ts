import { actor, breathing, bubbleOf, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -22379,
  level,
  texts,
  scenery: [
    sprite('guizi2=guizi2', { at: spot(120, 590), active: false }),
    sprite('genie=genie', { at: spot(500, 500) }, breathing(3)),
    actor('grandpa', spot(840, 716), { scale: 0.8 }),
  ],
  finds: {
    1: spot(262, 390),
    2: spot(336, 394),
    3: spot(690, 400),
    4: spot(280, 664),
    5: spot(384, 150),
    6: spot(766, 336),
    7: { at: spot(120, 600), hidden: true },
    8: spot(420, 680),
    9: spot(690, 676),
    10: spot(776, 220),
    11: spot(940, 640),
    12: spot(222, 560),
  },
  things: { smoveNode: { picture: 'guizi1', at: spot(120, 590) } },
  front: [bubbleOf('灯神:man', spot(500, 250), { name: 'nodeTalk', tail: -20, size: [430, 100] })],
  last: [sprite('rub=rub', { at: spot(590, 590), ownOrigin: true })],
});
