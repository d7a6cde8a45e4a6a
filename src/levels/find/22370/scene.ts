import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -22370,
  level,
  texts,
  scenery: [
    actor('chengNuo', spot(430, 720), { scale: 0.82 }),
    sprite('open=node_window_open', { at: spot(884, 290), active: false }),
    sprite('close=node_window_close', { at: spot(884, 290) }),
    sprite('binopen=node_laji_open', { at: spot(822, 650), active: false }),
    sprite('bin=node_laji_close', { at: spot(822, 650) }),
  ],
  finds: {
    1: spot(300, 668),
    2: { at: spot(884, 290), hidden: true },
    3: spot(176, 560),
    4: { at: spot(822, 590), hidden: true },
    5: spot(700, 640),
    6: spot(240, 430),
    7: spot(700, 490),
    8: spot(120, 670),
    9: spot(930, 520),
    10: spot(506, 250),
    11: { at: spot(130, 246), hidden: true },
    21: spot(564, 600),
  },
  things: {
    '102_touchShowNode': { picture: 'knob', at: spot(850, 300) },
    '101_touchShowNode': { picture: 'lid', at: spot(822, 608) },
    '103_touchShowNode': { picture: 'umbrella', at: spot(130, 236) },
  },
  last: [actor('home', spot(650, 734), { scale: 0.92 })],
});
