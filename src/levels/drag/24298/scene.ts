/*
 * Places one level's pictures on the stage and hands them to `tokenScene` with the rules and
 * texts. The groups separate backdrop, bystanders, numbered things and front pieces; one picture,
 * `token`, serves as the token throughout.
 */
import { actor, standing, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * `queue` and `melts` start inactive and have to be switched on by name. Things 1 and 3 also carry
 * a `to` spot: x 300 becomes 284, y 156 becomes 124.
 */
export default tokenScene({
  id: -24298,
  level,
  texts,
  token: 'token',
  scenery: [
    standing('summer', [0, -190], { scale: 0.14 }),
    thing('meadow', [0, -300], { scale: 0.16 }),
    standing('mast', [0, -60]),
    actor('nai', [-92, -214], { scale: 0.94 }),
    actor('ye', [92, -214], { scale: 0.94 }),
    standing('counter', [0, -250], { scale: 1.25 }),
  ],
  innocent: [
    standing('snowman', [-300, -142], { z: -2, scale: 0.9 }),
    thing('next', [-276, 204], { scale: 0.62, z: -3 }),
    thing('lollies', [0, -188]),
    actor('baker', [-318, 50], { scale: 0.56, z: -2 }),
  ],
  front: [
    standing('lolly', [-76, -98]),
    standing('queue', [0, -350], { active: false }),
    standing('melts', [0, -362], { active: false }),
  ],
  things: {
    1: { at: [300, -290], to: [284, -290] },
    2: [-150, -98],
    3: { at: [0, 156], to: [0, 124], z: -1, scale: 1.2 },
    4: [0, -98],
    5: [-292, -318],
    6: [150, -98],
    7: [-110, -338],
    8: [60, -338],
    9: [280, 0],
  },
});
