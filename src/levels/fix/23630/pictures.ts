/** A packing room in late autumn; three old masters, one of them since dawn. */
import {
  at,
  bust,
  C,
  cel,
  centred,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  flatIron,
  guest,
  headOf,
  LOOKS,
  line,
  path,
  person,
  pictures,
  place,
  plaque,
  poster,
  prop,
  repaired,
  rod,
  roundRect,
  scene,
  small,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Drawn once round 0, 0 and only scaled from there, so the outline's radii of 28 and 17 become
 * 50.4 and 30.6 at size 1.8. The outer at shifts nothing; callers place the cake themselves.
 */
const cake = (size = 1) =>
  at(
    stack(
      cel(ellipse(0, 0, 28, 17), '#D9692E'),
      fill(ellipse(-4, -3, 18, 8), '#FFF3E4', { opacity: 0.75 }),
      cel(path`M-9,-12Q0,-24 9,-12Q0,-6 -9,-12z`, '#7FA34F', { line: 3 }),
    ),
    0,
    0,
    { scale: size },
  );
/** Along the lower edge of the picture, before the box. */
const belt = stack(
  cel(roundRect(-410, -22, 820, 130, 20), '#6C7391', {
    inside: stack(
      fill(roundRect(-410, -22, 820, 30, 0), '#9AA2C2'),
      [-300, -180, -60, 60, 180, 300].map((x) => cel(ellipse(x, 44, 18), '#B9C0D8', { line: 3.5 })),
    ),
  }),
);
/**
 * The words are the rumble of the machine, and they vanish together with the cakes when the switch
 * is used. Each cake takes its height from the short list and turns 24 degrees further than the
 * last, from -40 to 56. The list has five numbers for five cakes, so the 0 after ?? would only
 * serve a sixth.
 */
const spill = stack(
  at(words('轰隆轰隆', 32, { colour: '#FFF6E3', line: 5 }), -120, 62),
  [-64, -24, 10, 46, 76].map((x, i) => at(cake(0.9), x, [0, -16, 6, -20, 4][i] ?? 0, { turn: i * 24 - 40 })),
);
/**
 * Loop and strings come first so that the cloth covers their ends. The colour #E9A23B returns on
 * grandpa's mended body and on the faded master, which is how the apron shows whose it is.
 */
const apron = (size: number) =>
  at(
    stack(
      line('M-26,-44Q0,-76 26,-44M-46,0h-22M46,0h22', '#8A5A3C', 7),
      cel('M-26,-46H26L34,-8L50,10L42,62H-42L-50,10L-34,-8z', '#E9A23B', { inside: at(cake(0.7), 0, 22) }),
    ),
    0,
    0,
    { scale: size },
  );
/**
 * The garment without its hanger, which the picture of the same name adds behind it. Its blue is
 * the one that the thief's mended body wears.
 */
const overall = stack(
  cel('M-40,-46L-12,-56H12L40,-46L66,-10L46,6L38,-6V62H-38V-6L-46,6L-66,-10z', '#5C9BD6', {
    inside: line('M0,-54V62M14,-16h16v14h-16z', '#3D74AC', 5),
  }),
);
/** A crowbar, with its claw up. */
const bar = at(stack(rod('M0,46V-40Q0,-68 26,-64L38,-52', '#E0453A', 12)), 0, 0, { turn: 46 });
/** What is packed gets a sticker, whoever it is: this way up. */
const thisWay = (turn = 0) =>
  at(
    stack(
      cel(roundRect(-34, -32, 68, 64, 8), '#FFFFFF', { line: 4 }),
      [-14, 14].map((x) => fill(path`M${x},-24L${x + 13},-4H${x + 5}V14H${x - 5}V-4H${x - 13}z`, '#E0303C')),
      line('M-24,22H24', '#E0303C', 6),
    ),
    0,
    0,
    { turn },
  );
/**
 * The open flap appears only with the overall, as the second state of shi's lapel. Choosing state
 * 0 afterwards, which is false, takes it away, and so the overall counts as buttoned.
 */
const lapel = stack(
  cel('M-6,-40L34,-30L22,34L-6,44z', '#7FB4E6', { line: 4 }),
  [-20, 2, 24].map((y) => cel(ellipse(12, y, 5), '#FFFFFF', { line: 2.5 })),
);
/**
 * Mug and iron share grandpa's right hand with opposite states: the mug goes from drawn to false,
 * the iron from false to drawn. The level lets the iron in only after the mug is out, so the hand
 * does not hold both.
 */
const mug = stack(
  cel(roundRect(-24, -28, 48, 50, 8), '#FFFFFF', { inside: line('M-24,-16h48', '#3F6FC8', 6) }),
  line('M24,-14q18,2 0,26', '#3D2436', 7),
);
/**
 * One drawing for the iron on the belt, the one in grandpa's hand and the one the faded master
 * holds, so all three look alike.
 */
const iron = flatIron();
/**
 * Index less one, times 150, puts the heads at -150, 0 and 150, in the order in which the three
 * stand in the box. The mood comes after the spread, so all of them laugh whatever their own look
 * says.
 */
const masters = [LOOKS.grandpa, LOOKS.thief, LOOKS.landlady].map((look, i) =>
  at(centred(headOf({ ...look, mood: 'laugh' })), (i - 1) * 150, -80, { scale: 0.76 }),
);
/** The lid stands on end behind the box, with room for a picture and a promise. */
const lid = (print?: Drawing) =>
  stack(
    cel(roundRect(-280, -170, 560, 470, 18), '#C8323C'),
    cel(roundRect(-252, -142, 504, 420, 12), '#FFF3DC', { inside: print }),
  );
/** Those who were printed on it so far, faded: each sits behind the one who has to look like him, and has the same hair. */
const former = stack(
  [
    person({
      hair: 'curly',
      hairColour: 'grey',
      age: 'old',
      wears: ['moustache'],
      outfit: 'apron',
      colour: '#E9A23B',
      mood: 'happy',
      shadow: false,
      armsDo: [undefined, { to: [60, 250] }],
      holds: [undefined, iron],
    }),
    person({
      ...LOOKS.boss,
      hair: 'short',
      hairColour: 'grey',
      wears: ['moustache', ['cap', '#43304A']],
      outfit: 'worker',
      colour: '#5C9BD6',
      legs: '#3F74B0',
      mood: 'happy',
      shadow: false,
      gloves: '#FFFFFF',
      armsDo: [{ to: [-42, 238] }, { to: [42, 238] }],
    }),
    person({
      ...LOOKS.landlady,
      age: 'old',
      hairColour: 'grey',
      mood: 'happy',
      shadow: false,
      armsDo: ['hips', 'hips'],
    }),
  ].map((master, i) => at(small(master, 0.82), (i - 1) * 158 - 4, 222)),
  at(cake(1.1), 154, 10),
  fill(roundRect(-252, -142, 504, 420, 12), '#F3DDB4', { opacity: 0.12 }),
);
/**
 * Shared by the box front and the box she carries home, so that both are seen to be the same one.
 */
const RED = '#D9434B';
/**
 * The back edge reaches 290 to each side and the front edge 326, which gives the box its depth.
 * The scene lists this before the three figures and front after them, so they stand inside.
 */
const inside = stack(
  cel('M-290,-96H290L326,20V90H-326V20z', '#8E2330'),
  line('M-290,-96L-326,20M290,-96L326,20', '#6E1824', 6),
);
/**
 * Reaches 336 to each side, 10 more than the opening behind it, so no gap shows at the corners.
 * The ribbon is drawn to the same 336 and has to follow if this width changes.
 */
const front = cel(roundRect(-336, 0, 672, 200, 14), RED, {
  inside: stack(fill(roundRect(-336, 0, 672, 22, 0), '#F0666C'), line(roundRect(-304, 44, 608, 130, 10), '#FFD36B', 6)),
});
/** Round all three, and round the box. */
const ribbon = stack(
  cel('M-336,-16Q-180,26 0,4Q180,26 336,-16V44Q180,82 0,62Q-180,82 -336,44z', '#FFD34E', {
    inside: line('M-336,14Q-180,54 0,32Q180,54 336,14', '#F0AE2A', 6),
  }),
  cel('M-8,30Q-60,110 -96,150L-60,150L-52,184Q-10,110 14,50z', '#FFD34E'),
  cel('M8,30Q90,60 150,150L118,152L106,186Q50,110 -6,50z', '#FFD34E'),
  cel('M0,30C-50,-60 -150,-50 -130,20C-120,70 -50,70 0,30C50,-60 150,-50 130,20C120,70 50,70 0,30z', '#FFD34E', {
    inside: line('M-26,26Q-70,-6 -104,8M26,26Q70,-6 104,8', '#F0AE2A', 6),
  }),
  cel(ellipse(0, 32, 30, 26), '#F7BE34'),
);
/** Persimmons dry on strings, as a curtain does. */
const strings = stack(
  [-50, 0, 50].map((x, i) =>
    stack(
      rod(path`M${x},-260V${470 + (i % 2) * 50}`, '#C99A5A', 3, { line: 3 }),
      Array.from({ length: 6 + (i % 2) }, (_, j) => at(cake(0.84), x, 50 + i * 16 + j * 78)),
    ),
  ),
);
/**
 * Keeps what lies left of the wavy edge, which swings between about x = 4 and x = 22. At size 1.8
 * the cake would reach 50.4, so the right part is bitten off, while the left end at -50.4 is well
 * within the clip's -70.
 */
const bitten = clipTo(cake(1.8), 'M-70,-60H10Q4,-34 18,-24Q6,-10 20,0Q8,14 22,26V60H-70z');

/**
 * States count from 0, and index.ts picks some of them by number: the closing asks for head 2 of
 * grandpa, which is shock, and head 3 of the thief, which is doubt. A state put in between would
 * shift those numbers. The stickers up and ahead have opposite states, so setting both to 1 takes
 * off the upright one and shows the one turned by 90 degrees.
 */
export default pictures('f23630', {
  bg: scene(place('workshop', { size: 'full', time: 'evening', things: 'none' })),
  lid: lid(former),
  printed: lid(stack(masters, at(words('假一赔三', 92, { colour: '#C8202E' }), 0, 32))),
  inside,
  front,
  claim: words('三十年老师傅', 54, { colour: '#FFE7A6' }),
  ribbon,
  slip: plaque('赔品', 38, { colour: '#3F6FC8' }),
  strings,
  customer: guest('顾客', {
    age: 'child',
    sex: 'f',
    hair: 'twin',
    outfit: 'winter',
    colour: '#3FA7A0',
    mood: 'angry',
    armsDo: [{ to: [-80, 150] }, { to: [106, 128] }],
    holds: [undefined, bitten],
  }),
  gpa: repaired(
    'grandpa',
    { mood: 'happy', armsDo: [undefined, { to: [60, 250] }] },
    { head: ['sleep', { mood: 'happy' }, { mood: 'shock' }], body: [{}, { outfit: 'apron', colour: '#E9A23B' }] },
    {
      mug: ['rightHand', mug, false],
      iron: ['rightHand', false, iron],
    },
  ),
  shi: repaired(
    'thief',
    { mood: 'smug', armsDo: [{ to: [-34, 186] }, undefined] },
    {
      head: ['away', 'left', 'happy', 'doubt'],
      body: [{}, { outfit: 'worker', colour: '#5C9BD6', legs: '#3F74B0' }],
      rightArm: [{}, { to: [42, 238], gloves: '#FFFFFF' }],
      leftArm: [{}, { to: [-42, 238], gloves: '#FFFFFF' }],
    },
    {
      lapel: ['belly', false, lapel],
      up: ['hair', at(thisWay(), 0, 62), false],
      ahead: ['hair', false, at(thisWay(90), 0, 12, { scale: 0.7 })],
      bar: ['leftHand', bar, false],
    },
  ),
  fang: repaired(
    'landlady',
    { mood: 'happy', armsDo: [undefined, { to: [84, 232] }] },
    { head: ['talk', { mood: 'shock', wears: [] }] },
    {
      cake: ['mouth', false, at(cake(), 0, 2)],
      abacus: ['rightHand', prop('abacus', 76, { turn: -10 }), false],
    },
  ),
  street: scene(place('village', { size: 'full', time: 'evening', things: 'none', without: ['well'] })),
  /** Three for one: what she carries home. */
  won: stack(
    cel('M-270,-110H270L296,6H-296z', '#8E2330'),
    at(bust({ ...LOOKS.grandpa, mood: 'shock', outfit: 'apron', colour: '#E9A23B' }, 70), -184, 4),
    at(bust({ ...LOOKS.landlady, mood: 'shock' }, 70), 184, 4),
    at(cake(1.06), 184, -88),
    at(bust({ ...LOOKS.thief, mood: 'doubt', outfit: 'worker', colour: '#5C9BD6' }, 100), 0, 4),
    cel(roundRect(-306, -12, 612, 176, 14), RED, {
      inside: stack(
        fill(roundRect(-306, -12, 612, 20, 0), '#F0666C'),
        line(roundRect(-282, 22, 564, 126, 10), '#FFD36B', 6),
      ),
    }),
    at(words('假一赔三', 104, { colour: '#FFE7A6' }), 0, 86),
  ),
  eater: guest('顾客', {
    age: 'child',
    sex: 'f',
    hair: 'twin',
    outfit: 'winter',
    colour: '#3FA7A0',
    mood: 'smug',
    armsDo: ['cheer', 'cheer'],
  }),
  belt,
  spill,
  switch: stack(cel(roundRect(-34, -38, 68, 76, 10), '#FFCB3D'), cel(ellipse(0, 0, 22), '#FF5C6A')),
  switch2: stack(cel(roundRect(-34, -38, 68, 76, 10), '#FFCB3D'), cel(ellipse(0, 0, 22), '#5CC94C')),
  iron,
  apron: apron(1),
  cake: cake(1.3),
  overall: stack(
    line('M-24,-58L0,-80L24,-58M0,-80V-92', '#5A4668', 6),
    cel(ellipse(0, -94, 9), C.yellow, { line: 4 }),
    overall,
  ),
  glove: prop('gloves', 78),
  banner: poster(
    '#F2A65A',
    'rays',
    [at(centred(headOf({ ...LOOKS.grandpa, mood: 'shock' })), 0, 0), 56, 82, { scale: 0.6 }],
    [at(centred(headOf({ ...LOOKS.landlady, mood: 'love' })), 0, 0), 246, 82, { scale: 0.6 }],
    [at(centred(headOf({ ...LOOKS.thief, mood: 'doubt' })), 0, 0), 151, 66, { scale: 0.64 }],
    [ribbon, 151, 130, { scale: 0.5 }],
  ),
});
