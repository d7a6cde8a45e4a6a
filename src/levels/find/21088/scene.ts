import { actor, findScene, lastScene, screenSpot, spot, sprite, standing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where somebody's feet are. */
const feet = (x: number, y: number) => ({ at: spot(x, y), ownOrigin: true });

export default findScene({
  id: -21088,
  level,
  texts,
  scenery: [sprite('hands=hands', feet(540, 650))],
  innocent: [
    sprite('xuKe=xuKe', { ...feet(470, 460), z: 1 }),
    sprite('seller=seller', feet(904, 300)),
    sprite('lamp=lamp', feet(48, 690)),
  ],
  finds: {
    1: spot(90, 216),
    2: spot(262, 220),
    5: spot(590, 220),
    6: spot(750, 222),
    3: spot(100, 404),
    11: spot(290, 420),
    9: spot(650, 400),
    4: spot(890, 400),
    7: spot(238, 616),
    10: spot(390, 620),
    8: { at: spot(540, 650), hidden: true },
    12: spot(792, 592),
  },
  things: { parasol: { picture: 'parasol', at: spot(540, 660) } },
  above: [
    lastScene(
      'evening',
      actor('others', screenSpot(500, 984)),
      actor('ahead', screenSpot(680, 1320), { scale: 0.98 }),
      actor('late', screenSpot(246, 1290), { angle: -16 }),
      standing('tie', screenSpot(374, 1116)),
    ),
  ],
});
