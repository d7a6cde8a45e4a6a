import { pileScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const turns = true;

export default pileScene({
  id: -22270,
  level,
  texts,
  outlines: true,
  alive: true,
  pile: [0, -386],
  pieces: {
    1: { at: [-14, -46], turns },
    2: { at: [168, -134], turns },
    3: { at: [76, -226], turns },
    4: { at: [-266, -118], turns },
    5: { at: [322, 2], turns, z: 1 },
    6: { at: [-290, 116], turns },
    7: { at: [130, 306], turns },
    8: { at: [264, -346], turns },
    9: { at: [-308, 22], turns },
    10: { at: [212, 206], turns },
    11: { at: [168, -46], turns },
    12: { at: [162, -272], turns, z: 1 },
    13: { at: [-168, -14], turns },
    14: { at: [-168, 128], turns, z: 1 },
    15: { at: [-14, -134], turns },
  },
});
