import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21883,
  level,
  texts,
  scenery: [
    actor('rider', spot(500, 726), { scale: 0.8 }),
    sprite('open=node_window_open', { at: spot(884, 250), active: false }),
    sprite('close=node_window_close', { at: spot(884, 250) }),
    sprite('binopen=node_laji_open', { at: spot(796, 650), active: false }),
    sprite('bin=node_laji_close', { at: spot(796, 650) }),
  ],
  finds: {
    1: spot(196, 470),
    2: { at: spot(884, 250), hidden: true },
    3: spot(780, 430),
    4: { at: spot(796, 590), hidden: true },
    5: spot(480, 140),
    6: spot(490, 236),
    7: spot(506, 336),
    8: spot(640, 470),
    9: spot(352, 500),
    10: spot(920, 490),
    11: spot(96, 640),
    21: spot(694, 600),
  },
  things: {
    '102_touchShowNode': { picture: 'knob', at: spot(850, 260) },
    '101_touchShowNode': { picture: 'lid', at: spot(796, 608) },
  },
  last: [
    sprite('queue=everybody', { at: spot(560, 746), ownOrigin: true }),
    actor('seller', spot(250, 740), { scale: 0.96 }),
  ],
});
