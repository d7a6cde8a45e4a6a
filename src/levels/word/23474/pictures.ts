import { C, cel, faceOf, head, LOOKS, type Mood, prop, rival, roundRect, stack } from '../../../../kit/index.ts';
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

/** What each sentence comes down to, in their order. */
const GIFTS = [
  'pot-of-food',
  'spiral-calendar',
  'red-question-mark',
  'sponge',
  'mans-shoe',
  'package',
  'coat',
  'dumpling',
  'mirror',
  'clapping-hands',
  'telephone',
];

export default pictures('f23474', {
  bg: scene(place('kitchen', { size: 'full', things: 'furniture' })),
  8: prop('dumpling', 66),
  ...Object.fromEntries(FACES.map((mood, i) => [String(101 + i), faceOf('yanLi', mood)])),
  gallery: scene(place('kitchen', { things: 'furniture' })),
  mum: rival('yanLi', { look: 1, pose: 'hips' }, { head: [...FACES] }),
  nuo: rival('chengNuo', { look: -1 }, { head: ['doubt', 'shock', 'happy', 'shy'] }),
  table: stack(cel(roundRect(-520, -30, 1040, 120, 8), '#D9534A'), cel(roundRect(-530, -40, 1060, 26, 10), '#FF9A8C')),
  ...Object.fromEntries(GIFTS.map((thing, i) => [`gift${i + 1}`, prop(thing, 66)])),
  banner: card.halves(
    [C.yellow, [head({ ...LOOKS.yanLi, mood: 'happy' }), 151, 98, { scale: 1.25 }]],
    [C.red, [head({ ...LOOKS.yanLi, mood: 'angry' }), 151, 98, { scale: 1.25 }]],
  ),
});
