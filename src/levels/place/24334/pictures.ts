/** One grandmother opens the window, the other puts on her coat to cook. */
import {
  at,
  C,
  card,
  cel,
  dressUp,
  drop,
  ellipse,
  fill,
  frozen,
  head,
  hotWaterBottle,
  line,
  path,
  pictures,
  place,
  prop,
  roundRect,
  row,
  scene,
  sideBySide,
  stack,
  steaming,
  wet,
} from '../../../../kit/index.ts';

const wall = (north: boolean) =>
  scene(
    place('kitchen', {
      size: 'half',
      things: 'none',
      middle: north ? 300 : 700,
      wall: north ? '#FFE3C4' : '#D8E6EC',
      time: 'day',
      weather: north ? 'snow' : 'rain',
      without: [],
    }),
  );
const radiator = stack(
  cel(roundRect(-66, -50, 132, 96, 10), '#F7F5FF', {
    inside: line('M-44,-54v104M-22,-54v104M0,-54v104M22,-54v104M44,-54v104', '#B9B4D6', 6),
  }),
  line('M-30,-62q-8,-10 0,-20M0,-62q-8,-10 0,-20M30,-62q-8,-10 0,-20', C.orange, 5),
);
const pane = cel(roundRect(-72, -62, 144, 124, 8), '#FFFFFF', {
  inside: stack(
    fill(roundRect(-62, -52, 124, 104, 4), '#BFE8F8'),
    prop('snowflake', 44, { x: -26, y: -10, line: 0 }),
    prop('snowflake', 34, { x: 28, y: 18, line: 0 }),
    line('M0,-56V56', '#FFFFFF', 8),
  ),
});
const ledge = stack(
  cel(roundRect(-84, 4, 168, 18, 5), '#FFFFFF'),
  [-54, -18, 18, 54].map((x) => prop('dumpling', 36, { x, y: -10 })),
);
const door = cel('M-54,-140H54V136Q27,148 0,136T-54,136z', '#5F8F5A', {
  inside: line('M-54,-90H54M-54,-40H54M-54,10H54M-54,60H54M-54,110H54', '#4A7546', 6),
});
const cabbages = stack(
  [0, 1, 2].flatMap((r) =>
    Array.from({ length: 3 - r }, (_, i) =>
      prop('leafy-green', 52, { x: (i - (2 - r) / 2) * 44, y: 44 - r * 38, turn: 90 }),
    ),
  ),
);
const hotpot = stack(
  cel('M-46,-10H46Q42,28 20,32H-20Q-42,28 -46,-10z', '#E0A03C'),
  cel(roundRect(-13, -44, 26, 38, 5), '#E0A03C'),
  prop('fire', 28, { y: -56 }),
  cel(ellipse(0, -10, 46, 9), '#FFD9A0', { line: 3 }),
);
const sled = stack(
  line('M-64,26H50Q74,26 70,4M-40,26V4M34,26V4', '#3D2436', 13),
  line('M-64,26H50Q74,26 70,4M-40,26V4M34,26V4', '#B9BFD2', 6),
  cel(roundRect(-62, -12, 116, 18, 6), '#C98A4E'),
);
const frozen_ = frozen(prop('tomato', 50));
const blanket = stack(
  cel(roundRect(-64, -34, 128, 74, 10), '#F5A6B8', {
    inside: line('M-50,-14q12,-10 24,0t24,0t24,0t24,0M-50,14q12,-10 24,0t24,0t24,0t24,0', C.red, 5),
  }),
  line('M64,20q26,4 14,34', '#3D2436', 5),
  cel(roundRect(66, 48, 24, 16, 4), '#FFFFFF', { line: 3 }),
);
const kotatsu = stack(
  cel('M-84,-26H84L104,62Q52,76 0,62T-104,62z', '#D8556A', {
    inside: line('M-110,44Q-52,58 0,44T110,44', '#FFE3EC', 8),
  }),
  cel(roundRect(-92, -42, 184, 22, 7), '#C98A4E'),
);
const socks = stack(
  line('M-56,-36Q0,-24 56,-36', '#3D2436', 4),
  prop('socks', 60),
  [-18, 16].map((x) => at(drop(13), x, 44)),
);
const bacon = stack(
  line('M0,-60V-30', '#8A5A3C', 5),
  cel(roundRect(-24, -32, 48, 84, 10), '#B8453A', { inside: line('M-28,-8h56M-28,18h56', '#FFD9C4', 9) }),
);
const stove = stack(
  cel('M-30,-14H30Q34,26 0,28T-30,-14z', '#D9974A'),
  cel(ellipse(0, -14, 32, 10), '#F2C14E', {
    inside: fill(ellipse(-8, -14, 3) + ellipse(6, -16, 3) + ellipse(2, -10, 3), '#8A5A3C'),
  }),
  line('M-28,-16Q0,-60 28,-16', '#8A5A3C', 6),
);
const knees = row([cel(roundRect(-20, -24, 40, 48, 14), C.purple), cel(roundRect(-20, -24, 40, 48, 14), C.purple)], 6);

const counterTop = stack(
  cel(roundRect(-136, -40, 272, 130, 6), '#F2D9B0', { inside: line('M0,-40V90', '#D9B886', 5) }),
  cel(roundRect(-146, -52, 292, 22, 7), '#B5713F'),
  [-18, 18].map((x) => line(path`M${x},0v26`, '#3D2436', 7)),
);

export default pictures('f24334', {
  bg: stack(
    sideBySide(wall(true), wall(false)),
    // What each of them cooks while she packs.
    [-1, 1].map((side) =>
      stack(
        at(counterTop, side * 162, 128),
        side < 0 ? prop('pot-of-food', 74, { x: -118, y: 52 }) : prop('teapot', 66, { x: 250, y: 54 }),
      ),
    ),
  ),
  ...dressUp(
    'north',
    '北方姥姥',
    {
      sex: 'f',
      age: 'old',
      hair: 'curly',
      outfit: 'granny',
      colour: '#E86A5C',
      mood: 'happy',
      beams: 'laugh',
      look: 1,
    },
    { 38: { outfit: 'tee', colour: '#FFD23F' }, 47: ['lap', at(knees, 0, 62, { scale: 0.8 })] },
  ),
  ...dressUp(
    'south',
    '南方姥姥',
    {
      sex: 'f',
      age: 'old',
      hair: 'bun',
      outfit: 'granny',
      colour: '#5FA8C8',
      wears: ['glasses'],
      mood: 'scared',
      look: -1,
    },
    { 40: ['leftHand', hotWaterBottle(68)], 45: { outfit: 'winter', colour: '#E8455E' } },
  ),
  53: radiator,
  48: frozen_,
  43: ledge,
  52: hotpot,
  36: sled,
  51: cabbages,
  46: pane,
  41: door,
  37: blanket,
  50: kotatsu,
  42: socks,
  49: bacon,
  44: steaming(
    stack(
      cel('M-34,-8H34Q30,26 0,28T-34,-8z', C.blue),
      [-16, 2, 18].map((x) => cel(ellipse(x, -12, 11), '#FFFFFF', { line: 3 })),
    ),
  ),
  39: stove,
  35: wet(prop('closed-umbrella', 78)),
  34: stack(
    prop('leafy-green', 62),
    [-16, 14].map((x) => at(drop(12), x, 8)),
  ),
  banner: card.halves(
    [
      '#FF9B5E',
      [head({ sex: 'f', age: 'old', hair: 'curly', mood: 'laugh' }), 76, 104, { scale: 1.05 }],
      [prop('ice-cream', 62), 130, 130],
    ],
    [
      '#7FA8D8',
      [
        head({ sex: 'f', age: 'old', hair: 'bun', mood: 'scared', wears: ['glasses', ['furHat', '#8A5A3C']] }),
        226,
        104,
        { scale: 1.05 },
      ],
      [steaming(prop('steaming-bowl', 50)), 178, 146],
    ],
  ),
});
