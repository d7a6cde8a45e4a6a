import {
  at,
  C,
  cel,
  type Drawing,
  head,
  LOOKS,
  line,
  path,
  prop,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';
import { clothes, headOf, headwear, type PersonOptions, person } from '../../../../kit/people/index.ts';
import { type PlaceName, place, scene } from '../../../../kit/places/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { card } from '../../../../kit/ui/card.ts';

const cheng = LOOKS.chengNuo;
/** Before he is dressed, and what he puts on. */
const AGES: readonly { body: PersonOptions; dress: PersonOptions; mood: PersonOptions['mood']; at: PlaceName }[] = [
  { body: { age: 'baby' }, dress: { outfit: 'kid', colour: '#FFB7CB' }, mood: 'laugh', at: 'bedroom' },
  { body: { ...cheng, age: 'child' }, dress: { outfit: 'school' }, mood: 'happy', at: 'classroom' },
  { body: { ...cheng, hair: 'spiky' }, dress: { outfit: 'sport' }, mood: 'shy', at: 'park' },
  { body: cheng, dress: { outfit: 'shirt', colour: '#BFE0F5' }, mood: 'smug', at: 'office' },
  { body: cheng, dress: { outfit: 'suit', colour: '#F7F5FF', legs: '#F7F5FF' }, mood: 'love', at: 'wedding' },
  {
    body: { ...cheng, hair: 'receding', weight: 0.6, wears: ['moustache'] },
    dress: { outfit: 'worker', colour: '#8FA86A', legs: '#7A6A50' },
    mood: 'smug',
    at: 'beach',
  },
  {
    body: { ...cheng, age: 'old', hair: 'tuft', hairColour: 'white', wears: ['moustache'] },
    dress: { outfit: 'robe' },
    mood: 'happy',
    at: 'courtyard',
  },
];
const bare = (age: number): PersonOptions => ({ ...AGES[age]?.body, outfit: 'vest' });
const dressed = (age: number): PersonOptions => ({ ...AGES[age]?.body, ...AGES[age]?.dress });

const held = (icon: string, size: number, x: number, y: number, turn = 0) => prop(icon, size, { x, y, turn });
const stick = path`M-96,-4V-150Q-96,-176 -76,-176Q-58,-176 -58,-156`;

/** By page; clothes come first. */
const PARTS: readonly Readonly<Record<string, Drawing>>[] = [
  {
    12: clothes(dressed(0)),
    13: held('baby-bottle', 62, -84, -66, -12),
    14: held('teddy-bear', 92, 96, -50),
    15: stack(headwear(['beanie', '#FF9B2E'], bare(0)), held('tiger-face', 58, 0, -158)),
  },
  {
    92: clothes(dressed(1)),
    25: held('running-shoe', 52, -30, -12),
    '25b': held('running-shoe', 52, 34, -12),
    27: held('backpack', 104, 112, -74),
    28: headwear(['cap', '#FFD23F'], bare(1)),
  },
  {
    38: clothes(dressed(2)),
    39: held('soccer-ball', 84, -118, -40),
    40: headwear('headphones', bare(2)),
    41: held('bubble-tea', 74, 92, -172),
    42: held('love-letter', 66, 118, -50, -10),
  },
  {
    45: clothes(dressed(3)),
    46: held('briefcase', 96, -104, -110),
    48: stack(
      line('M-22,-262Q-6,-222 0,-206Q6,-222 22,-262', C.blue, 5),
      cel(roundRect(-20, -208, 40, 50, 7), '#FFFFFF', { line: 4 }),
      at(words('程', 22), 0, -182),
    ),
    50: held('teacup-without-handle', 60, 92, -156),
  },
  {
    61: clothes(dressed(4)),
    62: held('ring', 58, 92, -160),
    63: held('bouquet', 116, -92, -170, -8),
    65: cel(path`M0,-250l-26,-15v30zM0,-250l26,-15v30z`, '#3D2436', { line: 4 }),
  },
  {
    68: clothes(dressed(5)),
    69: held('fishing-pole', 190, -126, -190, -6),
    71: held('bucket', 92, 118, -42),
    72: held('fish', 82, 96, -170, -70),
    73: headwear('sunglasses', bare(5)),
  },
  {
    84: clothes(dressed(6)),
    85: stack(line(stick, '#3D2436', 17), line(stick, '#B5713C', 9)),
    86: headwear('glasses', bare(6)),
    90: held('peach', 84, 94, -150),
  },
];

const pages = AGES.map(({ mood, at: where }, i) => ({
  [`bg${i}`]: scene(place(where, { things: 'furniture', without: where === 'classroom' ? ['blackboard'] : [] })),
  [`body${i}`]: person({ ...bare(i), mood: 'calm' }),
  [`head${i}`]: headOf({ ...bare(i), mood: 'calm' }),
  [`win${i}`]: stack(person({ ...dressed(i), mood }), Object.values(PARTS[i] ?? {}).slice(1)),
  ...PARTS[i],
}));

export default pictures('f22282', {
  ...Object.assign({}, ...pages),
  banner: card.halves(
    [C.blue, [head({ age: 'baby', mood: 'happy' }), 151, 98, { scale: 1.3 }]],
    [C.orange, [head({ ...dressed(6), mood: 'happy', wears: ['glasses', 'moustache'] }), 151, 98, { scale: 1.3 }]],
    16,
  ),
});
