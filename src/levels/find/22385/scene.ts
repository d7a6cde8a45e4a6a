/*
 * Places a wedding picture in layers and lists what can be found, tapped and carried in it.
 * Several hidden finds share a spot with something else: 5 with the speaker, 13 with the glass, 10
 * with the button, 7 with the news. The solution beside it refers to these same keys, so a renamed
 * thing or actor has to be renamed there too.
 */
import { actor, findScene, node, on, spot, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Find 6 is the one find without the hidden flag, and its touch area lies 80 above its picture, at
 * y 250 instead of 330; the solution drops the hammer on it. Finds 2, 3 and 4 hang on the bride's
 * hands and hair instead of a fixed spot. The ids run from 2 to 13, which makes twelve finds and
 * no find 1.
 */
export default findScene({
  id: -22385,
  level,
  texts,
  scenery: [
    standing('bus', spot(0, 0)),
    thing('station', spot(500, 110)),
    thing('forever', spot(500, 110), { active: false }),
    actor('grandpa', spot(706, 644), { scale: 0.72 }),
    actor('grandma', spot(322, 650), { scale: 0.76 }),
    standing('seat', spot(294, 604)),
    thing('scissors', spot(256, 464)),
    standing('place', spot(706, 604)),
  ],
  innocent: [standing('car', spot(60, 560), { scale: 0.5 }), thing('extinguisher', spot(376, 560))],
  finds: {
    9: { at: spot(500, 600), touch: spot(500, 670), size: [150, 90], hidden: true },
    13: { at: spot(604, 188), hidden: true },
    7: { at: spot(694, 308), hidden: true },
    12: { at: spot(706, 530), hidden: true },
    5: { at: spot(276, 214), hidden: true },
    6: { at: spot(370, 330), touch: spot(374, 250), size: [120, 100] },
    8: { at: spot(244, 414), z: 1, hidden: true },
    10: { at: spot(752, 214), hidden: true },
    11: { at: spot(500, 560), z: 2, hidden: true },
    2: { at: on('bride', 'leftHand'), z: 1, hidden: true },
    3: { at: on('bride', 'rightHand'), z: 1, hidden: true },
    4: { at: on('bride', 'hair'), hidden: true, painted: true, size: [100, 60] },
  },
  taps: [
    thing('speaker', spot(276, 214)),
    thing('loaf', spot(244, 420), { z: 1 }),
    thing('button', spot(752, 214), { size: [70, 80] }),
    thing('glass', spot(604, 188)),
    node('aisle', { at: spot(500, 640), size: [190, 110] }),
  ],
  things: {
    smoveNode: { picture: 'sack', at: spot(716, 570) },
    news: { picture: 'news', at: spot(694, 308) },
    hammer: { picture: 'hammer', at: spot(452, 258), z: 1 },
    cups: { picture: '11', at: spot(300, 596), z: 2 },
    ring: { picture: 'ring', at: spot(500, 470), z: 1 },
    poncho: { picture: 'poncho', at: spot(790, 400), z: 1 },
    cabbage: { picture: 'cabbage', at: spot(214, 634), z: 1 },
    scarf: { picture: 'folded', at: spot(310, 508), z: 1 },
  },
  front: [
    thing('oneLeft', spot(370, 330), { active: false }),
    thing('pop', spot(340, 246), { active: false }),
    standing('strap', spot(500, 470)),
    actor('groom', spot(426, 618), { scale: 0.8 }),
    actor('bride', spot(576, 618), { scale: 0.8 }),
  ],
  last: [
    actor('husband', spot(400, 618), { scale: 0.8 }),
    actor('thrower', spot(528, 618), { scale: 0.8 }),
    standing('bouquet', spot(640, 480)),
    standing('hands', spot(0, 0)),
  ],
});
