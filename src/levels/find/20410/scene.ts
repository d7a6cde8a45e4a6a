/*
 * Lays out the bedroom and gives findScene the names and positions that the level's rules act on.
 * In a name such as tvoff=tv the first part is the picture and the second is what the rules call
 * it. The sleeping prince, witch, mother and cat start inactive, and the level's closing shows
 * them.
 */
import {
  actor,
  bubbleOf,
  closeUp,
  findScene,
  on,
  spot,
  sprite,
  standing,
  thing,
  type XY,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Finds 3, 5 and 6 are made by dropping a thing onto her, so their mark belongs here and not where
 * the thing lay.
 */
const HER_FACE = { at: spot(500, 330), size: [210, 210] as XY };

/**
 * egg, pea and towel start exactly on finds 3, 5 and 6, so each pair moves together. Find 11 is
 * touched around x 356 and clocks around 644, both 144 from the middle at 500, which gives each
 * ear its own side.
 */
export default findScene({
  id: -20410,
  level,
  texts,
  scenery: [
    actor('princeAsleep', spot(352, 588), { scale: 0.82, active: false }),
    actor('witchAsleep', spot(668, 588), { scale: 0.82, active: false }),
    actor('beauty', spot(500, 668), { scale: 1.15 }),
    standing('quilt', spot(500, 500)),
    thing('motherAsleep', spot(500, 74), { active: false }),
    standing('catAsleep', spot(560, 560), { active: false }),
    thing('tray', spot(560, 500)),
    thing('musicBox', spot(334, 344)),
    thing('musicOff', spot(328, 358), { active: false }),
    standing('tvoff=tv', spot(644, 716)),
    standing('tvon=tvOn', spot(644, 716), { active: false }),
  ],
  innocent: [
    thing('roosterAsleep', spot(266, 120)),
    thing('mother', spot(500, 128)),
    actor('prince', spot(226, 706), { scale: 0.76 }),
  ],
  finds: {
    1: { at: spot(266, 120), hidden: true },
    2: on('prince', 'leftHand'),
    3: { at: spot(526, 462), painted: true, mark: HER_FACE },
    4: { at: spot(120, 250), hidden: true },
    5: { at: spot(510, 650), painted: true, mark: HER_FACE },
    6: { at: spot(738, 240), painted: true, mark: HER_FACE },
    7: { at: spot(636, 670), hidden: true },
    8: spot(390, 500),
    9: spot(884, 600),
    10: spot(80, 680),
    11: { at: spot(500, 168), touch: spot(356, 168), size: [140, 90] },
    12: { at: spot(500, 128), hidden: true },
    13: on('prince', 'rightHand'),
  },
  things: {
    milk: { picture: 'milk', at: spot(606, 462) },
    egg: { picture: '3', at: spot(526, 462) },
    pea: { picture: '5', at: spot(510, 650) },
    towel: { picture: '6', at: spot(738, 240) },
    lianzi: { picture: 'lianzi', at: spot(120, 250) },
    // The clocks on the other side of the portrait.
    clocks: { at: spot(644, 168), size: [140, 90] },
  },
  front: [
    actor('witch', spot(764, 712), { scale: 0.78 }),
    bubbleOf('王子:youngMan', spot(192, 336), { name: 'princeTalk', tail: 10, size: [196, 96] }),
  ],
  above: [closeUp('tvNode', sprite('tvBig=btnClick_tvShow'))],
});
