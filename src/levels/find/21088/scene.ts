import { actor, findScene, lastScene, screenSpot, spot, sprite, standing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where somebody's feet are. */
const feet = (x: number, y: number) => ({ at: spot(x, y), ownOrigin: true });

export default findScene({
  id: -21088,
  level,
  texts,
  scenery: [sprite('hands=hands', feet(500, 644))],
  innocent: [
    sprite('xuKe=xuKe', { ...feet(436, 432), z: 1 }),
    sprite('seller=seller', feet(912, 236)),
    sprite('lamp=lamp', feet(48, 690)),
  ],
  finds: {
    1: spot(90, 172),
    2: spot(276, 190),
    5: spot(482, 180),
    6: spot(706, 190),
    3: spot(100, 404),
    11: spot(290, 420),
    9: spot(690, 376),
    4: spot(890, 400),
    7: spot(200, 608),
    10: spot(332, 606),
    8: { at: spot(500, 646), hidden: true },
    12: spot(792, 592),
  },
  things: { parasol: { picture: 'parasol', at: spot(500, 656) } },
  above: [
    lastScene(
      'evening',
      actor('others', screenSpot(500, 984)),
      actor('ahead', screenSpot(680, 1320), { scale: 0.98 }),
      actor('late', screenSpot(280, 1290), { angle: -16 }),
      standing('tie', screenSpot(408, 1116)),
    ),
  ],
});
