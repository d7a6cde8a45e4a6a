import { sounds } from '../../../../kit/index.ts';
import { gm } from '../../../../kit/sound/recipe.ts';

/** Half of the orchestra is from the kitchen. */
export default sounds('f22296', {
  11: ['fx', gm('taiko', 'C3 - C3 C3 - C3', { step: 0.13, len: 0.3 })],
  14: ['fx', gm('fiddle', 'D4 E4 G4 A4', { step: 0.16, len: 0.2 })],
  17: ['fx', gm('bamboo', 'D5 E5 G5 A5 G5', { step: 0.13, len: 0.16 })],
  35: ['fx', gm('kit', 'C#3', { len: 1, tail: 1 })],
  38: ['fx', gm('oboe', 'A4 C5 D5 E5', { step: 0.12, len: 0.2, bend: [-1, 0] })],
  39: ['fx', gm('kit', 'E3', { len: 0.6, tail: 0.8 })],
  46: ['fx', gm('temple', 'C4 - C4 - C4', { step: 0.12, len: 0.1 })],
  48: ['fx', gm('wood', 'C5 C5 - C5 G4 - C5', { step: 0.1, len: 0.06 })],
  51: ['fx', gm('kit', 'E3', { len: 1.4, tail: 1.2 }), gm('taiko', 'C2', { vol: 0.6 })],
  '51b': ['fx', gm('kit', 'E3', { len: 0.9, tail: 0.8, bend: [4, 6] })],
  52: ['fx', gm('taiko', 'G3 G3 - G3', { step: 0.12, len: 0.1 })],
  53: ['fx', gm('kit', 'C#5 - D5', { step: 0.18, len: 0.2 })],
  55: ['fx', gm('bells', 'E6 E6 E6', { step: 0.07, len: 0.1 })],
  58: ['fx', gm('kit', 'A5', { len: 1.8, tail: 1.6 })],
});
