import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21888,
  level,
  texts,
  scenery: [
    actor('songFen', spot(480, 720), { scale: 0.8 }),
    sprite('girl=node_girl', { at: spot(690, 400) }),
    sprite('1=flying', { at: spot(690, 400), active: false }),
    sprite('close=img_close', { at: spot(176, 650) }),
    sprite('shade=img_2', { at: spot(770, 640) }),
  ],
  finds: {
    1: { at: spot(690, 250), hidden: true },
    2: { at: spot(176, 620), hidden: true },
    3: spot(310, 440),
    4: { at: spot(770, 640), hidden: true },
    5: spot(330, 650),
    6: spot(170, 470),
    7: spot(900, 490),
    8: spot(146, 280),
    9: spot(620, 620),
    10: spot(500, 330),
  },
  things: { 101: { picture: 'balloon', at: spot(380, 250) }, 102: { picture: 'lid', at: spot(176, 590) } },
  last: [actor('honest', spot(660, 740), { scale: 0.96 }), sprite('tape=tape', { at: spot(660, 560) })],
});
