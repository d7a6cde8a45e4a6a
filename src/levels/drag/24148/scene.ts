import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24148,
  level,
  texts,
  token: 'token',
  scenery: [
    sprite('props=props', { at: [0, 0], ownOrigin: true }),
    sprite('mast=mast', { at: [-40, -140], ownOrigin: true }),
    actor('cap', [-116, -152], { scale: 0.54 }),
    actor('ma', [-14, -152], { scale: 0.52 }),
    actor('son', [76, -152], { scale: 0.5 }),
  ],
  front: [sprite('bride=bride', { at: [292, -236], ownOrigin: true }), sprite('gift=gift', { at: [-64, -116] })],
  things: {
    1: { at: [-40, -330], z: -3 },
    2: { at: [-254, -156], scale: 0.8 },
    3: [164, -150],
    4: { at: [-116, 44], z: 3, scale: 0.62 },
    5: [-290, 110],
    6: [-190, 230],
    7: { at: [232, -130], z: -1, scale: 0.86 },
    8: { at: [-28, 236], z: -1 },
    9: { at: [-196, -156], scale: 0.76, z: 1 },
    10: [236, 140],
  },
});
