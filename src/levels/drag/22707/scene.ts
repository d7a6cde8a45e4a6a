import { actor, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -22707,
  level,
  texts,
  token: 'token',
  innocent: [actor('boy', [-55, -330], { scale: 0.5 })],
  things: {
    1: { at: [-308, 196], scale: 0.5 },
    2: { at: [252, -340], scale: 0.56 },
    3: { at: [-272, -12], scale: 0.5 },
    5: { at: [0, 10], scale: 0.46 },
    7: { at: [-102, 196], scale: 0.5 },
    14: { at: [104, 196], scale: 0.5 },
    15: { at: [296, 196], scale: 0.5 },
    16: { at: [-245, -340], scale: 0.56 },
    17: { at: [262, -12], scale: 0.5 },
    18: { at: [56, -330], scale: 0.54 },
  },
  figures: ['1new', '14new'],
});
