/** Two ginkgo trees on both sides of a village road, in the last week of their gold. */
import {
  at,
  basin,
  C,
  card,
  cel,
  centred,
  creature,
  ellipse,
  fill,
  groundShadow,
  guest,
  headOf,
  line,
  living,
  type Mood,
  ownScene,
  ownScreen,
  type PersonOptions,
  pictures,
  prop,
  rod,
  roundRect,
  stack,
  suona,
  words,
} from '../../../../kit/index.ts';

/**
 * The autumn crown; GREEN is its spring counterpart. Fans have lighter colours of their own, so
 * leaves laid on a crown stay visible.
 */
const GOLD = '#F7C53A';
const GREEN = '#7CC65A';
/**
 * Passed down from ginkgo and road to the crown, the fans and the ground. The colour choices test
 * for 'autumn' and otherwise take spring, so a third season would be drawn as spring without an
 * error there.
 */
type Season = 'autumn' | 'spring';
/**
 * Joins circles, given as [x, y, radius], into a single path string, so cel gets one shape for the
 * whole clump.
 */
const blob = (places: readonly (readonly [number, number, number])[]) =>
  places.map(([x, y, r]) => ellipse(x, y, r)).join('');
/** The fan that no other tree has. Origin at the end of its stalk. */
const fan = (season: Season) => {
  const [leaf, veins] = season === 'autumn' ? ['#FFE07A', '#DE9A22'] : ['#B9DE5E', '#86BC3E'];
  // Drawn pointing up, to about y -106, and 116 wide. With the stalk's end as origin, a turn
  // swings the leaf around it: ginkgo places three at one point, turned 30, 78 and 126, and they
  // open out from there.
  return cel('M-4,0L-6,-26L-58,-66Q-54,-106 -8,-104L0,-78L8,-104Q54,-106 58,-66L6,-26L4,0z', leaf, {
    inside: line('M0,-24L-38,-78M0,-24L-16,-96M0,-24L16,-96M0,-24L38,-78', veins, 4),
  });
};
/**
 * Five overlapping circles reach from y -166 to 130. ginkgo sets them at (24, -420), so the lowest
 * edge is at -290 and covers the trunk's top at -330; 24 is also the middle of that top, which
 * runs from -22 to 70. The inner rows are x, y and turn; the zero defaults serve the type checker,
 * as each row has three numbers.
 */
const crownOf = (season: Season) =>
  cel(
    blob([
      [0, -50, 116],
      [-96, -6, 84],
      [96, -6, 84],
      [-50, 60, 70],
      [50, 60, 70],
    ]),
    season === 'autumn' ? GOLD : GREEN,
    {
      inside: stack(
        [
          [-70, -96, -30],
          [60, -112, 24],
          [-134, 16, -60],
          [134, -6, 50],
          [-30, 120, 160],
          [74, 100, 130],
        ].map(([x = 0, y = 0, turn]) => at(fan(season), x, y, { turn, scale: 0.32 })),
      ),
    },
  );
const BARK = '#9A6B48';
/** Leans to the right, and reaches over the road with one branch, leaves for fingers. Origin at the foot. */
const ginkgo = (season: Season, mood: 'shy' | 'love' | 'happy' | 'smug') =>
  stack(
    cel('M20,-296Q110,-322 206,-300Q218,-290 204,-284Q110,-284 40,-238z', BARK, { shift: [0, -8] }),
    [30, 78, 126].map((turn) => at(fan(season), 200, -292, { turn, scale: 0.3 })),
    cel('M-62,0C-34,-70 -40,-180 -22,-330H70C44,-200 46,-80 74,0L100,14H-90z', BARK, {
      inside: line('M-16,-40v-110M14,-100v-100M-6,-210v-60M34,-60v-70', '#7A5236', 6),
    }),
    at(living(crownOf(season), { mood, size: 0.4, limbs: false, at: 0.6 }), 24, -420),
  );
/** The road runs away between the two, from the player to the hills; everything lies below y 0, the hills' foot. */
const road = (season: Season) =>
  stack(
    fill('M0,-40Q180,-150 400,-70Q620,-170 1000,-50V1000H0z', season === 'autumn' ? '#B9B36A' : '#8FD08A'),
    fill('M0,0Q500,-26 1000,0V1000H0z', season === 'autumn' ? '#E9B84A' : '#A8DC74'),
    cel('M462,-8L140,900H860L538,-8z', season === 'autumn' ? '#C9B6A4' : '#CFC3B6', { shift: [-10, 0] }),
    [30, 90, 180, 310, 480].map((y, i) => fill(roundRect(500 - 3 - i * 2, y, 6 + i * 4, 26 + i * 16, 3), '#FFFFFF')),
    Array.from({ length: 46 }, (_, i) =>
      at(
        season === 'autumn'
          ? fill('M0,0Q-14,-12 -10,-18Q0,-22 10,-18Q14,-12 0,0z', i % 2 ? '#FFDC5E' : '#DE9A22')
          : i % 3
            ? line('M-8,0L-4,-12M0,0V-16M8,0L4,-12', '#6DB552', 4)
            : prop('blossom', 22),
        20 + ((i * 167) % 960),
        40 + ((i * 71) % 400),
        { turn: season === 'autumn' ? i * 47 : 0 },
      ),
    ),
  );
/**
 * Opaque, so it has to be the first layer. Its height of 1750 is for the closing screen; there the
 * road starts at y 830 and reaches 1000 further down, to 1830, which leaves no strip of sky below.
 */
const sky = (colour: string) => fill(roundRect(0, 0, 1000, 1750, 0), colour);
/** The bus from the front. */
const busWith = (mood: Mood) =>
  stack(
    groundShadow(150, 16),
    [-44, 44].map((x) => cel(roundRect(x - 13, -26, 26, 28, 6), '#4A3F5C')),
    cel(roundRect(-68, -160, 136, 146, 18), '#3DB4F2', { shade: '#2B93CC' }),
    cel(roundRect(-54, -128, 108, 66, 10), '#D9F3FF', { line: 4 }),
    at(centred(headOf({ hair: 'crew', mood, wears: ['police'] })), 20, -92, { scale: 0.36 }),
    cel(roundRect(-40, -152, 80, 20, 5), '#2F3F5F', { line: 3 }),
    at(words('进村', 15, { colour: '#FFCB3D' }), 0, -142),
    [-46, 46].map((x) => cel(ellipse(x, -40, 10), '#FFF0A8', { line: 4 })),
    cel(roundRect(-26, -46, 52, 14, 5), '#FFFFFF', { line: 3 }),
  );
/**
 * One picture for the whole pile, so the run of item 27 can roll it across with a single moveBy.
 * The colour is that of the pair in ripe.
 */
const nuts = stack(
  [
    [-50, 0],
    [-26, 8],
    [0, -4],
    [22, 10],
    [46, 2],
    [-8, 16],
  ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 12, 10), '#FFE9B0', { line: 3.5 })),
);
/** Two on one stalk, as she bears them. */
const ripe = stack(
  rod('M0,-26V0M0,0L-13,20M0,0L13,20', '#8FB04A', 4, { line: 3 }),
  [-15, 15].map((x) => cel(ellipse(x, 30, 14, 15), '#FFE9B0', { line: 4 })),
);
const gown = cel('M-44,-100H44L40,-40L92,100Q0,122 -92,100L-40,-40z', '#D8303F', {
  inside: stack(line('M-110,84Q0,106 110,84', C.yellow, 8), line('M0,-110V120', '#F2C14E', 5)),
});
const suit = cel('M-46,-100H46L58,96H-58z', '#3F4A7D', {
  inside: stack(fill('M-14,-104H14L0,-30z', '#FFFFFF'), fill(ellipse(0, 4, 6) + ellipse(0, 44, 6), '#FFD25A')),
});
/**
 * The gown's red with the same yellow band, so the two read as a set. It is 216 wide; scene.ts
 * scales it by 1.5 to 324, the width of the crown there, 360 * 0.9.
 */
const veil = cel('M-92,-70Q0,-112 92,-70L108,52Q0,76 -108,52z', '#D8303F', {
  inside: line('M-112,40Q0,64 112,40', C.yellow, 8),
});
/**
 * The brim goes first, so the head part covers its middle. In the scene the hat lands at (258,
 * 138), almost where the bird sits at (254, 136); the run of item 30 moves the bird away.
 */
const straw = stack(
  cel(ellipse(0, 22, 96, 20), '#F2CF7A'),
  cel('M-52,20Q-50,-44 0,-46T52,20z', '#F2CF7A', { inside: line('M-60,8H60', C.red, 14) }),
);
/** A wild chrysanthemum: many narrow petals. */
const daisy = stack(
  Array.from({ length: 12 }, (_, i) =>
    at(cel(ellipse(0, -17, 4.5, 10), '#E9DBFF', { line: 2.5 }), 0, 0, { turn: i * 30 }),
  ),
  cel(ellipse(0, 0, 9), C.yellow, { line: 2.5 }),
);
/**
 * Tails first, then the petals over their upper ends, then the centre. It is item 29, the knot of
 * the garland below and part of the banner, so a change shows in three places.
 */
const rosette = stack(
  cel('M-14,18L-26,74L-4,62zM14,18L26,74L4,62z', '#B8243A'),
  cel(
    blob([
      [0, -22, 17],
      [20, -8, 17],
      [12, 16, 17],
      [-12, 16, 17],
      [-20, -8, 17],
    ]),
    '#E8303F',
  ),
  fill(ellipse(0, 0, 9), C.yellow),
);
/**
 * The cord is 380 wide. Hung at x 500 it runs from 310 to 690, across the road column (350 to 650)
 * and 40 into either side. The rosette on top hides where the two halves meet.
 */
const ball = stack(
  rod('M-190,-36Q-90,20 0,0Q90,20 190,-36', '#E8303F', 8, { line: 3.5 }),
  at(rosette, 0, 0, { scale: 1.1 }),
);
/**
 * The lower edge is four scallops of 52 each, and the folds stand at the notches between them,
 * -52, 0 and 52; change one and the other must follow.
 */
const doorway = stack(
  cel('M-104,-70H104V70Q80,92 52,70Q26,92 0,70Q-26,92 -52,70Q-80,92 -104,70z', '#C0283A', {
    inside: line('M-52,-80V74M0,-80V74M52,-80V74', '#97203A', 5),
  }),
);
/**
 * Four rows of two cobs, which flatMap makes into one flat list. The turn is x * 2 + i, so the two
 * lean apart and the row number tips them a little: -26 and 26 at the top, -23 and 29 at the
 * bottom.
 */
const maize = stack(
  line('M0,-66V60', '#8A5A3C', 4),
  [-44, -16, 12, 40].flatMap((y, i) => [-13, 13].map((x) => prop('ear-of-corn', 38, { x, y, turn: x * 2 + i }))),
);
/**
 * The child has it on in autumn. In the closing picture kid2 goes without, and the sapling wears a
 * cap in the same red.
 */
const CAP = ['cap', C.red] as const;
/** As round and green as its parents, in somebody's cap; it has been planted, and not long ago. */
const sapling = stack(
  groundShadow(170, 20),
  rod('M-6,-76Q-56,-84 -84,-124M6,-76Q56,-84 84,-124', BARK, 10, { line: 4 }),
  [-1, 1].flatMap((side) =>
    [30, 78].map((turn) => at(fan('spring'), side * 84, -120, { turn: side * turn, scale: 0.34 })),
  ),
  at(prop('baby-bottle', 76), 98, -158, { turn: 14 }),
  cel('M-18,0C-10,-30 -12,-60 -10,-130H10C12,-60 10,-30 18,0z', BARK),
  at(living(crownOf('spring'), { mood: 'laugh', size: 0.6, limbs: false, at: 0.6 }), 0, -190, { scale: 0.62 }),
  at(
    stack(
      cel('M-52,0C-50,-64 50,-64 52,0Q0,-16 -52,0z', C.red),
      cel('M-56,2Q0,-24 56,2Q84,6 88,18Q40,8 -56,2z', '#D8303F'),
    ),
    -4,
    -250,
    { turn: -8, scale: 1.15 },
  ),
  cel('M-86,8Q-62,-30 -20,-24Q30,-36 60,-16Q82,-8 90,8Q0,22 -86,8z', '#8A5A3C', {
    inside: line('M-50,-6h20M-4,-12h24M40,-2h20', '#6B4430', 5),
  }),
);
/** Nobody was it: hands behind the back, and a little tune. */
const innocentLook = (look: PersonOptions, d: number): PersonOptions => ({
  ...look,
  look: d,
  tilt: d * 8,
  face: { eyes: 'open', mouth: 'o', lift: 8 },
  armsDo: [
    { to: [-20, 150], goes: 'behind' },
    { to: [20, 150], goes: 'behind' },
  ],
});
const AUNT = { sex: 'f', hair: 'curly', outfit: 'qipao' } as const;
/**
 * Shared by kid and kid2, so the child is the same one in autumn and in spring; mood, pose and cap
 * are added where each is drawn.
 */
const KID = { age: 'child', hair: 'tuft', outfit: 'flowered' } as const;
const OLD = { age: 'old', hair: 'bald', outfit: 'tang', wears: ['goatee'] } as const;

/**
 * Numeric keys are the items of index.ts and have to match the places in scene.ts; named keys are
 * what the figures there ask for. The trees she and he come from the same function, he mirrored.
 * They differ in mood and in the three pairs of nuts on her, which carry the clue; without those
 * little but a look would tell them apart. On the banner the shy tree is on the left, the reverse
 * of the scene.
 */
export default pictures('f23699', {
  bg: ownScene(sky('#FFD9A8'), fill(ellipse(500, 330, 90), '#FFB45E'), at(road('autumn'), 0, 370)),
  // The bold one is the bride: only what lies under them tells.
  she: stack(
    ginkgo('autumn', 'love'),
    [-50, 122, 78].map((x, i) => at(ripe, x, [-350, -372, -518][i] ?? 0)),
  ),
  he: at(ginkgo('autumn', 'shy'), 0, 0, { flip: true }),
  // It has found out who is the bride.
  bird: prop('bird', 92, { flip: true, turn: 24 }),
  nuts,
  peeks: stack(
    [-34, 34].map((x) => at(fill('M0,20C-36,-6 -20,-32 0,-14C20,-32 36,-6 0,20z', '#FF7F92'), x, -16)),
    fill('M-24,20H24Q18,46 0,46T-24,20z', '#FF7F92'),
  ),
  bus: busWith('calm'),
  aunt: guest('司仪大婶', {
    ...AUNT,
    mood: 'laugh',
    look: -1,
    armsDo: ['wave', 'hold'],
    holds: [undefined, prop('microphone', 54)],
  }),
  kid: guest('娃娃', { ...KID, mood: 'laugh', side: 'right', pose: 'run', wears: [CAP] }),
  old: guest('大爷', { ...OLD, mood: 'happy', pose: 'play' }),
  next: ownScreen(
    sky('#BFEAFB'),
    at(road('spring'), 0, 830),
    fill(ellipse(500, 980, 330, 300), '#FFF6B8', { opacity: 0.55 }),
    at(ginkgo('spring', 'love'), 190, 1210, { scale: 1.3 }),
    at(ginkgo('spring', 'shy'), 810, 1210, { flip: true, scale: 1.3 }),
  ),
  sapling: creature('小树', sapling),
  kid2: guest('娃娃', {
    ...innocentLook(KID, 1),
    bears: { face: fill(ellipse(-34, 20, 26, 18) + ellipse(34, 20, 26, 18), '#FF3F5C', { opacity: 0.6 }) },
  }),
  spade: prop('shovel', 230, { turn: -20 }),
  tune: prop('musical-notes', 60),
  27: gown,
  31: veil,
  21: stack(rod('M-30,20L22,-12', '#F2C14E', 4, { line: 2.5 }), at(daisy, 24, -14)),
  28: suit,
  30: straw,
  29: rosette,
  22: ball,
  32: doorway,
  24: stack(
    cel(roundRect(-42, -42, 84, 84, 6), '#FFF0C8', { inside: fill(roundRect(-36, -36, 72, 72, 4), '#E8303F') }),
    at(words('囍', 58, { colour: '#FFE07A' }), 0, 0),
  ),
  20: maize,
  // Still on its vine, and the vine on a twig.
  23: stack(
    line('M0,-20Q-10,-44 2,-70', '#5C9A40', 6),
    rod('M-34,-66Q0,-76 40,-70', BARK, 9, { line: 3.5 }),
    at(fan('autumn'), 36, -70, { turn: 70, scale: 0.24 }),
    prop('jack-o-lantern', 72),
  ),
  // A plank on four legs, as long as a family.
  25: stack(
    rod('M-62,4L-72,46M62,4L72,46', '#8A5A3C', 9, { line: 3.5 }),
    rod('M-50,4L-44,38M50,4L44,38', '#8A5A3C', 8, { line: 3.5 }),
    cel(roundRect(-88, -10, 176, 18, 6), '#C98A4E'),
  ),
  26: stack(
    basin(74, { colour: '#D9A066', rim: '#8A5A3C' }),
    [-18, 0, 18].map((x, i) => prop('candy', 32, { x, y: -22 - (i % 2) * 8 })),
  ),
  33: stack(
    cel(ellipse(-36, 34, 22), '#8A5A3C', { inside: line('M-60,34h50M-36,10v50', '#5A3A2C', 4) }),
    cel(roundRect(-70, 6, 140, 18, 6), '#C98A4E'),
    cel('M-48,4V-52Q0,-84 48,-52V4z', '#E8303F', { inside: fill('M-20,10V-34Q0,-48 20,-34V10z', '#97203A') }),
    cel('M-58,-50Q0,-92 58,-50L50,-42Q0,-72 -50,-42z', C.yellow),
  ),
  35: suona(86),
  banner: card.plain(
    card.ground('rays', '#FF9E6B'),
    [ginkgo('autumn', 'shy'), 62, 236, { scale: 0.4 }],
    [at(ginkgo('autumn', 'love'), 0, 0, { flip: true }), 240, 236, { scale: 0.4 }],
    [veil, 74, 34, { scale: 0.52 }],
    [rosette, 151, 120, { scale: 0.8 }],
  ),
});
