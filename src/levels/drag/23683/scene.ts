/*
 * Places the family, their belongings and the closing room in which all of them are small. The
 * numbers tie each thing to its pair of pictures and to the needs in the level, and the closing
 * cut finds its room by the name home. Heights count upwards here but downwards in the pictures,
 * so the planks at -176 and -36 carry things at 182 and 42.
 */
import { actor, lastScene, screenSpot, sprite, standing, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * For pictures already drawn round the middle of the screen: at (0, 0) with their own origin they
 * need no offset.
 */
const painted = (name: string) => sprite(`${name}=${name}`, { at: [0, 0], ownOrigin: true });

/**
 * The topMark goes to (566, 566): x is the middle of the post, 500 + 20 + 46, and y is 309 above
 * the screen's middle, 59 higher than grandfather's old mark at 250. The small ones in the closing
 * room get names of their own after the equals sign, apart from the 2new, 3new and 4new among the
 * figures. Grandfather appears there as the rider instead.
 */
export default tokenScene({
  id: -23683,
  level,
  texts,
  token: 'token',
  scenery: [painted('post'), painted('boards')],
  innocent: [
    actor('guo', [76, -180], { scale: 0.72 }),
    sprite('stool=stool', { at: [168, -176], ownOrigin: true }),
    thing('calendar', [-150, 330]),
  ],
  above: [
    lastScene(
      'home',
      standing('topMark', screenSpot(566, 566)),
      actor('3new=smallLi', screenSpot(226, 1050), { scale: 1 }),
      actor('eldest', screenSpot(556, 1220), { scale: 1.62 }),
      actor('rider', screenSpot(764, 1300), { scale: 0.95 }),
      actor('2new=smallBao', screenSpot(400, 1240), { scale: 1.05 }),
      actor('kitten', screenSpot(610, 1310)),
      actor('4new=smallNuo', screenSpot(236, 1322), { scale: 1.13 }),
    ),
  ],
  things: {
    1: { at: [-290, -112], scale: 0.92, to: [-288, -90] },
    2: { at: [-208, -212], scale: 0.92, to: [-236, -246] },
    3: { at: [-146, -104], scale: 0.88, to: [-120, -82] },
    4: { at: [-32, -190], scale: 1, to: [-64, -254] },
    5: { at: [-96, -344], scale: 1.12 },
    6: { at: [-164, -346], to: [-222, -334], scale: 1.15, z: -1 },
    7: { at: [168, -78], scale: 0.9 },
    8: [196, 182],
    9: [316, 182],
    10: [118, -330],
    11: [196, 42],
    12: [316, 42],
    13: [258, -300],
  },
  figures: ['1', '1new', '2', '2new', '3', '3new', '4', '4new', '5', '5new'],
});
