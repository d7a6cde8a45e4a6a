/*
 * Lays out one find level: the pictures that stand there at the start, the places that count as
 * finds 1 to 10 and the pieces a player can move. The rules come from index.ts and the words from
 * texts.ts; findScene joins them with these places. The names given here are also the ones
 * solution.ts taps and drags, so a rename has to reach it too.
 */
import { actor, findScene, node, painted, spot, sprite, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Find 1 shares its spot with 'bare', 9 with 'gap' and 4 with 'barrel', so both halves of such a
 * pair move together.
 */
export default findScene({
  id: -21887,
  level,
  texts,
  scenery: [
    sprite('beam=beam', { at: spot(0, 0), ownOrigin: true }),
    thing('night', spot(516, 296), { active: false }),
    standing('seat', spot(512, 530)),
    thing('roll', spot(516, 130)),
    thing('bare', spot(312, 216)),
    sprite('hat=hat1', { at: spot(286, 694) }),
    node('gap', { at: spot(420, 690), size: [130, 90] }),
    actor('vampire', spot(286, 690), { scale: 0.95 }),
    thing('wilted', spot(712, 536), { active: false }),
  ],
  innocent: [
    thing('cooler', spot(746, 130)),
    thing('garlic', spot(214, 140)),
    actor('agent', spot(548, 696), { scale: 0.66 }),
  ],
  finds: {
    1: { at: spot(312, 216), hidden: true },
    2: spot(466, 386),
    3: { at: spot(702, 536), hidden: true, size: [170, 300] },
    4: { at: spot(148, 620), size: [120, 170], hidden: true, painted: true },
    5: { at: spot(110, 390), size: [200, 360] },
    6: painted(spot(516, 250), [230, 230]),
    7: spot(450, 476),
    8: spot(910, 340),
    9: { at: spot(420, 690), hidden: true },
    10: painted(spot(448, 612), [160, 190]),
  },
  things: {
    shades: { picture: 'shades', at: spot(548, 561), scale: 0.94 },
    '101_touchShowNode': { picture: 'curtain', at: spot(716, 506) },
    spare: { picture: 'hat', at: spot(690, 686), z: 1 },
    barrel: { picture: '4', at: spot(148, 620), z: 1 },
  },
  taps: [node('img_close')],
  last: [thing('turned', spot(640, 520), { scale: 1.3 }), actor('lover', spot(300, 700), { scale: 1.1 })],
});
