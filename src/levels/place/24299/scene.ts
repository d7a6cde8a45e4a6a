/*
 * Puts the campers, their things and the mosquitoes into the camp and hands it all to placeScene.
 * Figures and item states are named by their keys in pictures.ts. The ids flies, bottle, bao and
 * flash are the ones the rules in index.ts act on.
 */
import { lastScene, placeScene, spot, sprite, standing, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Bottle and flash start inactive because index.ts shows them later, one with item 12, the other
 * at the closing.
 */
export default placeScene({
  id: -24299,
  level,
  texts,
  places: {
    4: { at: [438, 490, 1], as: 'shining' },
    5: { at: [524, 344, 2], was: 'wet', as: 'drying' },
    6: { at: [604, 668, 4], as: 'cutter' },
    8: { at: [412, 600, 3], as: 'fog' },
    9: [708, 626, 6],
    10: { at: [256, 682, 1], as: 'carpet' },
    11: [584, 664, 5],
    13: [216, 384, 0],
  },
  owners: {
    role1: { figure: 'li', at: [318, 576], scale: 0.78, wears: [2, 3, 12] },
    role2: { figure: 'nai', at: [720, 690], scale: 0.84, wears: [1, 7], bubble: 384 },
  },
  scenery: [sprite('pole=pole', { at: spot(369, 337), z: 2, ownOrigin: true })],
  innocent: [thing('stick', spot(584, 172), { angle: -5, z: 2 }), thing('flies', spot(478, 552), { z: 4 })],
  front: [
    thing('coil', spot(360, 690)),
    sprite('bin=areaTrashCan', { at: spot(216, 430), z: 0 }),
    sprite('bag=bao', { at: spot(446, 654), z: 6 }),
    thing('touchAreaPerfume', spot(446, 654), [110, 110], { z: 6 }),
    thing('bottle', spot(264, 420), [70, 90], { z: 6, active: false }),
    standing('finder', spot(0, 0), { z: 7 }),
    sprite('white=flash', { at: spot(500, 390), z: 8, active: false }),
  ],
  above: [lastScene('shot')],
});
