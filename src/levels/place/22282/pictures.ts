import {
  anchors,
  at,
  C,
  card,
  cel,
  dressUp,
  type Garment,
  head,
  headwear,
  LOOKS,
  line,
  type PersonOptions,
  type PlaceName,
  path,
  pictures,
  place,
  prop,
  roundRect,
  row,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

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

/** Measured from between the feet. */
const held = (icon: string, size: number, x: number, y: number, turn = 0): Garment => [
  'feet',
  prop(icon, size, { x, y: y + 12, turn }),
];
const stick = path`M0,160V14Q0,-12 20,-12Q38,-12 38,8`;
const tiger = stack(
  at(headwear(['beanie', '#FF9B2E'], bare(0)), 0, anchors(bare(0)).hair[1]),
  prop('tiger-face', 58, { y: 10 }),
);
const badge = stack(
  line('M-22,-44Q-6,-4 0,12Q6,-4 22,-44', C.blue, 5),
  cel(roundRect(-20, 10, 40, 50, 7), '#FFFFFF', { line: 4 }),
  at(words('程', 22), 0, 36),
);

/** By page; clothes come first. */
const PARTS: readonly Readonly<Record<string, Garment>>[] = [
  {
    12: AGES[0]?.dress ?? {},
    13: ['leftHand', prop('baby-bottle', 50)],
    14: ['rightHand', prop('teddy-bear', 76)],
    15: ['hair', tiger],
  },
  {
    25: ['feet', row([prop('running-shoe', 52), prop('running-shoe', 52)], 8)],
    27: held('backpack', 104, 112, -74),
    28: ['cap', '#FFD23F'],
    92: AGES[1]?.dress ?? {},
  },
  {
    38: AGES[2]?.dress ?? {},
    39: held('soccer-ball', 84, -118, -40),
    40: 'headphones',
    41: ['rightHand', prop('bubble-tea', 74)],
    42: held('love-letter', 66, 118, -50, -10),
  },
  {
    45: AGES[3]?.dress ?? {},
    46: ['leftHand', prop('briefcase', 90, { y: 34 })],
    48: ['neck', badge],
    50: ['rightHand', prop('teacup-without-handle', 56)],
  },
  {
    61: AGES[4]?.dress ?? {},
    62: ['rightHand', prop('ring', 58)],
    63: ['leftHand', prop('bouquet', 110, { y: -30 })],
    65: ['bowTie', '#3D2436'],
  },
  {
    68: AGES[5]?.dress ?? {},
    69: held('fishing-pole', 190, -126, -190, -6),
    71: held('bucket', 92, 118, -42),
    72: ['rightHand', prop('fish', 82, { turn: -70 })],
    73: 'sunglasses',
  },
  {
    84: AGES[6]?.dress ?? {},
    85: ['leftHand', stack(line(stick, '#3D2436', 17), line(stick, '#B5713C', 9))],
    86: 'glasses',
    90: ['rightHand', prop('peach', 84)],
  },
];

const pages = AGES.map(({ mood, at: where }, i) => ({
  [`bg${i}`]: scene(place(where, { things: 'furniture', without: where === 'classroom' ? ['blackboard'] : [] })),
  ...dressUp(`p${i}`, '程诺', { ...bare(i), mood: 'calm', beams: mood }, PARTS[i] ?? {}),
}));

export default pictures('f22282', {
  ...Object.assign({}, ...pages),
  banner: card.halves(
    [C.blue, [head({ age: 'baby', mood: 'happy' }), 151, 98, { scale: 1.3 }]],
    [C.orange, [head({ ...dressed(6), mood: 'happy', wears: ['glasses', 'moustache'] }), 151, 98, { scale: 1.3 }]],
    16,
  ),
});
