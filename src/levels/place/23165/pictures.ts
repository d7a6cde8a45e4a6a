/** Parcels in the rain: everybody is called the same, but no two have the same thumb. */
import {
  at,
  C,
  card,
  cel,
  centred,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  guest,
  line,
  onFeet,
  path,
  pictures,
  place,
  potted,
  prop,
  roundRect,
  row,
  scene,
  stack,
  thermos,
  words,
} from '../../../../kit/index.ts';

const PRINTS = { flour: '#FFFFFF', oil: '#3D2436', chalk: '#5FC3EE', pen: '#FF4F8B' } as const;
const thumb = (colour: string) =>
  stack(
    fill(ellipse(0, 0, 17, 21), colour),
    line('M-10,6q10,-22 20,0M-5,12q5,-14 10,0M-13,-4q13,-20 26,0', colour === PRINTS.oil ? '#8A7A9C' : '#B9AFC6', 2.6),
  );
const parcel = (thing: Drawing, colour: string) =>
  stack(
    cel(roundRect(-52, -44, 104, 88, 8), '#D9A066', { inside: fill('M-52,-44h104v20h-104z', '#F2D29C') }),
    at(centred(thing), 0, 0, { scale: 58 / Math.max(thing.width, thing.height) }),
    at(thumb(colour), 36, 26),
  );
const sticks = stack(
  [-12, 12].map((x) =>
    stack(line(path`M${x},-30L${-x},30`, '#3D2436', 12), line(path`M${x},-30L${-x},30`, '#D9974A', 6)),
  ),
);
const hook = stack(
  line('M-24,28L16,-20q12,-14 18,-2', '#3D2436', 12),
  line('M-24,28L16,-20q12,-14 18,-2', '#9AD0E8', 6),
);
const wheel = stack(line(ellipse(0, 0, 26), '#3D2436', 20), line(ellipse(0, 0, 26), '#B5713F', 12), prop('bear', 30));
const embroidery = stack(
  line(ellipse(0, 0, 28), '#3D2436', 11),
  cel(ellipse(0, 0, 26), '#FFF6E3', { line: 2 }),
  prop('boxing-glove', 28),
  line(ellipse(0, 0, 28), '#D9974A', 5),
);
const nails = stack(
  [-21, -7, 7, 21].map((x) => cel(path`M${x - 6},20q-2,-36 6,-40q8,4 6,40z`, '#F3E3C4', { line: 3 })),
);
const pads = row([cel(roundRect(-15, -24, 30, 48, 9), C.purple), cel(roundRect(-15, -24, 30, 48, 9), C.purple)], 6);
const cream = stack(
  cel(roundRect(-14, -18, 28, 44, 8), '#FFC3D6'),
  cel(roundRect(-9, -30, 18, 14, 3), '#FFFFFF', { line: 3 }),
);
/** Open in front, with a stripe that makes it faster. */
const helmet = cel('M-76,72Q-88,-36 0,-40Q88,-36 76,72L56,74Q60,24 0,20Q-60,24 -56,74z', C.red, {
  inside: fill('M-14,-44h28v70h-28z', '#FFFFFF'),
});
const strips = stack([-14, 0, 14].map((x) => cel(roundRect(x - 6, -26, 12, 52, 4), '#D8452F', { line: 3 })));
const berries = stack(
  cel('M-22,-20H22L28,28H-28z', '#E4F3FA'),
  [
    [-10, 8],
    [8, 12],
    [0, -4],
    [12, -6],
  ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 7, 5), C.red, { line: 2.5 })),
);

const THINGS: readonly (readonly [Drawing, keyof typeof PRINTS])[] = [
  [sticks, 'flour'],
  [prop('running-shoe', 56), 'flour'],
  [helmet, 'flour'],
  [strips, 'flour'],
  [prop('goggles', 56), 'flour'],
  [prop('yarn', 54), 'oil'],
  [hook, 'oil'],
  [cream, 'oil'],
  [wheel, 'oil'],
  [prop('candle', 52), 'oil'],
  [potted(onFeet(prop('white-flower', 40)), { width: 34 }), 'chalk'],
  [nails, 'chalk'],
  [embroidery, 'chalk'],
  [stack(prop('glass-of-milk', 54), prop('paw-prints', 24, { y: 6 })), 'chalk'],
  [thermos(62, { kind: 'cup' }), 'pen'],
  [berries, 'pen'],
  [pads, 'pen'],
  [prop('magnifying-glass-tilted-left', 54), 'pen'],
];

const coat = stack(
  cel('M-40,-62Q0,-92 40,-62L74,34L44,46L40,78H-40L-44,46L-74,34z', C.yellow, {
    inside: line('M0,-60V80', '#E0A020', 5),
  }),
  at(words('王芳', 30), 0, -36),
);
/** One eye for the small print. */
const lens = at(prop('magnifying-glass-tilted-left', 74, { flip: true }), 26, 8);

export default pictures('f23165', {
  bg: scene(place('gate', { weather: 'rain', things: 'furniture' })),
  // Everybody puts on at once what came.
  ...dressUp(
    'old',
    '奶奶',
    { sex: 'f', age: 'old', hair: 'bun', outfit: 'apron', colour: '#B86BA8', wears: ['flour'], mood: 'happy' },
    {
      1: ['leftHand', sticks],
      2: ['feet', row([prop('running-shoe', 50), prop('running-shoe', 50)], 4)],
      3: ['hair', helmet],
      4: ['rightHand', strips],
      5: ['goggles', C.blue],
    },
  ),
  ...dressUp(
    'beard',
    '司机',
    { strong: true, hair: 'curly', outfit: 'checked', wears: ['beard', 'soot'], mood: 'shy' },
    {
      6: ['leftHand', prop('yarn', 60)],
      7: ['rightHand', hook],
      8: ['pocket', cream],
      9: ['belly', at(wheel, 0, 0, { scale: 1.4 })],
      10: ['feet', prop('candle', 58)],
    },
  ),
  ...dressUp(
    'boxer',
    '拳手',
    { strong: true, hair: 'mohawk', outfit: 'vest', skin: 'tan', gloves: '#8FDDF5', mood: 'smug' },
    {
      11: ['leftHand', potted(onFeet(prop('white-flower', 54)), { width: 44 })],
      12: ['rightHand', nails],
      13: ['chest', embroidery],
      14: ['feet', stack(prop('glass-of-milk', 60), prop('paw-prints', 26, { y: 6 }))],
    },
  ),
  ...dressUp(
    'girl',
    '小芳',
    { sex: 'f', age: 'child', hair: 'twin', outfit: 'school', wears: ['lipstick'], mood: 'smug' },
    {
      15: ['leftHand', at(thermos(48, { kind: 'cup' }), -6, -4)],
      16: ['rightHand', at(berries, 8, -4, { scale: 0.74 })],
      17: ['feet', at(pads, 0, -12, { scale: 0.86 })],
      18: ['eyes', lens],
    },
  ),
  /** All day in the rain, with her own raincoat in the last parcel. */
  courier: guest('快递员', {
    sex: 'f',
    hair: 'tail',
    outfit: 'worker',
    wears: [['cap', C.blue]],
    mood: 'shock',
    pose: 'hold',
    holds: [undefined, coat],
  }),
  ...Object.fromEntries(THINGS.map(([thing, print], i) => [i + 1, parcel(thing, PRINTS[print])])),
  banner: card.around(
    '#7FB8D8',
    [parcel(at(words('王芳', 30), 0, 0), PRINTS.pen), 151, 92, { scale: 1.15 }],
    ['#B86BA8', '#E86A5C', '#8FDDF5', C.yellow],
  ),
});
