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
  rockingHorse,
  rod,
  roundRect,
  scene,
  skippingRope,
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
  fill(ellipse(4, 4, 96, 12), INK, { opacity: 0.2 }),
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

/** A small one in what fitted this morning: a sleeve trails, the other one flops over `shows`, the shoes are boats. */
const outgrown = (name: string, look: PersonOptions, colour: string, shows: Drawing, front: Drawing) =>
  creature(
    name,
    at(
      stack(
        fill(ellipse(0, 4, 120, 14), INK, { opacity: 0.16 }),
        [-1, 1].map((side) =>
          at(
            cel('M10,-50H48Q62,-38 92,-38Q126,-32 120,8H10z', '#5A4358', { inside: line('M10,-4H120', '#FFF3D6', 5) }),
            0,
            0,
            {
              flip: side < 0,
            },
          ),
        ),
        rod('M-34,-122Q-92,-104 -92,-46Q-92,-6 -146,-4', colour, 40),
        rod('M-143,-22V14', '#FFF3D6', 9, { line: 4 }),
        cel(
          'M-42,-150Q-64,-90 -70,-26Q-50,-10 -34,-24Q-14,-6 2,-22Q22,-6 38,-24Q54,-12 70,-26Q64,-90 42,-150z',
          colour,
          {
            inside: stack(line('M-58,-50Q-20,-34 -4,-46M14,-44Q40,-34 60,-52', INK, 4, { opacity: 0.45 }), front),
          },
        ),
        at(bust({ ...look, shadow: false }, 6), 0, -138),
        rod('M36,-120Q84,-84 104,-138', colour, 40),
        at(shows, 112, -176),
        rod('M102,-140Q140,-146 138,-84', colour, 36),
        rod('M120,-82H156', '#FFF3D6', 9, { line: 4 }),
      ),
      0,
      0,
      { scale: 0.88 },
    ),
  );
const frogs = line('M0,-150V0M-18,-112H18M-18,-80H18', C.yellow, 6);
const dots = fill([-40, 0, 40].map((x) => ellipse(x, -100, 5) + ellipse(x + 18, -72, 5)).join(''), '#F4DCF8');
const collar = stack(fill('M-34,-150L0,-96L34,-150z', '#FFFFFF'), line('M0,-96V0', INK, 4));
const strings = stack(line('M-14,-150V-96M14,-150V-104', '#FFF3D6', 6), line('M-34,-34L-24,-66H24L34,-34', INK, 4));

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
      outgrown('小爷爷', { age: 'child', hair: 'curly', mood: 'laugh' }, C.red, at(propeller, 0, -26), frogs),
    ],
    2: [
      live('grandma', { pose: 'give', mood: 'happy' }),
      outgrown(
        '小奶奶',
        { sex: 'f', age: 'child', hair: 'twin', mood: 'happy', wears: ['bow', 'glasses'] },
        '#9A5FA8',
        prop('rice-ball', 70),
        dots,
      ),
    ],
    3: [
      live('yanLi', { pose: 'scold', mood: 'angry' }),
      outgrown(
        '小严丽',
        { sex: 'f', age: 'child', hair: 'bob', hairColour: 'chestnut', mood: 'angry' },
        C.teal,
        prop('nesting-dolls', 84, { y: -10 }),
        collar,
      ),
    ],
    4: [
      live('chengNuo', { pose: 'phone', mood: 'calm' }),
      outgrown('程诺', { age: 'baby', hair: 'tuft', mood: 'laugh' }, C.orange, prop('baby-bottle', 70), strings),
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
    10: [belt, skippingRope()],
    11: [prop('ledger', 80), at(thePicture, 0, 0, { scale: 0.8 })],
    12: [at(featherDuster(110), 0, 0), shuttlecock],
    13: [lounger, rockingHorse('#E9B878')],
  }),
});
