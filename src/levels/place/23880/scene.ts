import { actor, node, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default placeScene({
  id: -23880,
  level,
  texts,
  places: {
    5: [760, 560, 4],
    77: [690, 640, 4],
    3: [316, 656, 6],
    6: [466, 696, 6],
    8: [236, 380, 3],
    9: [740, 300, 3],
    10: [466, 306, 6],
  },
  owners: { wmy: { figure: 'girl', at: [460, 676, 5], scale: 0.84, wears: [1, 2, 4, 7], side: [0, 590], bubble: 500 } },
  front: [
    sprite('bike=che', { at: spot(716, 664), size: [210, 170], z: 3 }),
    actor('boy', spot(226, 690), { scale: 0.76, z: 6 }),
    node(
      'heaven',
      { z: 20, active: false },
      sprite('sky=sky', { at: spot(500, 390) }),
      actor('zao', spot(300, 690), { scale: 0.9 }),
      actor('flier', spot(660, 690), { scale: 0.8 }),
    ),
  ],
});
