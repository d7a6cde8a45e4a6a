/** Two breakfast stalls in the fog, one bowl between them. */
import {
  at,
  bust,
  card,
  cel,
  type Drawing,
  ellipse,
  head,
  LOOKS,
  line,
  type PersonOptions,
  path,
  pictures,
  place,
  prop,
  rival,
  scene,
  stack,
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
const stall = (word: string, colour: string, bowl: string) =>
  stack(
    cel(path`M-132,-30H132V70H-132z`, colour, { inside: line('M-132,-6H132', '#FFF6E3', 8) }),
    at(stack(cel(ellipse(0, 0, 34), '#FFF6E3'), at(words(word, 40, { colour }), 0, 1)), 0, 34),
    prop('pot-of-food', 108, { x: -56, y: -70 }),
    stack(cel('M8,-62H112Q108,-30 60,-30Q12,-30 8,-62z', '#FFFFFF'), cel(ellipse(60, -62, 52, 13), bowl)),
  );
const ladle = stack(
  line('M0,-60V10', '#3D2436', 16),
  line('M0,-60V10', '#C9C2DA', 8),
  cel('M-34,6H34Q32,44 0,44Q-32,44 -34,6z', '#C9C2DA'),
);

/** A bowl from across the road. */
const sample = (taste: string, colour: string) =>
  stack(
    line('M-14,-34q-9,-14 0,-28M14,-34q-9,-14 0,-28', '#FFFFFF', 6),
    cel('M-46,-20H46Q40,34 0,34Q-40,34 -46,-20z', '#FFFFFF'),
    at(words(taste, 40, { colour }), 0, 6),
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
  laotou: rival('颜大爷', { ...SALTY, pose: 'hips', look: 1 }, { head: ['smug', 'doubt', 'calm', 'shy'] }),
  nv: rival('田蜜', { ...SWEET, pose: 'hips', look: -1 }, { head: ['angry', 'wink', 'happy'] }),
  ...Object.fromEntries(COMERS.map((one, i) => [`comes${i + 1}`, one])),
  fog: cel(
    'M-240,20Q-250,-24 -190,-24Q-170,-60 -110,-40Q-60,-74 -10,-44Q50,-76 100,-42Q160,-62 186,-24Q250,-26 240,20Q250,90 0,90Q-250,90 -240,20z',
    '#FFFFFF',
    {
      shade: '#DCD6EC',
      line: 0,
    },
  ),
  stall1: stall('咸', '#4F7FB8', '#C98A4E'),
  stall2: stall('甜', '#E8608A', '#FFF2C8'),
  bowl: cel('M-30,-12H30Q26,16 0,16Q-26,16 -30,-12z', '#FFFFFF', { inside: line('M-30,0H30', '#7FB7E8', 6) }),
  sweet: sample('甜', '#E8608A'),
  salty: sample('咸', '#4F7FB8'),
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
