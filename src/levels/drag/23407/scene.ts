import { actor, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23407,
  level,
  texts,
  token: 'token',
  front: [actor('fang', [104, -168], { scale: 0.5 }), actor('last', [0, -110], { scale: 0.36, active: false })],
  things: {
    1: [-292, -338],
    2: { at: [-196, -130], z: -1 },
    3: [0, 226],
    4: { at: [-148, -338], scale: 0.9 },
    5: [290, 130],
    6: { at: [-312, 78], to: [-312, -6], scale: 0.82 },
    7: { at: [-4, -338], scale: 0.96 },
    8: { at: [246, -172], scale: 0.8 },
    9: { at: [288, -338], scale: 0.76 },
    10: { at: [-300, -206], scale: 0.84 },
    11: { at: [140, -338], scale: 0.96 },
    12: [0, -104],
  },
  figures: ['4'],
});
