/** Two breakfast stalls in the fog, one bowl between them. */
import {
  at,
  bust,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  lying,
  type PersonOptions,
  path,
  pictures,
  place,
  prop,
  rival,
  rod,
  scene,
  stack,
  stool,
  words,
} from '../../../../kit/index.ts';

const SALTY: PersonOptions = { age: 'old', hair: 'crew', outfit: 'apron', colour: '#5A7FB0', wears: ['beard'] };
const SWEET: PersonOptions = {
  sex: 'f',
  hair: 'tail',
  hairColour: 'chestnut',
  outfit: 'apron',
  colour: '#FF9AB0',
  wears: ['bow'],
};
/** A stall in its own colour, the pot on it as large as a drum. */
const stall = (word: string, colour: string, soup: string) =>
  stack(
    cel(path`M-136,0H136V180H-136z`, colour, { line: 6, inside: line('M-136,26H136', '#FFF6E3', 9) }),
    cel(path`M-96,-96H96L84,0H-84z`, '#8E96AE', { line: 6 }),
    cel(ellipse(0, -96, 100, 22), soup, { line: 6 }),
    at(stack(cel(ellipse(0, 0, 38), '#FFF6E3', { line: 5 }), at(words(word, 46, { colour }), 0, 1)), 0, -42),
  );
/** Two lamps that stand out of the fog. */
const lampOf = (word: string, colour: string) =>
  stack(
    fill(ellipse(0, 0, 74), '#FFF3B8', { opacity: 0.45 }),
    rod('M0,40V330', '#5A5672', 10),
    cel(ellipse(0, 0, 46), '#FFF9E0', { line: 5 }),
    at(words(word, 50, { colour }), 0, 1),
  );
const ladle = stack(
  line('M0,-60V10', '#3D2436', 16),
  line('M0,-60V10', '#C9C2DA', 8),
  cel('M-34,6H34Q32,44 0,44Q-32,44 -34,6z', '#C9C2DA'),
);

/** Caught with it. */
const inMouth = at(ladle, 12, 20, { turn: 138, scale: 0.86 });
/** Fog as thick as bean curd. Origin in the middle of its upper edge. */
const bank = (colour: string) =>
  fill(
    'M-700,40Q-690,-14 -600,0Q-540,-54 -440,-20Q-370,-64 -270,-22Q-190,-60 -100,-18Q0,-56 100,-20Q180,-62 270,-18Q370,-60 440,-16Q540,-50 600,2Q690,-10 700,40V1300H-700z',
    colour,
  );
/** He has judged to the last drop: eighteen bowls, and one spoon. */
const full = stack(
  [-110, 120].map((x) => at(stool({ width: 96 }), x, 0)),
  at(lying({ ...LOOKS.boss, mood: 'dizzy', weight: 1, shadow: false }), 0, -98, { scale: 0.96 }),
  Array.from({ length: 18 }, (_, i) => {
    const row = i < 7 ? 0 : i < 12 ? 1 : i < 16 ? 2 : 3;
    const first = [0, 7, 12, 16][row] ?? 0;
    const count = [7, 5, 4, 2][row] ?? 1;
    const x = 36 + (i - first - (count - 1) / 2) * 42;
    return at(
      cel('M-24,-10H24Q20,12 0,12Q-20,12 -24,-10z', i % 2 ? '#FF8FB8' : '#5F9BE0', { line: 4 }),
      x,
      -172 - row * 22,
    );
  }),
  prop('spoon', 84, { x: 36, y: -290, turn: 45 }),
);

/** Sweet is pink, salty blue; what was not touched is full to the brim. */
const carried = (isSweet: boolean) =>
  stack(
    cel('M-50,-14H50Q44,40 0,40Q-44,40 -50,-14z', isSweet ? '#FF8FB8' : '#5F9BE0'),
    cel(ellipse(0, -14, 50, 13), '#FFF9EC'),
  );
const guestOf = (look: PersonOptions, isSweet = true, ...more: Drawing[]) =>
  stack(at(bust(look), 0, 60, { scale: 0.78 }), more, at(carried(isSweet), 0, 46, { scale: 0.9 }));
/** Who comes out of the fog. */
const COMERS = [
  stack(prop('rooster', 130, { y: -20 }), at(carried(true), 0, 50, { scale: 0.9 })),
  stack(prop('cat', 130, { y: -20 }), at(carried(true), 0, 50, { scale: 0.9 })),
  guestOf({ hair: 'crew', outfit: 'worker', colour: '#F2A33A', wears: ['helmet'], mood: 'happy' }),
  guestOf({ sex: 'f', age: 'old', hair: 'bun', hairColour: 'grey', outfit: 'vest', mood: 'sick' }, false),
  guestOf({ age: 'child', hair: 'spiky', outfit: 'school', mood: 'laugh' }),
  guestOf(
    { sex: 'f', age: 'child', hair: 'twin', outfit: 'school', mood: 'smug' },
    true,
    prop('hundred-points', 62, { x: 70, y: -60 }),
  ),
  guestOf({ ...LOOKS.doctor, mood: 'happy' }, true, prop('stethoscope', 56, { x: 0, y: 4 })),
  guestOf({ hair: 'curly', outfit: 'coat', mood: 'love' }, true, prop('luggage', 74, { x: 82, y: 30 })),
  at(carried(true), 0, 0, { scale: 1.1 }),
];

export default pictures('f23687', {
  bg: scene(place('street', { time: 'dawn', weather: 'fog', without: [] })),
  panguan: rival(
    'boss',
    { holds: [prop('bowl-with-spoon', 76), undefined] },
    {
      whole: [
        { mood: 'happy', pose: 'hold' },
        { mood: 'love', pose: 'eat' },
        { mood: 'sick', pose: 'hold' },
      ],
    },
  ),
  laotou: rival(
    '颜大爷',
    { ...SALTY, pose: 'hips', look: 1 },
    { head: ['smug', 'doubt', 'calm', 'shy'] },
    { taste: ['mouth', false, inMouth] },
  ),
  nv: rival(
    '田蜜',
    { ...SWEET, pose: 'hips', look: -1 },
    { head: ['angry', 'wink', 'happy', 'shock'] },
    { taste: ['mouth', false, inMouth] },
  ),
  ...Object.fromEntries(COMERS.map((one, i) => [`comes${i + 1}`, one])),
  fogFar: bank('#E4E0F2'),
  fog: bank('#FBFAFF'),
  lamp1: lampOf('咸', '#4F7FB8'),
  lamp2: lampOf('甜', '#E8608A'),
  stall1: stall('咸', '#4F7FB8', '#C98A4E'),
  stall2: stall('甜', '#E8608A', '#FFF2C8'),
  full,
  bowl: cel('M-34,-14H34Q30,18 0,18Q-30,18 -34,-14z', '#FFFFFF', { inside: line('M-34,0H34', '#7FB7E8', 7) }),
  ladle,
  head1: head(SALTY),
  head2: head(SWEET),
  banner: card.halves(
    ['#4F86C8', [words('咸', 104, { colour: '#FFFFFF', line: 6 }), 70, 96, { turn: -6 }]],
    ['#F28AB0', [words('甜', 104, { colour: '#FFFFFF', line: 6 }), 234, 96, { turn: 6 }]],
    10,
    [ladle, 151, 96, { scale: 1.7 }],
  ),
});
