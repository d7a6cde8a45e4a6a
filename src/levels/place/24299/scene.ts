import { placeScene, spot, sprite, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default placeScene({
  id: -24299,
  level,
  texts,
  places: {
    4: [204, 640, 2],
    5: [500, 238, 2],
    6: [440, 664, 3],
    8: [606, 640, 3],
    9: [560, 690, 4],
    10: [808, 664, 1],
    11: [818, 560, 3],
    13: [172, 560, 1],
  },
  owners: {
    role1: { figure: 'li', at: [330, 690], scale: 0.82, wears: [1, 2, 3] },
    role2: { figure: 'nai', at: [700, 690], scale: 0.82, wears: [7, 12] },
  },
  front: [
    sprite('bin=areaTrashCan', { at: spot(196, 500), z: 0 }),
    sprite('bag=bao', { at: spot(498, 610), z: 3 }),
    thing('touchAreaPerfume', spot(498, 610), [96, 90], { z: 4 }),
    sprite('flies=flies', { at: spot(498, 510), z: 4 }),
    sprite('white=flash', { at: spot(500, 390), z: 8, active: false }),
    sprite('shot=shot', { at: spot(500, 400), z: 9, active: false }),
  ],
});
