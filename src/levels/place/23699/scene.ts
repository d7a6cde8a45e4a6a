import { actor, breathing, node, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default placeScene({
  id: -23699,
  level,
  texts,
  places: {
    27: [266, 520, 2],
    21: [330, 250, 4],
    31: [266, 262, 3],
    28: [734, 520, 2],
    29: [734, 478, 3],
    30: [734, 200, 3],
    22: [500, 168, 2],
    32: [500, 300, 1],
    24: [500, 236, 3],
    20: [410, 236, 2],
    23: [590, 236, 2],
    25: [386, 668, 3],
    26: [330, 686, 4],
    33: [640, 656, 3],
    35: [596, 548, 4],
  },
  scenery: [
    node('bride', { at: spot(230, 390), size: [300, 780] }),
    node('road', { at: spot(500, 390), size: [250, 780] }),
    node('groom', { at: spot(770, 390), size: [300, 780] }),
    sprite('she=she', { at: spot(266, 640), ownOrigin: true }, breathing(3.4)),
    sprite('he=he', { at: spot(734, 640), ownOrigin: true }, breathing(3.7)),
    actor('aunt', spot(430, 650), { scale: 0.56 }),
    actor('kid', spot(502, 664), { scale: 0.56 }),
    actor('old', spot(572, 650), { scale: 0.56 }),
  ],
  front: [
    sprite('child=child', { at: spot(500, 690), ownOrigin: true, active: false, z: 6 }),
    sprite('spring=spring', { at: spot(500, 400), active: false, z: 9 }),
  ],
});
