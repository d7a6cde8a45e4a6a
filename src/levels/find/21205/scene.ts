import { actor, findScene, node, painted, spot, sprite, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const own = { at: spot(0, 0), ownOrigin: true } as const;

export default findScene({
  id: -21205,
  tall: true,
  level,
  texts,
  scenery: [
    sprite('shop=shop', own),
    actor('monger', spot(700, 620), { scale: 0.84, active: false }),
    sprite('counter=counter', own),
    sprite('dark=dark', own),
    actor('laoWu', spot(336, 304), { scale: 0.56 }),
    sprite('lines=lines', own),
    sprite('bank=bank', own),
    sprite('10=thing10', { at: spot(866, 690), active: false }),
    thing('caocong', spot(870, 694)),
    actor('grandpa', spot(290, 694), { scale: 0.92 }),
    node('hook', { at: spot(616, 420), size: [150, 170] }),
  ],
  innocent: [actor('laoMa', spot(650, 304), { scale: 0.56 }), thing('worm', spot(378, 662))],
  things: { wild: { picture: 'wild', at: spot(680, 580) } },
  finds: {
    1: spot(606, 440),
    2: { at: spot(590, 652), angle: 8 },
    3: spot(90, 640),
    4: spot(96, 724),
    5: spot(446, 638),
    6: spot(198, 650),
    7: spot(756, 640),
    8: spot(238, 272),
    9: spot(490, 146),
    10: painted(spot(866, 690), [110, 90]),
    11: spot(542, 586),
    12: spot(786, 556),
  },
});
