/** A fridge at nine in the evening as an arrivals hall: everybody holds a sign, some since last Tuesday. */
import {
  at,
  bottle,
  C,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  halfHidden,
  INK,
  line,
  live,
  living,
  onFeet,
  ownScene,
  ownScreen,
  path,
  pictures,
  prop,
  rigOf,
  rod,
  roundRect,
  stack,
  steaming,
  words,
} from '../../../../kit/index.ts';

/**
 * Drawings here are built upwards from about y 0, so a prop goes through onFeet before it is
 * stacked or measured with them.
 */
const dish = (name: string, size = 82) => onFeet(prop(name, size));
/**
 * The foam reaches from -76 to -56 and the body starts at -66, so they overlap by 10 and no gap
 * shows at the rim.
 */
const mug = (colour: string, foam = '#FFFFFF') =>
  stack(cel(roundRect(-26, -66, 52, 66, 9), colour), cel(roundRect(-29, -76, 58, 20, 9), foam));
/**
 * Two sticks 26 wide stand 22 apart, so they overlap by 4 and read as one piece. The red tie comes
 * last and covers the seam.
 */
const dough = stack(
  [-11, 11].map((x) => cel(roundRect(x - 13, -86, 26, 86, 13), '#E8A54A')),
  cel('M-7,-34h14l5,28l-12,12l-12,-12z', C.red, { line: 3 }),
);
/**
 * The white band is 100 wide and the cup 80 at most: it counts on being trimmed to the outline as
 * its inside.
 */
const noodles = stack(
  cel('M-40,-62H40L30,0H-30z', C.red, { inside: fill('M-50,-42h100v16h-100z', '#FFFFFF') }),
  cel(ellipse(0, -62, 42, 9), '#FFF6E3'),
);
/**
 * The order matters: the chopsticks start at y -60, within the mound of rice, which is drawn after
 * them and hides their lower ends as well as the rim of the bowl.
 */
const rice = stack(
  cel('M-38,-34H38Q34,0 16,0H-16Q-34,0 -38,-34z', C.blue),
  rod('M2,-60L18,-112M14,-60L32,-106', '#B5713F', 5, { line: 3 }),
  // Grain by grain, with peas and carrots.
  cel('M-40,-34Q-34,-76 0,-76T40,-34z', '#FFF0B8', {
    inside: stack(
      line(
        'M-28,-42l6,-5M-18,-58l7,2M-6,-66l6,4M8,-60l7,-4M22,-52l4,6M-4,-48l7,3M14,-42l7,-2M-14,-40l6,-3',
        '#E0A83C',
        4,
      ),
      fill(ellipse(-22, -52, 5) + ellipse(4, -54, 5) + ellipse(28, -42, 5), C.green),
      fill('M-10,-72h8v8h-8zM16,-68h8v8h-8z', '#F2783C'),
    ),
  }),
);
/**
 * Used twice for 29: as it is for the one who comes, and at 1.3 under the meat once they are
 * together.
 */
const plate = stack(cel(ellipse(0, -9, 50, 13), '#4A4763'), line('M-32,-9h64', '#6E6A8C', 4));
const vinegar = onFeet(bottle('醋', { height: 84, colour: '#4A2F2A' }));
/**
 * The word is stacked after the mug, or the body would cover it. The picture of the two together
 * draws its own mug at 1.2, without this word.
 */
const soy = stack(mug('#FFF6E3', '#FFFFFF'), at(words('豆', 26), 0, -32));
/** No pineapple in it: only its crust is like one. */
const bun = stack(
  cel('M-44,-8Q-46,4 0,4Q46,4 44,-8L40,-20H-40z', '#F2C58A'),
  cel('M-48,-12Q-50,-66 0,-66Q50,-66 48,-12Q24,-4 0,-6Q-24,-4 -48,-12z', '#F0A52E', {
    inside: line(
      'M-60,-34L-10,0M-52,-56L34,4M-24,-70L60,-12M10,-74L64,-38M60,-34L10,0M52,-56L-34,4M24,-70L-60,-12M-10,-74L-64,-38',
      '#C47418',
      4.5,
    ),
  }),
);
/**
 * Both the one who waits and the pair picture use this drawing, so a new size changes the two
 * alike, and the place of the sign with them.
 */
const melon = dish('watermelon', 86);
/** In a glass, with ice in it, bubbles and a straw. */
const cola = stack(
  rod('M6,-40L20,-112H36', C.red, 7, { line: 3.5 }),
  cel('M-32,-88H32L25,0H-25z', '#E4F4FB', {
    inside: stack(
      fill('M-40,-70H40V-7H-40z', '#7A3B22'),
      [
        [-14, -66, -14],
        [12, -62, 16],
      ].map(([x = 0, y = 0, turn]) => at(cel(roundRect(-10, -10, 20, 20, 4), '#D5F0FA', { line: 3 }), x, y, { turn })),
      fill(
        [ellipse(-18, -14, 3), ellipse(-8, -22, 2.5), ellipse(16, -16, 3), ellipse(20, -34, 2.5)].join(''),
        '#F2C9A0',
      ),
    ),
  }),
  line('M-24,-78L-19,-12', '#FFFFFF', 4),
);

/**
 * Limits what walker, sitter and waiting accept, and lets the compiler catch a misspelt entry in
 * MOODS. A further mood has to be added here before those three can take it.
 */
type Mood = 'calm' | 'love' | 'happy' | 'doubt' | 'shy' | 'sleep' | 'smug' | 'cry';
/** On its own feet, so that it can hold up a sign. */
const walker = (thing: Drawing, mood: Mood) => {
  // The stroke runs 8 inside either edge, at 58 percent of the height from the top. A box from x
  // -40 to 40 with its top at -100 and 100 high gets a line from -32 to 32 at y -42. It comes
  // first in the stack, so the body lies over it.
  const shoulders = line(path`M${thing.x + 8},${thing.y + thing.height * 0.58}h${thing.width - 16}`, INK, 8);
  return at(stack(shoulders, living(thing, { mood, size: 0.56, at: 0.62 })), 0, -30, { scale: 0.88 });
};
/**
 * Unlike walker it neither lifts by 30 nor shrinks to 0.88, so the same drawing comes out larger
 * and lower. Callers choose sizes with that in mind.
 */
const sitter = (thing: Drawing, mood: Mood = 'love') => living(thing, { mood, size: 0.56, limbs: false, at: 0.62 });
/** All that is remembered of the other one. */
const sign = (whom: Drawing, width = 62) =>
  stack(rod('M0,0V-14', '#C98A4E', 5, { line: 3 }), cel(roundRect(-width / 2, -66, width, 56, 8), '#FFFFFF'), whom);
/**
 * The board grows by 42 for a character: one gives 62, two give 104. It stands 24 to the right of
 * the shrunken body, and the walker is drawn after it, so an arm that reaches over stays visible.
 */
const waiting = (thing: Drawing, whom: string, mood: Mood = 'calm') => {
  // The shoulders are 42 percent of the height above the feet, times walker's 0.88. The 56 is
  // walker's lift of 30 and another 26 for the raised hand. A thing 100 high that stands on y 0
  // has its shoulders at about -67 and the foot of its sign at about -93.
  const top = thing.height * 0.42 * 0.88 + 56;
  return stack(
    at(
      sign(at(words(whom, 46, { colour: '#E8455E' }), 0, -37), 20 + whom.length * 42),
      (thing.x + thing.width) * 0.88 + 24,
      -top,
    ),
    walker(thing, mood),
  );
};
/** What becomes of a sign that has waited since last Tuesday. */
const ice = stack(
  cel(
    'M-38,-30Q-40,-42 -24,-40L22,-42Q40,-42 38,-26L40,24Q40,36 32,36L28,54L22,36H4L-2,62L-9,36H-20L-26,48L-31,35Q-40,34 -39,22z',
    '#BDE9F8',
    {
      line: 4.5,
      inside: line('M-28,-12L-6,-34M-28,6L12,-34', '#FFFFFF', 6),
    },
  ),
  prop('snowflake', 40, { y: 2, line: 0 }),
);
/**
 * Has to land on the board that waiting draws, so x is the same sum and the height repeats its
 * formula. The board spans -66 to -10 over the foot of the sign, so its middle is 38 up, and 56 +
 * 38 gives the 94. Change the place of the sign there and this must follow.
 */
const iceOn = (thing: Drawing) => at(ice, (thing.x + thing.width) * 0.88 + 24, -thing.height * 0.42 * 0.88 - 94);
/** Nobody speaks: the sign has been turned round, and its one word has become a sentence. */
const turned = (text: string, y: number, x = 0, scale = 0.86) => {
  // Room for 34 a character and 6 at either end: the three characters used throughout PAIRS give
  // 114, which puts the heart at x 53, on the upper right corner. The length counts UTF-16 units,
  // so a character outside the basic plane would count twice.
  const width = text.length * 34 + 12;
  return at(
    stack(
      cel(roundRect(-width / 2, -44, width, 46, 9), '#FFF2B0', { line: 4.5 }),
      at(words(text, 34, { colour: '#E8455E' }), 0, -21),
      prop('red-heart', 26, { x: width / 2 - 4, y: -46 }),
    ),
    x,
    y,
    { turn: -4, scale },
  );
};
/** Two who lean against each other. */
const leaning = (one: Drawing, other: Drawing, text: string) =>
  stack(
    at(walker(one, 'love'), -30, 0, { turn: 7 }),
    at(walker(other, 'shy'), 38, 0, { turn: -9 }),
    turned(text, -122, 4),
  );

/**
 * Appears bare as the one who comes and again as the second figure in leaning, so its lowest point
 * has to stay near y 0 for both.
 */
const wing = cel(
  'M-42,-66Q-36,-86 -20,-78Q-8,-70 -2,-50Q10,-54 22,-74Q28,-92 42,-88Q52,-80 44,-58Q36,-26 16,-8Q0,4 -16,-8Q-40,-30 -42,-66z',
  '#D9853B',
  { inside: line('M-30,-62L-24,-50M30,-70L26,-58M-20,-20L-12,-12M18,-22L12,-14', '#A85A22', 4) },
);

/** Who waits, for whom, and what becomes of them. */
const PAIRS: readonly (readonly [name: string, id: number, Drawing, Drawing, together: Drawing])[] = [
  [
    'paomian',
    25,
    noodles,
    dish('egg', 58),
    stack(at(sitter(dish('egg', 64)), 0, -50), at(sitter(noodles), 0, 0), turned('圆满了', -117, 0, 0.7)),
  ],
  ['kele', 32, cola, wing, leaning(cola, wing, '飞奔来')],
  [
    'shutiao',
    31,
    dish('french-fries', 84),
    dish('soft-ice-cream', 82),
    leaning(dish('french-fries', 84), dish('soft-ice-cream', 82), '不卷了'),
  ],
  [
    'boluobao',
    30,
    bun,
    dish('butter', 70),
    stack(walker(bun, 'love'), at(dish('butter', 62), 0, -86, { turn: -8 }), turned('小滑头', -142)),
  ],
  [
    'cafe',
    36,
    dish('hot-beverage', 82),
    dish('glass-of-milk', 76),
    stack(
      sitter(dish('hot-beverage', 96)),
      at(dish('glass-of-milk', 70), 66, -76, { turn: -74 }),
      line('M14,-92V-66', '#FFFFFF', 9),
      turned('没白等', -122),
    ),
  ],
  [
    'youtiao',
    28,
    dough,
    soy,
    stack(at(dough, 0, -34), sitter(at(mug('#FFF6E3'), 0, 0, { scale: 1.2 })), turned('豆听你', -128)),
  ],
  [
    'pijiu',
    38,
    dish('beer-mug', 84),
    dish('duck', 78),
    stack(at(dish('duck', 72), -6, -62), sitter(dish('beer-mug', 96)), turned('嘎嘎乐', -142)),
  ],
  [
    'xigua',
    33,
    melon,
    dish('spoon', 78),
    stack(prop('spoon', 88, { turn: 90, x: 34, y: -92 }), walker(melon, 'love'), turned('挖到宝', -132)),
  ],
  [
    'niupai',
    29,
    dish('cut-of-meat', 80),
    plate,
    stack(
      at(plate, 0, 0, { scale: 1.3 }),
      at(steaming(sitter(dish('cut-of-meat', 88))), 0, -10),
      turned('铁了心', -124),
    ),
  ],
  [
    'dianxin',
    27,
    dish('moon-cake', 74),
    dish('teacup-without-handle', 62),
    leaning(dish('moon-cake', 74), dish('teacup-without-handle', 62), '滚烫的'),
  ],
  ['jiaozi', 34, dish('dumpling', 86), vinegar, leaning(dish('dumpling', 86), vinegar, '酸溜溜')],
  [
    'chaofen',
    35,
    rice,
    dish('fried-shrimp', 72),
    stack(sitter(at(rice, 0, 0, { scale: 1.2 })), at(dish('fried-shrimp', 66), 0, -76), turned('笑弯腰', -138)),
  ],
];
/** The first one has waited longest, and stands in front. */
const HERO = 1.9;
/** One sits on the other, under a low rack. */
const TALL = ['pijiu', 'chaofen'];
/** No names: what one cannot forget. */
const MARKS = [...'圆飞卷滑白豆嘎挖铁烫酸弯'];
/**
 * Read by position, like MARKS: entry 3 belongs to the fourth pair, so boluobao sleeps and holds
 * up 滑. That mark also turns up in the sentence of the same pair, so the three lists have to be
 * reordered together. A missing mood falls back to calm, a missing mark to a blank sign.
 */
const MOODS: readonly Mood[] = [
  'calm',
  'doubt',
  'happy',
  'sleep',
  'calm',
  'happy',
  'doubt',
  'calm',
  'shy',
  'sleep',
  'calm',
  'doubt',
];

/**
 * Here y is the top of the board: a sheen 16 high above it, an edge 13 deep below. The boards at
 * 302, 458 and 614 lie 2 under the feet that the scene puts at 300, 456 and 612. The middle one
 * starts at 410 instead of 130 to leave the left open for the enlarged figure in front.
 */
const glass = (y: number, from = 130) =>
  stack(
    fill(path`M${from},${y - 16}H650V${y}H${from}z`, '#FFFFFF', { opacity: 0.75 }),
    cel(path`M${from},${y}H650V${y + 13}H${from}z`, '#8CC4DA', { line: 5 }),
  );
/**
 * Centred on x 0 and 34 deep. The scene puts it in front of those in the door, so it hides their
 * feet and they seem to stand inside.
 */
const rack = cel(roundRect(-150, 0, 300, 34, 8), '#CDEBF5', { inside: line('M-150,14H150', '#FFFFFF', 6) });
/**
 * The two hangers end at y 0 and the panel starts at -6, so it covers their lower ends. The three
 * words are centred on their own x and do not push each other when a text gets longer.
 */
const board = stack(
  line('M-120,-70V0M120,-70V0', INK, 6),
  cel(roundRect(-196, -6, 392, 68, 10), '#33405E'),
  at(words('菜篮子', 32, { colour: '#FFE46B' }), -124, 29),
  at(words('21:00', 30, { colour: '#FFFFFF' }), 0, 29),
  at(words('已到达', 32, { colour: '#8BE08A' }), 122, 29),
);
/**
 * Three characters at 32 take 96, which is why the sign for it is made 116 wide and not the usual
 * 62.
 */
const anybody = at(words('谁都行', 32), 0, -35);
/** Yellow, with a tip at either end: nobody takes it for a mango. */
const lemon = cel(
  'M-62,-4Q-52,-10 -48,-20Q-34,-46 0,-46Q34,-46 48,-20Q52,-10 64,-6Q70,2 62,8Q52,12 48,20Q34,46 0,46Q-34,46 -48,20Q-52,10 -62,8Q-68,2 -62,-4z',
  '#FFE52E',
);
/** A cup is a bath for two. */
const cupBack = stack(cel(ellipse(0, -196, 150, 32), '#DCEFF8'), fill(ellipse(0, -186, 136, 24), '#F7C24A'));
/**
 * One half of a pair with cupBack. The bathers go between the two, and both halves need the same
 * spot, as their rims meet at x -150 and 150. The handle is drawn before the body, which hides its
 * ends.
 */
const cupFront = stack(
  rod('M140,-160Q236,-170 220,-96Q206,-40 128,-50', '#E8455E', 21, { line: 6.5 }),
  cel('M-150,-194Q0,-136 150,-194L126,-18Q110,0 90,0H-90Q-110,0 -126,-18z', '#E8455E', {
    inside: line('M-160,-120Q0,-70 160,-120', '#FFFFFF', 13),
  }),
);
/**
 * Finds the fifth entry of a pair by name, without the enlargement or the bounce that the cj
 * pictures add. An unknown name gives undefined, which the night scene turns into an empty stack,
 * so a typing mistake leaves a gap and raises no error.
 */
const together = (name: string) => PAIRS.find(([one]) => one === name)?.[4];

/**
 * A pair yields three pictures: its name for the one who waits, its id for the one who comes, and
 * cj with its position plus one for both. The fourth pair gives boluobao, 30 and cj4, and the
 * scene asks for these very names, so a new order in PAIRS renames pictures. The first pair is
 * enlarged to 1.9 before and after, and the two in TALL shrink to 0.84 once together. The ids 30,
 * 36 and 35 repeat FROZEN from the options: a sign frozen there needs its ice here.
 */
export default pictures('f23578', {
  bg: ownScene(
    '#DDF3FA',
    fill(ellipse(390, 90, 360, 200), '#FFF9D8', { opacity: 0.9 }),
    fill('M0,0H130V780H0z', '#A9D3E4'),
    line('M130,0V780', INK, 5),
    cel(
      'M120,0H660V86Q640,116 622,88Q600,74 586,100Q572,134 556,98Q520,70 480,92Q462,128 446,90Q380,74 330,94Q316,140 300,98Q250,72 210,96Q190,122 176,92Q150,80 120,100z',
      '#FFFFFF',
    ),
    glass(302),
    glass(458, 410),
    glass(614),
    cel('M130,714H650V780H130z', '#BFE3EF'),
    cel('M654,-20H1010V800H654z', '#F3FAFD', { inside: fill('M654,-20H676V800H654z', '#BFD9E6') }),
    line('M700,40H980V740H700z', '#CFE4EE', 8),
  ),
  board,
  rack,
  ...Object.fromEntries(
    PAIRS.flatMap(([name, id, waits, comes, both], i) => [
      [name, at(waiting(waits, MARKS[i] ?? '', MOODS[i]), 0, 0, { scale: i ? 1 : HERO })],
      [id, comes],
      [`cj${i + 1}`, rigOf(at(both, 0, 0, { scale: i ? (TALL.includes(name) ? 0.84 : 1) : HERO }), { idle: 'bounce' })],
    ]),
  ),
  ...Object.fromEntries(
    PAIRS.filter(([, id]) => [30, 36, 35].includes(id)).map(([, id, waits]) => [`ice${id}`, iceOn(waits)]),
  ),
  lemon: stack(at(sign(anybody, 116), 98, -24), sitter(at(lemon, 0, -34, { scale: 0.64 }), 'doubt')),
  leftovers: stack(
    at(sign(at(words('主人', 28), 0, -35), 74), 76, -24),
    sitter(cel(roundRect(-48, -56, 96, 56, 12), '#8BC98A', { inside: fill('M-60,-66H60V-42H-60z', '#5FA06A') }), 'cry'),
  ),
  chilli: living(onFeet(bottle('辣', { height: 90, colour: C.red })), {
    mood: 'smug',
    size: 0.8,
    at: 0.42,
    limbs: false,
  }),
  banner: card.plain(card.ground('rays', '#8FD0E8'), [waiting(noodles, '接人', 'happy'), 112, 222, { scale: 1.3 }]),

  /** Behind the door they are in each other's arms; the last one is fetched by hand. */
  night: ownScreen(
    '#5A5C9C',
    line(
      [480, 560, 640, 720, 800, 880, 960, 1040].map((y) => path`M0,${y}H1000`).join('') +
        [200, 320, 440, 560, 680, 800].map((x) => path`M${x},400V1100`).join(''),
      '#6A6DB0',
      4,
    ),
    cel(roundRect(40, 440, 560, 760, 30), '#DCEBF5'),
    fill('M70,472H566V1170H70z', '#FFF9D8'),
    line('M70,860H566', '#8CC4DA', 12),
    line('M70,660H566', '#8CC4DA', 10),
    (
      [
        ['pijiu', 198, 656, 0.9],
        ['niupai', 332, 656, 0.9],
        ['boluobao', 470, 656, 0.9],
        ['jiaozi', 196, 854, 0.94],
        ['xigua', 478, 854, 0.94],
        ['paomian', 334, 854, 1.2],
      ] as const
    ).map(([name, x, y, scale]) => at(together(name) ?? stack(), x, y, { scale })),
    cel('M600,450L690,410V1240L600,1190z', '#F3FAFD', { inside: fill('M600,440H616V1200H600z', '#BFD9E6') }),
    cel(roundRect(716, 500, 190, 190, 8), '#2F3370', { inside: fill(ellipse(800, 570, 34), '#FFE9A8') }),
  ),
  table: stack(
    cel('M-20,0H1020V160H-20z', '#E8A86A'),
    cel('M-20,160H1020V400H-20z', '#B5713F', { inside: line('M0,190H1000', '#8A5230', 6) }),
  ),
  grandma: halfHidden(live('grandma', { mood: 'happy', look: -1, armsDo: [{ to: [-104, 214] }, 'hips'] }), 60),
  boy: halfHidden(
    live('chengGuo', {
      mood: 'sick',
      look: -1,
      tilt: -8,
      armsDo: [{ to: [-84, 92] }, undefined],
      wears: ['redNose', ['scarf', C.red]],
      bears: { face: prop('thermometer', 66, { x: 4, y: 44, turn: 40, line: 3.5 }) },
    }),
    60,
  ),
  cupBack,
  cupFront,
  bather1: rigOf(living(onFeet(prop('honey-pot', 150)), { mood: 'love', size: 0.5, at: 0.62, limbs: false }), {
    idle: 'sway',
  }),
  bather2: rigOf(living(at(lemon, 0, -46, { scale: 1.1 }), { mood: 'love', size: 0.62, limbs: false }), {
    idle: 'sway',
  }),
  steam: stack(
    [-22, 22].map((x) => {
      // One path is stroked twice, 17 wide in blue and 10 wide in white, which leaves a rim of 3.5
      // on either side. The t command mirrors the first bend, so the wisp swings left, then right,
      // over a height of 76.
      const wisp = path`M${x},0q-14,-20 0,-38t0,-38`;
      return stack(line(wisp, '#A9C9DC', 17), line(wisp, '#FFFFFF', 10));
    }),
  ),
});
