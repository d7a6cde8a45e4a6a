/*
 * Lays out the stage by handing placeScene the level, its texts and the spots, figures and props
 * that belong to the numbered items. The curtain and the inactive cutting go in front.
 */
import { actor, lastScene, node, placeScene, spot, standing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Every number from 1 to 21 stands here once: 16 and 21 under places, the other nineteen in some
 * owner's wears.
 */
export default placeScene({
  id: -24266,
  level,
  texts,
  places: { 16: [768, 606, 3], 21: { at: [0, 0, 0], as: 'holed', was: 'whole' } },
  owners: {
    node_1: { figure: 'nv1', at: [290, 634], scale: 0.94, wears: [1, 2, 3, 4, 5, 11], bubble: 380 },
    node_2: { figure: 'nv2', at: [476, 704], scale: 0.92, wears: [7, 8, 6, 9, 10, 12, 13] },
    node_3: { figure: 'nv3', at: [694, 700], scale: 0.92, wears: [14, 15, 17, 18, 19, 20] },
  },
  scenery: [standing('stool', spot(290, 700)), standing('horn', spot(436, 132), { z: 1 })],
  innocent: [standing('dog', spot(598, 712), { z: 2 }), standing('bowl', spot(580, 628), { z: 3 })],
  front: [
    node('curtain', { at: spot(640, 200), size: [460, 280] }),
    actor('cutting=jiandao', spot(690, 250), { z: 6, active: false }),
  ],
  above: [lastScene('photos')],
});
