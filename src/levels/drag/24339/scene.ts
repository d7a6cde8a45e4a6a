/*
 * Places the things and the three bystanders of the family photograph on the screen. Rules come
 * from index.ts, and the keys match the drawings in pictures.ts; once the closing cuts to the
 * wall, the man stands in front of it.
 */
import { actor, lastScene, screenSpot, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The figures are the states drawn there with live, guest or creature, such as 4old but not the
 * cracked chair 4new.
 */
export default tokenScene({
  id: -24339,
  level,
  texts,
  token: ['old', 'new'],
  scenery: [],
  innocent: [
    actor('mum', [-190, -56], { scale: 0.7 }),
    actor('ye', [76, -214], { scale: 0.6 }),
    actor('cat', [0, -340], { scale: 0.62 }),
  ],
  things: {
    4: { at: [-72, -214], scale: 0.62 },
    5: { at: [-296, -50], scale: 0.7 },
    10: { at: [0, -68], z: -6, scale: 1.04 },
    21: { at: [292, -338], scale: 0.9 },
    22: { at: [76, -142], scale: 0.66, z: 2 },
    23: { at: [154, -338], scale: 0.9 },
    25: { at: [-284, -338], scale: 0.9 },
    26: { at: [-132, -338], scale: 0.56 },
    27: { at: [178, -50], scale: 0.74 },
    28: { at: [290, -54], scale: 0.7 },
    29: { at: [238, -226], scale: 0.76 },
    30: [0, 380],
    31: { at: [-66, -46], scale: 0.7 },
  },
  figures: ['4old', '5old', '27new', '27old', '28new', '28old', '31new', '31old'],
  above: [lastScene('wall', actor('man', screenSpot(800, 1330), { scale: 1.05 }))],
});
