import { closeUp, findScene, node, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const tiny = (x: number, y: number) => ({ at: spot(x, y), tiny: true });

export default findScene({
  id: -20694,
  level,
  texts,
  finds: {
    1: tiny(390, 650),
    2: tiny(230, 360),
    3: tiny(640, 620),
    4: tiny(420, 380),
    5: tiny(760, 300),
    6: { at: spot(500, 560), size: [90, 80], painted: true },
    7: tiny(600, 240),
    8: tiny(350, 500),
    9: { at: spot(780, 560), tiny: true, hidden: true },
    10: tiny(610, 440),
    11: spot(540, 132),
    12: tiny(790, 420),
  },
  scenery: [sprite('hall=hall', { at: spot(500, 560) })],
  things: { cloth: { picture: 'cloth', at: spot(780, 570) } },
  lens: { at: spot(310, 212), shows: [sprite('hall=hallSeen', { at: spot(500, 560) })] },
  above: [closeUp('wedding', sprite('party=party'), node('sugar', { at: [0, -60], size: [170, 170] }))],
});
