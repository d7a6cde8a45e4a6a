import { actor, closeUp, findScene, node, spot, sprite, talkBubble } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const hidden = (x: number, y: number) => ({ at: spot(x, y), hidden: true });

export default findScene({
  id: -20073,
  level,
  texts,
  scenery: [
    actor('knight=113_touchShowNode', spot(590, 520), { scale: 0.62, active: false }),
    actor('dragon', spot(470, 640), { scale: 0.84 }),
    sprite('cake=cake', { at: spot(612, 610) }),
  ],
  finds: {
    1: spot(200, 610),
    2: spot(310, 190),
    3: hidden(350, 590),
    4: hidden(230, 420),
    5: hidden(780, 430),
    6: hidden(694, 530),
    7: spot(200, 290),
    8: hidden(720, 660),
    9: spot(300, 690),
    10: hidden(612, 606),
    11: spot(810, 560),
    12: spot(330, 440),
    14: spot(800, 310),
    15: spot(210, 676),
    16: hidden(810, 670),
  },
  taps: [sprite('tv=tv', { at: spot(780, 430) }), sprite('pc=pc', { at: spot(230, 420) })],
  things: {
    cloth: { picture: 'cloth', at: spot(760, 665) },
    bucket: { picture: '3', at: spot(350, 590) },
    fan: { picture: '6', at: spot(694, 530), scale: 0.8 },
    candle: { picture: 'candle', at: spot(700, 330) },
    hammer: { picture: 'hammer', at: spot(560, 190) },
  },
  front: [talkBubble('nodeTalk', spot(470, 250), 20, [430, 96])],
  above: [
    closeUp('tvNode', sprite('tvBig=tvBig')),
    closeUp('pcNode', sprite('pcBig=pcBig')),
    closeUp('dayNode', sprite('day=day'), node('lastPage', { size: [360, 420] })),
  ],
});
