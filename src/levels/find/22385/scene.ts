import { actor, findScene, on, spot, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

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
    standing('place', spot(706, 604)),
  ],
  innocent: [standing('car', spot(60, 560), { scale: 0.5 }), thing('extinguisher', spot(376, 560))],
  finds: {
    9: { at: spot(500, 600), touch: spot(500, 670), size: [150, 90] },
    13: spot(604, 188),
    7: spot(694, 308),
    12: { at: spot(706, 530), hidden: true },
    5: spot(276, 214),
    6: { at: spot(370, 330), touch: spot(374, 250), size: [120, 100] },
    8: { at: spot(244, 414), z: 1 },
    10: spot(752, 214),
    11: { at: spot(300, 596), z: 2 },
    2: { at: spot(500, 470), z: 1 },
    3: { at: on('bride', 'rightHand'), z: 1 },
    4: { at: on('bride', 'hair'), hidden: false, painted: true, size: [100, 60] },
  },
  things: { smoveNode: { picture: 'sack', at: spot(716, 570) } },
  front: [
    standing('strap', spot(500, 470)),
    actor('groom', spot(426, 618), { scale: 0.8 }),
    actor('bride', spot(576, 618), { scale: 0.8 }),
  ],
  last: [
    actor('husband', spot(400, 618), { scale: 0.8 }),
    actor('thrower', spot(520, 618), { scale: 0.8 }),
    standing('bouquet', spot(640, 480)),
    standing('hands', spot(0, 0)),
  ],
});
