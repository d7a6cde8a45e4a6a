/*
 * Places every picture of one find level and hands the layout to findScene together with the
 * level's rules and texts. Scenery marked active: false starts switched off. The numbered finds
 * are the ones to collect; lid, drawer and gauge are loose things lying close to the hidden finds
 * 4, 10 and 8.
 */
import { actor, findScene, node, spot, sprite, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Returns a fresh object, so find 8 can spread it and add hidden: true. The as const keeps size a
 * pair of numbers instead of a list of any length.
 */
const painted = (x: number, y: number, width: number, height: number) => ({
  at: spot(x, y),
  size: [width, height] as const,
  painted: true,
});

/**
 * chief and unmasked share spot and scale, and living and pale share a spot, so one can take the
 * other's place without a jump. Move both of a pair together.
 */
export default findScene({
  id: -20294,
  tall: true,
  level,
  texts,
  scenery: [
    thing('dawn', spot(500, 390), { active: false }),
    standing('ghostA', spot(366, 470)),
    standing('ghostB', spot(690, 470)),
    standing('hanging', spot(446, -152)),
    actor('ghost', spot(252, 690), { scale: 0.84 }),
    actor('chief', spot(782, 700), { scale: 0.84 }),
    actor('unmasked', spot(782, 700), { scale: 0.84, active: false }),
    standing('cabinet', spot(226, 700)),
    standing('copier', spot(806, 716)),
    standing('inKettle', spot(268, 554), { active: false }),
    standing('badge=badge2', spot(782, 556), { active: false }),
    standing('kettle', spot(184, 554)),
    sprite('1=shadow', { at: spot(510, 694) }),
    thing('dent', spot(510, 620), { scale: 1.24 }),
    actor('hangs', spot(394, 704), { scale: 0.84, active: false }),
    actor('living', spot(510, 622), { by: 'lap' }),
    actor('pale', spot(510, 622), { by: 'lap', active: false }),
    standing('table', spot(510, 560)),
    standing('badge', spot(510, 604), { active: false }),
    standing('workLeft', spot(338, 556), { active: false }),
    standing('workRight', spot(676, 556), { active: false }),
  ],
  innocent: [
    node('mirrored', { at: spot(790, 268), size: [90, 170] }),
    thing('cactus', spot(878, 494)),
    thing('coldLunch', spot(250, 534)),
    thing('clock', spot(956, 480)),
  ],
  finds: {
    1: painted(510, 694, 290, 60),
    2: spot(244, 190),
    3: painted(566, 250, 120, 180),
    4: { at: spot(352, 516), hidden: true },
    5: painted(434, 604, 90, 66),
    6: spot(100, 690),
    7: spot(446, 534),
    8: { ...painted(386, 462, 70, 110), hidden: true },
    9: painted(582, 528, 70, 70),
    10: { at: spot(642, 650), hidden: true },
    11: painted(782, 420, 130, 150),
    12: painted(552, 440, 66, 66),
  },
  things: {
    gauge: { picture: 'gauge', at: spot(388, 462) },
    lid: { picture: 'lid', at: spot(352, 530) },
    drawer: { picture: 'drawer', at: spot(642, 686) },
  },
  front: [node('everybody', { at: spot(546, 420), size: [650, 400] })],
});
