import { C, faceOf, head, LOOKS, type Mood, prop } from '../../../../kit/index.ts';
import { place, scene } from '../../../../kit/places/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { card } from '../../../../kit/ui/card.ts';

/** What her face says meanwhile, in the order of her sentences; the eighth answer is a dumpling. */
const FACES: readonly Mood[] = [
  'smug',
  'doubt',
  'angry',
  'wink',
  'shock',
  'love',
  'scared',
  'calm',
  'sick',
  'dizzy',
  'cry',
];

export default pictures('f23474', {
  bg: scene(place('kitchen', { size: 'full', things: 'furniture' })),
  8: prop('dumpling', 66),
  ...Object.fromEntries(FACES.map((mood, i) => [String(101 + i), faceOf('yanLi', mood)])),
  banner: card.halves(
    [C.yellow, [head({ ...LOOKS.yanLi, mood: 'happy' }), 151, 98, { scale: 1.25 }]],
    [C.red, [head({ ...LOOKS.yanLi, mood: 'angry' }), 151, 98, { scale: 1.25 }]],
  ),
});
