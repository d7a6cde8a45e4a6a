/*
 * Lays out a search scene with twelve finds, most of them tiny, and a lens that shows other
 * pictures of four things. The lens pictures repeat the spots of their plain counterparts, such as
 * 444, 598 for match and matchSeen, so whoever moves one must move both.
 */
import { closeUp, findScene, node, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Finds 6, 9 and 11 are written out because they need a size, a hidden flag or no tiny flag.
 */
const tiny = (x: number, y: number) => ({ at: spot(x, y), tiny: true });

/**
 * Find 9 starts hidden at 752, 652, almost exactly under the cloth at 752, 656.
 */
export default findScene({
  id: -20694,
  level,
  texts,
  finds: {
    1: tiny(250, 660),
    2: tiny(236, 446),
    3: tiny(432, 650),
    4: tiny(370, 540),
    5: tiny(760, 452),
    6: { at: spot(700, 548), size: [90, 80], painted: true },
    7: tiny(542, 442),
    8: tiny(200, 548),
    9: { at: spot(752, 652), tiny: true, hidden: true },
    10: tiny(543, 538),
    11: spot(590, 668),
    12: tiny(640, 440),
  },
  scenery: [sprite('hall=hall', { at: spot(700, 548) })],
  innocent: [
    sprite('match=match', { at: spot(444, 598) }),
    sprite('snout=snout', { at: spot(318, 488) }),
    sprite('salt=salt', { at: spot(306, 604) }),
  ],
  things: { lump: { picture: 'lump', at: spot(752, 250) }, cloth: { picture: 'cloth', at: spot(752, 656) } },
  lens: {
    at: spot(300, 244),
    shows: [
      sprite('hall=hallSeen', { at: spot(700, 548) }),
      sprite('burnt=matchSeen', { at: spot(444, 598), scale: 0.58 }),
      sprite('pig=snoutSeen', { at: spot(318, 488), scale: 0.58 }),
      sprite('salt=saltSeen', { at: spot(306, 604) }),
    ],
  },
  last: [
    sprite('feast=feast', { at: spot(500, 390) }),
    sprite('board=board', { at: spot(500, 570), ownOrigin: true }),
    sprite('crowd=crowd', { at: spot(500, 756), ownOrigin: true }),
  ],
  above: [closeUp('wedding', sprite('party=party'), node('sugar', { at: [0, -20], size: [200, 190] }))],
});
