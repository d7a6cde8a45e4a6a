import { actor, pileScene, standing, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default pileScene({
  id: -22826,
  level,
  texts,
  outlines: true,
  scenery: [
    standing('rack', [268, 166]),
    standing('chair', [292, -76]),
    thing('menu', [-163, 350], { active: false }),
    actor('kneader', [6, -122], { scale: 0.64, active: false }),
  ],
  innocent: [actor('landlady', [292, 0], { scale: 0.5, by: 'lap' }), actor('coach', [6, -122], { scale: 0.64 })],
  front: [thing('bowl', [292, 10], { active: false })],
  pieces: {
    3: { at: [-290, 362], turns: true },
    10: { at: [0, 398], turns: true },
    13: { at: [140, 330], turns: true },
    9: { at: [286, 384], turns: true },
    4: { at: [-318, 160], turns: true },
    7: { at: [-146, 140], turns: true },
    12: { at: [146, 140], turns: true },
    2: { at: [268, 204], turns: true },
    6: { at: [-262, -50], turns: true },
    5: { at: [6, -84], turns: true },
    8: { at: [160, -80], turns: true },
    15: { at: [292, -104], turns: true },
    14: { at: [-140, -140], turns: true },
    11: { at: [262, -166], turns: true, z: 1 },
    1: { at: [0, -214], turns: true, z: 5 },
  },
});
