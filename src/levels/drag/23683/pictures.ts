/** The old family home on the day of the dragon boats; by evening the eldest is eight. */
import {
  at,
  bundle,
  bust,
  C,
  card,
  cat,
  cel,
  changing,
  creature,
  type Drawing,
  dyed,
  ellipse,
  featherDuster,
  fill,
  INK,
  LOOKS,
  line,
  live,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  plaque,
  polygon,
  prop,
  puddle,
  remote,
  roundRect,
  scene,
  stack,
  stool,
  thermos,
  words,
} from '../../../../kit/index.ts';

const back = stack(
  cel(ellipse(0, 0, 27), '#FFE9B0'),
  line('M0,0V-15M0,0h-11', INK, 4),
  line('M-16,12A20,20 0 1 0 -18,-8', C.red, 4),
  fill('M-26,-12l12,-2l-5,12z', C.red),
);
const soda = stack(
  cel(roundRect(-20, -30, 40, 80, 10), '#FF9B2E'),
  cel(roundRect(-10, -56, 20, 28, 5), '#FFC37A'),
  cel(roundRect(-13, -64, 26, 10, 3), '#C9D3E2', { line: 3 }),
  prop('tangerine', 30, { y: 10, line: 2 }),
);
const kaleidoscope = stack(
  at(
    stack(
      cel(roundRect(-52, -18, 96, 36, 8), '#8E6BD6', { inside: line('M-30,-18v36M0,-18v36', C.yellow, 6) }),
      cel(ellipse(50, 0, 12, 22), '#FFFFFF'),
      [
        [50, -10, C.red],
        [50, 10, C.blue],
        [46, 0, C.yellow],
      ].map(([x, y, colour]) => fill(ellipse(Number(x), Number(y), 6), String(colour))),
    ),
    0,
    0,
    { turn: -24 },
  ),
  prop('sparkles', 40, { x: 62, y: -44, line: 3 }),
);
const top = stack(
  line('M0,-58v30', INK, 8),
  cel('M-46,-28H46Q40,20 0,56Q-40,20 -46,-28z', C.red, { inside: line('M-48,-12h96M-42,8h84', C.yellow, 7) }),
  line('M-66,30q14,16 34,16M66,30q-14,16 -34,16', '#FFFFFF', 5),
);
const belt = stack(
  line('M-54,0C-60,-46 40,-50 50,-10S-20,34 -10,0', INK, 21),
  line('M-54,0C-60,-46 40,-50 50,-10S-20,34 -10,0', '#8A5A3C', 13),
  cel(roundRect(-68, -10, 28, 28, 5), C.yellow),
);
const jumpRope = stack(
  line('M-56,-20C-60,60 60,60 56,-20', INK, 13),
  line('M-56,-20C-60,60 60,60 56,-20', C.pink, 6),
  cel(roundRect(-65, -56, 18, 40, 7), C.teal),
  cel(roundRect(47, -56, 18, 40, 7), C.teal),
);
const thePicture = stack(
  cel(roundRect(-52, -40, 104, 80, 5), '#FFE066'),
  prop('monkey-face', 46, { x: -18, y: 0, line: 3 }),
  prop('peach', 32, { x: 28, y: 10, line: 3 }),
  line('M-52,-24h104', C.red, 8),
);
const shuttlecock = stack(
  [-26, -9, 9, 26].map((x, i) =>
    at(cel('M-9,0C-20,-60 20,-60 9,0z', [C.red, C.yellow, C.green, C.blue][i] ?? C.red), x * 0.4, 0, { turn: x }),
  ),
  cel(ellipse(0, 6, 24, 9), '#C9D3E2'),
  cel(ellipse(0, 14, 16, 6), C.yellow, { line: 3 }),
);
const lounger = stack(
  line('M-70,0L30,-70M60,0L-20,-60', INK, 15),
  line('M-70,0L30,-70M60,0L-20,-60', '#B98A4E', 8),
  cel(polygon([-96, -128], [-66, -136], [-20, -56], [92, -46], [88, -32], [-36, -38]), '#E9C98A'),
  line('M-74,-104l22,-8M-58,-76l22,-8M-6,-46l-4,14M30,-44l-2,12M62,-44l-2,12', '#B98A4E', 5),
);
const propeller = stack(
  line('M0,0V50', INK, 9),
  line('M0,0V50', '#E9C98A', 4),
  cel('M-46,-6Q-20,-16 0,0Q20,-16 46,-6Q20,10 0,0Q-20,10 -46,-6z', '#E9C98A'),
);

/** A small one in the coat that fitted this morning; `shows` is what they have with them again. */
const inCoat = (name: string, look: PersonOptions, colour: string, shows: Drawing) =>
  creature(
    name,
    stack(
      [-1, 1].map((side) =>
        at(cel('M26,-142Q112,-84 124,-4Q100,12 80,-2Q72,-66 24,-96z', colour), 0, 0, { flip: side < 0 }),
      ),
      cel('M-38,-150Q-84,-60 -92,0Q0,22 92,0Q84,-60 38,-150z', colour, {
        inside: stack(line('M0,-150V20', INK, 4), fill(ellipse(14, -96, 6) + ellipse(14, -56, 6), '#FFF3D6')),
      }),
      at(bust({ ...look, shadow: false }, 6), 0, -138),
      shows,
    ),
  );

/** The door post is the family's ruler; counted from the middle of the screen, down. */
const mark = (y: number, name: string, colour: string = INK) =>
  stack(line(path`M24,${y}H54`, colour, 6), at(words(name, 21, { colour }), 81, y));
const post = stack(
  cel(roundRect(20, -520, 92, 650, 4), '#E9B878', { inside: line('M104,-500V120', '#C98A4E', 6) }),
  mark(-196, '爷爷'),
  mark(-168, '哥'),
  mark(-136, '妈'),
  mark(-102, '奶奶'),
  mark(20, '我', C.red),
);
const boards = stack(
  [-176, -36].map((y) =>
    stack(
      [166, 346].map((x) => cel(path`M${x},${y}h18v34z`, '#8A5A3C', { line: 4 })),
      cel(roundRect(136, y - 4, 250, 18, 4), '#C98A4E'),
    ),
  ),
);
const eldest = stack(
  at(stool(), 0, 0, { scale: 0.8 }),
  at(
    person({
      ...LOOKS.chengGuo,
      outfit: 'apron',
      mood: 'smug',
      pose: 'hips',
      armsDo: ['hips', 'scold'],
      shadow: false,
    }),
    0,
    -104,
    { scale: 0.82 },
  ),
);

export default pictures('f23683', {
  bg: scene(
    place('countryHall.honour', {
      size: 'full',
      time: 'day',
      things: 'none',
      without: ['windowRight', 'scroll'],
    }),
  ),
  post,
  boards,
  topMark: stack(line('M-46,0H46', C.red, 10), at(plaque('程果最高', 26, { colour: C.red }), 0, -30)),
  stool: at(stool(), 0, 0, { scale: 0.88 }),
  eldest: creature('程果', eldest),
  token: back,
  banner: card.plain(
    card.ground('stripes', '#E8B04A'),
    [
      person({ ...LOOKS.chengGuo, outfit: 'suit', mood: 'smug', pose: 'stand', shadow: false }),
      151,
      300,
      { scale: 0.94 },
    ],
    [bundle({ hair: 'receding', mood: 'cry', wears: ['moustache'] }, '#8FC7F0'), 62, 116, { scale: 1.02, turn: 18 }],
    [bundle({ sex: 'f', hair: 'bob', hairColour: 'chestnut', mood: 'angry' }), 240, 116, { scale: 1.02, turn: -18 }],
  ),
  guo: live('chengGuo', { armsDo: [undefined, { to: 'hair' }], mood: 'doubt', outfit: 'apron' }),
  ...changing({
    1: [
      live('grandpa', { pose: 'hips', mood: 'calm', outfit: 'tang' }),
      inCoat('小爷爷', { age: 'child', hair: 'curly', mood: 'laugh' }, C.red, at(propeller, 0, -306)),
    ],
    2: [
      live('grandma', { pose: 'give', mood: 'happy' }),
      inCoat(
        '小奶奶',
        { sex: 'f', age: 'child', hair: 'twin', mood: 'happy', wears: ['bow'] },
        '#9A5FA8',
        prop('rice-ball', 64, { y: -60 }),
      ),
    ],
    3: [
      live('yanLi', { pose: 'scold', mood: 'angry' }),
      inCoat(
        '小严丽',
        { sex: 'f', age: 'child', hair: 'bob', hairColour: 'chestnut', mood: 'angry' },
        C.teal,
        prop('nesting-dolls', 78, { y: -56 }),
      ),
    ],
    4: [
      live('chengNuo', { pose: 'phone', mood: 'calm' }),
      inCoat('程诺', { age: 'baby', hair: 'tuft', mood: 'laugh' }, C.orange, prop('baby-bottle', 60, { y: -60 })),
    ],
    5: [cat('sit', { mood: 'smug' }), creature('经理', prop('cat', 84))],
    6: [
      prop('newspaper', 92),
      stack(
        puddle(130),
        at(cel(polygon([-56, -22], [56, -22], [34, 12], [-34, 12]), '#FFFFFF'), 0, 0),
        at(
          cel(polygon([-24, -22], [0, -66], [24, -22]), '#FFFFFF', {
            inside: line('M-10,-34h20M-6,-46h12', '#B9AFC6', 3),
          }),
          0,
          0,
        ),
      ),
    ],
    7: [thermos(), soda],
    8: [prop('glasses', 86), at(kaleidoscope, 0, 0, { scale: 0.72 })],
    9: [at(remote(86), 0, 0, { turn: 80 }), at(top, 0, 0, { scale: 0.78 })],
    10: [belt, jumpRope],
    11: [prop('ledger', 80), at(thePicture, 0, 0, { scale: 0.8 })],
    12: [at(featherDuster(110), 0, 0), shuttlecock],
    13: [
      lounger,
      stack(
        line('M-84,0Q0,30 84,0', INK, 15),
        line('M-84,0Q0,30 84,0', '#B98A4E', 8),
        dyed(prop('horse', 140, { y: -66 }), '#E9B878'),
      ),
    ],
  }),
});
