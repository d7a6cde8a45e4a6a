import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -20264,
  level,
  texts,
  scenery: [
    actor('king', spot(410, 716), { scale: 0.88 }),
    sprite('antlers=antlers', { at: spot(410, 372) }),
    actor('plumber', spot(610, 716), { scale: 0.82 }),
  ],
  finds: {
    1: spot(230, 330),
    2: spot(90, 690),
    3: spot(760, 240),
    4: spot(700, 520),
    5: { at: spot(880, 620), hidden: true },
    6: spot(500, 690),
    7: spot(240, 520),
    8: spot(720, 690),
    9: spot(270, 680),
    10: spot(330, 580),
    11: spot(560, 200),
    12: spot(120, 500),
  },
  things: { beike: { picture: 'shell', at: spot(880, 640) } },
  last: [sprite('dry=dry', { at: spot(800, 430) })],
});
