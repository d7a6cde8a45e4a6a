/** A small shop behind the school on its last evening: ten sweets, and who they were for. */
import {
  at,
  C,
  card,
  cel,
  centred,
  crowd,
  ellipse,
  fill,
  guest,
  headOf,
  INK,
  line,
  live,
  type PersonOptions,
  path,
  person,
  photo,
  pictures,
  place,
  polygon,
  prop,
  put,
  roundRect,
  scene,
  small,
  stack,
  WOOD,
  words,
} from '../../../../kit/index.ts';

const bubble = stack(cel(ellipse(0, 0, 38), '#FF9CC0'), fill(ellipse(-12, -14, 9, 13), '#FFFFFF', { opacity: 0.8 }));
const plums = stack(
  cel(ellipse(-18, 8, 22, 20), '#7A3A52'),
  cel(ellipse(18, 10, 22, 20), '#8E4560'),
  cel(ellipse(0, -14, 22, 20), '#9C4F6C'),
  line('M-26,4q8,6 16,0M8,6q8,6 16,0M-8,-18q8,6 16,0', '#5C2A3E', 4),
);
const packet = (colour: string, text: string, other = '#FFFFFF') =>
  stack(
    cel(
      path`M-32,-44l6,6l6,-6l6,6l7,-6l7,6l6,-6l6,6l6,-6l8,6V42l-8,-6l-6,6l-6,-6l-6,6l-7,-6l-7,6l-6,-6l-6,6l-6,-6z`,
      colour,
      { line: 4 },
    ),
    fill(ellipse(-2, 0, 22), other),
    at(words(text, 24, { colour: INK }), -2, 0),
  );
const wrappers = stack(
  at(cel('M-36,-16L-22,-8V8L-36,18zM36,-16L22,-8V8L36,18zM-24,-14H24V14H-24z', C.teal, { line: 4 }), -4, -16, {
    turn: -16,
  }),
  at(cel('M-36,-16L-22,-8V8L-36,18zM36,-16L22,-8V8L36,18zM-24,-14H24V14H-24z', C.yellow, { line: 4 }), 6, 18, {
    turn: 12,
  }),
);
const malt = stack(
  line('M-22,44L8,-20M22,44L-8,-20', INK, 12),
  line('M-22,44L8,-20M22,44L-8,-20', '#E3B97A', 6),
  cel('M-28,-10Q-34,-42 0,-44Q36,-42 28,-8Q0,8 -28,-10z', '#D98A2E'),
);
const beans = stack(
  cel('M-36,-6L0,44L36,-6Q0,-20 -36,-6z', '#F7F0E0', { inside: line('M-20,4H20M-12,16H12', '#B9AFC6', 4) }),
  [
    [-20, -12, C.red],
    [0, -20, C.yellow],
    [20, -12, C.green],
    [-8, -6, C.blue],
    [10, -4, C.pink],
  ].map(([x, y, colour]) => cel(ellipse(Number(x), Number(y), 10), String(colour), { line: 3.5 })),
);
const sweets = [
  bubble,
  plums,
  packet(C.green, '酸', '#F2FFB8'),
  wrappers,
  packet(C.purple, '跳', '#FFE27A'),
  prop('beverage-box', 92),
  malt,
  prop('candy', 92),
  beans,
  prop('lollipop', 96),
];
const jar_ = stack(
  cel(roundRect(-56, -52, 112, 112, 22), '#DFF3FB'),
  fill(roundRect(-44, -40, 14, 76, 7), '#FFFFFF', { opacity: 0.9 }),
  cel(roundRect(-48, -70, 96, 22, 8), C.red),
);
const grown = crowd(10, 21).map(
  (look): PersonOptions => ({ ...look, age: 'adult', hairColour: 'black', mood: 'happy', pose: 'wave' }),
);
const uses: PersonOptions['as'][] = [
  undefined,
  'doctor',
  'firefighter',
  undefined,
  undefined,
  'sailor',
  'surgeon',
  'farmer',
  'clerk',
  undefined,
];
/** Who it was for, as the shop has known them since. The last one is for whoever plays. */
const portrait = (look: PersonOptions, i: number) =>
  photo(i < 9 ? headOf({ ...look, as: uses[i] }) : words('你', 54, { colour: '#7A4632' }), {
    height: 116,
    colour: ['#BFE3F2', '#FFE0A8', '#D9F0C0', '#F6CFE0'][i % 4] as string,
    turn: (i % 3) * 4 - 4,
  });
/** What is left of the whole shop. */
const tin = stack(
  cel('M-84,-52V40Q-84,62 0,62T84,40V-52z', C.red, { inside: fill('M-84,-22H84V30H-84z', '#FFE9B8') }),
  cel(ellipse(0, -52, 84, 20), '#FF7A86'),
  at(words('最后几样', 36, { colour: '#7A4632' }), 0, 6),
);
const boards = stack(
  cel(roundRect(-366, -372, 732, 400, 10), '#D9A066'),
  [-170, 10].map((y) => cel(roundRect(-360, y - 20, 720, 20, 5), WOOD.dark)),
  [0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map((i) => at(jar_, ((i % 5) - 2) * 138, i < 5 ? -252 : -74)),
);

export default pictures('f23996', {
  bg: scene(
    place('schoolCorridor', {
      size: 'full',
      time: 'evening',
      things: 'none',
    }),
    put(boards, 500, 875, { lit: true }),
  ),
  laonainai: guest('守店奶奶', {
    sex: 'f',
    age: 'old',
    hair: 'bun',
    hairColour: 'white',
    outfit: 'apron',
    colour: '#8FB4D9',
    wears: ['glasses'],
    mood: 'happy',
    pose: 'hold',
  }),
  landlady: live('landlady', { pose: 'crossed', mood: 'doubt', look: 1 }),
  everybody: stack(
    grown.map((look, i) =>
      at(small(person({ ...look, as: uses[i], shadow: false }), 0.36), ((i % 10) - 4.5) * 50, (i % 2) * 16),
    ),
  ),
  ...Object.fromEntries(sweets.map((sweet, i) => [i + 1, centred(sweet)])),
  ...Object.fromEntries(grown.map((look, i) => [`photo${i + 1}`, portrait(look, i)])),
  pile: tin,
  pileOpen: stack(tin, cel(ellipse(0, -52, 84, 20), '#8E2B3A')),
  boxBack: cel(polygon([-190, -50], [190, -50], [170, 60], [-170, 60]), '#A8743F'),
  boxFront: stack(
    cel(polygon([-190, -50], [-236, -14], [-214, 10], [-178, -20]), '#E3B27A'),
    cel(polygon([190, -50], [236, -14], [214, 10], [178, -20]), '#E3B27A'),
    cel(polygon([-186, -18], [186, -18], [172, 92], [-172, 92]), '#D9A066', {
      inside: fill('M-16,-24H16V30H-16z', '#F1D9A8'),
    }),
    at(words('不卖了，送的', 34, { colour: '#7A4632' }), 0, 58),
  ),
  banner: card.plain(
    card.ground('rays', '#FFD9A0'),
    [jar_, 92, 100, { scale: 1.25 }],
    [prop('lollipop', 70), 92, 100],
    [prop('lollipop', 110), 216, 84, { turn: 14 }],
  ),
});
