import { actor, bubbleOf, closeUp, findScene, node, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const hidden = (x: number, y: number) => ({ at: spot(x, y), hidden: true });

export default findScene({
  id: -20073,
  level,
  texts,
  scenery: [
    actor('knight=113_touchShowNode', spot(652, 470), { scale: 0.6, active: false }),
    actor('dragon', spot(500, 668), { scale: 1.06 }),
    actor('pleased', spot(500, 668), { scale: 1.06, active: false }),
    sprite('cake=cake', { at: spot(312, 606) }),
  ],
  finds: {
    1: spot(36, 590),
    2: spot(300, 150),
    3: hidden(206, 636),
    4: hidden(214, 404),
    5: hidden(790, 392),
    6: hidden(690, 550),
    7: spot(160, 190),
    8: hidden(740, 644),
    9: spot(384, 640),
    10: hidden(312, 602),
    11: spot(940, 600),
    12: spot(318, 414),
    14: spot(872, 206),
    15: spot(98, 650),
    16: hidden(850, 650),
  },
  taps: [
    sprite('tv=tv', { at: spot(790, 392) }),
    sprite('pc=pc', { at: spot(214, 404) }),
    sprite('cloth=cover', { at: spot(214, 410), size: [160, 120] }),
  ],
  things: {
    cloth: { picture: 'cloth', at: spot(800, 648) },
    bucket: { picture: '3', at: spot(206, 636) },
    fan: { picture: '6', at: spot(690, 550) },
    candle: { picture: 'candle', at: spot(776, 212) },
    hammer: { picture: 'hammer', at: spot(690, 140) },
  },
  front: [bubbleOf('火龙:grandma', spot(500, 150), { name: 'nodeTalk', tail: 20, size: [430, 96] })],
  above: [
    closeUp('tvNode', sprite('tvBig=tvBig')),
    closeUp('pcNode', sprite('pcBig=pcBig')),
    closeUp('dayNode', sprite('day=day'), node('lastPage', { size: [360, 420] })),
  ],
});
