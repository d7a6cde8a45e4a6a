/** Seen from the screen into the hall, on a freezing night: whoever has passed sits in the seventh row and steams a little. */
import {
  at,
  bottle,
  bust,
  C,
  card,
  cel,
  clipTo,
  crowd,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  frozen,
  groundShadow,
  guest,
  INK,
  LOOKS,
  ladle,
  line,
  live,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  potLid,
  prop,
  rod,
  roundRect,
  row,
  shade,
  springOnion,
  stack,
  steaming,
  thermos,
  tofu,
  words,
} from '../../../../kit/index.ts';

/** Who wants to see the film, in the order of their coats. */
const GUESTS: readonly PersonOptions[] = [
  LOOKS.chengNuo,
  { ...LOOKS.xuKe, colour: '#E8A05C' },
  { ...LOOKS.chengGuo, colour: '#3FA7D6' },
  { ...LOOKS.yanLi, colour: '#35BDB2' },
  { ...LOOKS.grandpa, colour: '#7A8FB5' },
  { ...LOOKS.rider, colour: '#9B78F0' },
  { ...LOOKS.landlady, colour: '#5CC94C' },
].map((look) => ({ ...look, outfit: 'coat' as const }));
/**
 * Each seat takes up width but is drawn 8 narrower, which leaves a gap. A negative start lets a
 * row run off both edges: width 108, ten seats and -46 reach from -42 to 1030.
 */
const seats = (y: number, width: number, count: number, colour: string, from = 0) =>
  Array.from({ length: count }, (_, i) =>
    cel(roundRect(from + i * width + 4, y, width - 8, width * 1.3, width * 0.28), colour, {
      line: 5,
      shade: shade(colour, 0.25),
    }),
  );
/**
 * Two strokes of steam rising 26 from the origin; hall places one above each guest who has got in,
 * as a hint at what is under the coats.
 */
const wisp = line('M-10,0q-10,-14 0,-26M8,-2q-10,-14 0,-26', '#FFFFFF', 5, { opacity: 0.85 });
/**
 * One height ties the row together: guests at 300, their steam at 170 and the sign 7排 at 348 are
 * derived from it. The seats are drawn after the guests and so hide them from the chest down.
 */
const ROW7 = 286;
/** The house has had trouble before. */
const forbidden = stack(
  rod('M0,0V-120', '#B9B4C8', 9),
  cel(ellipse(0, 0, 44, 10), '#8A84A0'),
  cel(roundRect(-76, -282, 152, 172, 12), '#FFF6E3'),
  prop('pot-of-food', 92, { y: -212 }),
  line(path`${ellipse(0, -212, 54)}M-38,-250L38,-174`, '#E0353F', 11),
  at(words('禁带火锅', 32, { colour: '#D9353F' }), 0, -134),
);
/** So many of them sit there already. */
const hall = (seated: number) =>
  ownScene(
    fill('M0,0H1000V780H0z', '#2F2558'),
    fill('M0,0H1000V230H0z', '#3A2E6A'),
    cel(roundRect(762, 62, 106, 58, 6), '#FFE9A0'),
    at(words('放映', 32), 815, 92),
    fill('M815,90L-200,780H1300z', '#FFF3C8', { opacity: 0.09 }),
    // Whoever sits in the last row has smelled it already.
    crowd(4, 3).map((look, i) =>
      at(
        bust({ ...look, mood: i % 2 ? 'love' : 'doubt', look: i < 2 ? 1 : -1 }, 60),
        [206, 290, 710, 794][i] ?? 0,
        214,
        {
          scale: 0.42,
        },
      ),
    ),
    seats(200, 84, 12, '#6E2A4E', -4),
    GUESTS.slice(0, seated).map((look, i) =>
      stack(
        at(bust({ ...look, mood: i % 2 ? 'smug' : 'happy', look: 0 }, 60), 176 + i * 108, ROW7 + 14, { scale: 0.52 }),
        at(wisp, 176 + i * 108, ROW7 - 116),
      ),
    ),
    seats(ROW7, 108, 10, '#8E3358', -46),
    at(stack(cel(roundRect(-30, -16, 60, 32, 6), '#FFF6E3', { line: 3.5 }), words('7排', 24)), 500, ROW7 + 62),
    seats(392, 132, 8, '#A83C62', -28),
    cel('M-20,540H1020V800H-20z', '#57407A', { inside: fill('M340,540H660L800,800H200z', '#C8465E') }),
    at(forbidden, 206, 640),
  );
/** Her torch finds a belly, and the circle has a lid. */
const beam = fill('M0,0L-246,-78A78,82 0 1 0 -246,86z', '#FFF6C0', { opacity: 0.3 });
/**
 * Moving each pair up by 62 before the turn makes them fan out from the hand at -26, 0 and 26
 * degrees, and not spin about their own middles.
 */
const bundle = stack([-26, 0, 26].map((turn) => at(prop('chopsticks', 150, { y: -62 }), 0, 0, { turn })));
/** From every row a pair is handed down; the light falls on whoever has most of them. */
const feast = ownScreen(
  fill('M0,0H1000V1750H0z', '#2F2558'),
  seats(440, 112, 9, '#5C2446', -4),
  crowd(6, 3).map((look, i) =>
    at(
      person({
        ...look,
        mood: i % 2 ? 'happy' : 'laugh',
        shadow: false,
        armsDo: ['up', 'up'],
        holds: [prop('chopsticks', 110, { y: -40 }), prop('chopsticks', 110, { y: -40, flip: true })],
      }),
      [150, 262, 374, 626, 738, 850][i] ?? 0,
      850,
      { scale: 0.62 },
    ),
  ),
  seats(680, 130, 8, '#6E2A4E', -20),
  fill('M0,0H1000V1750H0z', '#2F2558', { opacity: 0.66 }),
  fill('M440,380H560L860,1750H140z', '#E58AB0', { opacity: 0.5 }),
);
/**
 * Held near its rim, so the hand seems to lie at the edge. The three table poses share it, in the
 * first hand or in the second.
 */
const bowl = cel('M-34,-16H34Q30,18 12,22H-12Q-30,18 -34,-16z', '#FFFFFF', {
  inside: line('M-34,-4H34', '#4FB3F0', 6),
});
/** Everything came along but chopsticks: a bowl under the chin, and what might do instead. */
const tries = (tool: Drawing): PersonOptions => ({
  armsDo: [{ to: [-30, 190] }, { to: [72, 196] }],
  holds: [bowl, tool],
});
/** Three are fishing already; what they do it with stands in the soup. */
const fishes: PersonOptions = { armsDo: [{ to: [-30, 190] }, { to: [130, 204] }], holds: [bowl, undefined] };
/**
 * The counterpart of fishes for those to the right of the pot: the bowl changes to the second hand
 * and the free arm reaches left. That hand stays empty, because the tools are drawn later in
 * fishing, over the pot.
 */
const fishesBack: PersonOptions = { armsDo: [{ to: [-76, 196] }, { to: [30, 190] }], holds: [undefined, bowl] };
/** All of them in the seventh row, and what they came for, on the table that came under a coat. */
const around = stack(
  seats(900, 150, 7, '#8E3358', -30),
  (
    [
      [3, { mood: 'doubt', look: 1, ...tries(prop('scissors', 120, { y: -46, turn: 180 })) }],
      [0, { mood: 'shock', look: 1, ...tries(at(ladle(150, 'skimmer'), 0, 20, { turn: 180 })) }],
      [1, { mood: 'love', ...fishes }],
      [5, { mood: 'dizzy', ...fishesBack }],
      [4, { mood: 'happy', look: -1, ...fishesBack }],
      [6, { mood: 'smug', look: -1, ...tries(prop('key', 100, { x: -10, y: -40 })) }],
    ] as const
  )
    .map(([who, does], i) =>
      at(
        person({ ...GUESTS[who], ...does, shadow: false }),
        [184, 270, 352, 648, 730, 816][i] ?? 0,
        1226 - (i % 2) * 24,
        { scale: 0.74 },
      ),
    )
    // What somebody holds up is seen before whoever sits to the right.
    .reverse(),
  cel('M120,1096H880L930,1320H70z', '#C98A4E', { inside: line('M500,1080V1330', '#8A5A3C', 9) }),
  cel('M70,1320H930V1350H70z', '#A86C38'),
);
/** The very pot that was a belly. */
const bubbling = steaming(
  stack(
    cel('M-178,-110H178Q190,-10 96,36H-96Q-190,-10 -178,-110z', '#5E6472', {
      inside: line('M-140,-60Q-142,-10 -104,14', '#8C93A3', 12),
    }),
    cel(ellipse(0, -112, 186, 46), '#4A4F5C'),
    cel(ellipse(0, -110, 170, 38), '#E8563A', {
      line: 3.5,
      inside: stack(
        [
          [-110, -112],
          [-40, -92],
          [40, -122],
          [110, -106],
          [0, -136],
        ].map(([x = 0, y = 0], i) =>
          cel(ellipse(x, y, 24, 13), ['#F3E3C4', '#7FB24F', '#D9A07A', '#FFFBEF', '#7FB24F'][i] ?? C.red, { line: 4 }),
        ),
      ),
    }),
    line('M-184,-84h-34v36h38M184,-84h34v36h-38', INK, 22),
    line('M-184,-84h-34v36h38M184,-84h34v36h-38', '#5E6472', 11),
  ),
);
/** What the three hold, as far as the soup lets one see. */
const fishing = stack(
  clipTo(
    stack(
      prop('toothbrush', 120, { x: -34, y: -166, turn: 135 }),
      prop('screwdriver', 120, { x: 78, y: -166, turn: 228 }),
      at(springOnion(150, 2), 160, -164, { turn: 24 }),
    ),
    roundRect(-240, -320, 480, 210, 0),
  ),
  [-36, 74, 138].map((x) => line(path`M${x - 22},-114Q${x},-100 ${x + 22},-114`, '#FFB08A', 5)),
  // Their arms reach over the table.
  [
    ['M-126,-222Q-84,-204 -34,-200', '#E8A05C'],
    ['M128,-246Q114,-212 86,-202', '#9B78F0'],
    ['M226,-226Q212,-204 188,-200', '#7A8FB5'],
  ].map(([way = '', sleeve = C.red]) => rod(way, sleeve, 24, { line: 4.5 })),
  [
    [-31, '#FBCBA6'],
    [82, '#C98F66'],
    [184, '#FBCBA6'],
  ].map(([x, skin]) => cel(ellipse(Number(x), -200, 18), String(skin), { line: 5 })),
);
/**
 * The loose picture of 29, a head cut open. On the coat the same id is a bulge with a leaf
 * sticking out.
 */
const cabbageHead = stack(
  cel('M-34,40Q-58,-30 -30,-52Q0,-70 30,-52Q58,-30 34,40Q0,56 -34,40z', '#8FCB6A'),
  cel('M-20,46Q-34,-6 -12,-30Q0,-40 12,-30Q34,-6 20,46Q0,54 -20,46z', '#F4FAE6', {
    line: 4,
    inside: line('M0,-26V50M-10,0L0,20L10,0', '#C8DDB0', 4),
  }),
);
/**
 * Flipped so that it shines the way the inspector looks, to the left, where the guest stands.
 */
const torch = prop('flashlight', 70, { flip: true });
/**
 * One entry for each guest, in the order of GUESTS, since the index becomes piao0 to piao6. The
 * first hand always gives the light, and the pair supplies the mood and the other arm. Without as
 * const these words would widen to string and no longer fit PersonOptions.
 */
const CHECKS: readonly PersonOptions[] = (
  [
    ['doubt', 'hips'],
    ['smug', 'think'],
    ['doubt', 'hips'],
    ['calm', 'think'],
    ['shock', 'cheeks'],
    ['angry', 'scold'],
    ['dizzy', 'hips'],
  ] as const
).map(([mood, arm]) => ({ mood, armsDo: ['give', arm], holds: [torch, undefined] }));
/**
 * Something round under a brown coat, a little flatter than wide: a radius of 46 gives a height of
 * 39.56. Whatever gives it away is stacked on top and may stick out beyond the edge.
 */
const bulge = (r: number, on: Drawing) =>
  stack(cel(ellipse(0, 0, r, r * 0.86), '#C9654A', { inside: line('M0,-80V80', '#9A4632', 5) }), on);
/**
 * The steam begins at -46, just above the bulge, whose top is at -39.56. When 25 and 29 are both
 * on, index.ts turns this look off together with the cabbage and shows fat.
 */
const pot_ = bulge(46, line('M-14,-46q-8,-12 0,-22M12,-46q-8,-12 0,-22', '#FFFFFF', 6));
/**
 * The leaf is centred at (24, -50), close to the edge of the bulge there, so about half of it
 * peeps out.
 */
const cabbage = bulge(60, stack(prop('leafy-green', 40, { x: 24, y: -50, turn: 20 })));
/**
 * The same path is drawn twice, dark at 14 and light at 8, which leaves an outline of 3 on either
 * side. An edit to the strands has to go into both strings.
 */
const noodle = stack(
  line('M-40,-8Q0,20 40,-8M-40,2Q0,32 40,2M-14,14q-8,40 -2,70M-2,16q-6,40 2,74M10,16q-4,40 4,66', '#3D2436', 14),
  line('M-40,-8Q0,20 40,-8M-40,2Q0,32 40,2M-14,14q-8,40 -2,70M-2,16q-6,40 2,74M10,16q-4,40 4,66', '#F3EEF8', 8),
);
/**
 * Five holes lie on a circle of radius 8, 72 degrees apart, the first at (8, 0). With their own
 * 2.6 they reach 10.6 and stay within the slice of 15. Joined into one string, they are filled as
 * a single path.
 */
const lotusRoot = stack(
  cel(ellipse(0, 0, 15), '#F7E8D4', { line: 3.5 }),
  fill(
    [0, 72, 144, 216, 288]
      .map((a) => ellipse(Math.cos((a * Math.PI) / 180) * 8, Math.sin((a * Math.PI) / 180) * 8, 2.6))
      .join(''),
    '#8A5A3C',
  ),
);
/**
 * Slices 30 across at steps of 34 leave 4 between them, before outlines, so they read as a row of
 * coat buttons and not as one chain.
 */
const buttons = stack([0, 34, 68].map((y) => at(lotusRoot, 0, y)));
/**
 * Three below and two above, the upper ones drawn later so that they rest on the others. The loose
 * picture puts the same heap on a plate, a little larger.
 */
const balls = stack(
  [
    [-20, 6],
    [0, 12],
    [20, 6],
    [-10, -8],
    [10, -8],
  ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 12), '#D9A07A', { line: 3.5 })),
);
/**
 * A cap 148 wide without a stalk, made to sit on the hair like a hat. Loose, id 10 is an ordinary
 * mushroom. The three spots are strings joined into one path.
 */
const mushroom = stack(
  cel('M-74,0C-80,-70 80,-70 74,0Q0,24 -74,0z', '#B5713F', {
    inside: fill(ellipse(-30, -26, 10) + ellipse(16, -34, 12) + ellipse(44, -12, 8), '#E8C08A'),
  }),
);
/**
 * The middle egg sits at -6 and the outer two at 4, and with 18 between centres and a half-width
 * of 10 they overlap by 2, like eggs crowded in a pocket.
 */
const quail = stack(
  [-18, 0, 18].map((x, i) =>
    cel(ellipse(x, i % 2 ? -6 : 4, 10, 13), '#F3E3C4', {
      line: 3.5,
      inside: fill(ellipse(x - 3, 0, 2.5) + ellipse(x + 3, -6, 2), '#8A5A3C'),
    }),
  ),
);
/**
 * A slice of meat hangs out below the book as if it were a marker. What lies loose under id 12 is
 * a plate of such slices.
 */
const meatBook = stack(
  prop('closed-book', 66),
  cel('M-20,26Q0,44 34,28L30,44Q0,58 -22,42z', '#F0808E', { inside: line('M-14,36Q0,46 28,36', '#FFFFFF', 4) }),
);
/**
 * The rows mix numbers and strings, so TypeScript gives both elements the union type; Number and
 * String narrow them again without changing a value. The bowls come after the tray and stand on
 * it.
 */
const dips = stack(
  cel(roundRect(-46, 2, 92, 14, 6), '#C98A4E', { line: 3.5 }),
  [
    [-24, C.red],
    [0, '#6B3F2A'],
    [24, C.green],
  ].map(([x, colour]) =>
    stack(
      cel(ellipse(Number(x), 0, 15, 10), '#FFFFFF', { line: 3.5 }),
      fill(ellipse(Number(x), -1, 9, 5), String(colour)),
    ),
  ),
);
/**
 * 湿巾 means wet wipes. The label is set last, or the packet would cover it.
 */
const wipes = stack(cel(roundRect(-28, -16, 56, 34, 6), '#8FDDF5'), at(words('湿巾', 20), 0, 1));
/**
 * Cut like a necktie, with a knot at the top and a blade widening to a rounded end at about 100.
 * Loose, the same id is a rolled strip, which does not suggest a tie.
 */
const kelp = cel('M-11,-6H11L8,10L16,90Q0,108 -14,90L-8,10z', '#4A6B3A', { inside: line('M0,10V90', '#6F9A5A', 4) });
/**
 * The string comes first and the lowest bulb last, so the bulb covers the gap between the two
 * above it and the plait looks tied.
 */
const garlics = stack(
  line('M0,-40V-20', '#8A5A3C', 5),
  [-12, 12].map((x) => prop('garlic', 34, { x })),
  prop('garlic', 34, { y: 24 }),
);
/** Shrimp paste, patted into shape. */
const shrimpHelmet = stack(
  cel('M-66,20C-70,-70 70,-70 66,20z', '#FFB7A0', {
    inside: fill(
      [
        [-30, -14],
        [4, -32],
        [34, -6],
        [-6, 4],
      ]
        .map(([x = 0, y = 0]) => ellipse(x, y, 6, 4))
        .join(''),
      '#F2765E',
    ),
  }),
  cel(roundRect(-76, 12, 152, 18, 9), '#FF9A80'),
  prop('shrimp', 50, { y: -46 }),
);
/**
 * The plate's middle is at y = 16, so food drawn around its own origin appears to lie on it, not
 * in it. The food has to follow the plate in the stack.
 */
const plate = (on: Drawing, colour = '#FFFFFF') =>
  stack(cel(ellipse(0, 16, 46, 20), colour, { line: 4, inside: line(ellipse(0, 14, 33, 12), '#C9D6EA', 4) }), on);
/** As it comes from the market: nobody would take it for something to wear. */
const FOOD = {
  4: stack(
    line(
      'M-34,-26Q-8,-4 -36,30M-24,-30Q0,-2 -22,32M-12,-32Q8,0 -8,34M0,-32Q12,0 6,34M12,-30Q18,0 20,32M24,-26Q26,0 34,28',
      INK,
      12,
    ),
    line(
      'M-34,-26Q-8,-4 -36,30M-24,-30Q0,-2 -22,32M-12,-32Q8,0 -8,34M0,-32Q12,0 6,34M12,-30Q18,0 20,32M24,-26Q26,0 34,28',
      '#F3EEF8',
      7,
    ),
    cel(roundRect(-22, -8, 50, 14, 4), C.red, { line: 4 }),
  ),
  5: stack(
    cel(ellipse(-22, 4, 34, 24), '#EBD3B4'),
    cel(ellipse(20, 4, 22, 26), '#F7E8D4', { line: 4 }),
    fill(
      [0, 72, 144, 216, 288]
        .map((a) => ellipse(20 + Math.cos((a * Math.PI) / 180) * 11, 4 + Math.sin((a * Math.PI) / 180) * 13, 4))
        .join(''),
      '#8A5A3C',
    ),
  ),
  7: frozen(tofu(50)),
  8: plate(at(balls, 0, 0, { scale: 1.1 })),
  10: prop('brown-mushroom', 60),
  12: plate(
    stack(
      [-24, -8, 8, 24].map((x) =>
        cel(path`M${x - 12},14Q${x - 6},-22 ${x + 14},-16Q${x + 16},6 ${x + 8},18z`, '#F0808E', {
          line: 4,
          inside: line(path`M${x - 4},10Q${x},-10 ${x + 8},-12`, '#FFFFFF', 4),
        }),
      ),
    ),
  ),
  17: stack(
    cel(ellipse(0, 0, 32, 30), '#4A6B3A', {
      inside: line('M0,0q10,-8 12,4t-18,12t-12,-20t26,-10t18,26', '#86B06E', 5),
    }),
    cel('M24,14L46,30L40,40L12,28z', '#4A6B3A', { line: 4 }),
  ),
  20: plate(stack(cel('M-34,12Q-34,-22 0,-24Q34,-22 34,12z', '#FFB7A0'), prop('shrimp', 34, { y: -14 }))),
  21: prop('spaghetti', 64),
  22: prop('steaming-bowl', 66),
  23: cel(ellipse(0, 0, 46, 27), '#6FAE5A', {
    inside: line('M-40,-8Q0,-22 40,-8M-44,4Q0,-6 44,4M-36,16Q0,10 36,16', '#A9D08A', 4),
  }),
};
/**
 * Two rows of lacing for each foot, at -24 and 24, with 14 between the rows. The loose picture of
 * 21 shows a dish of noodles instead, and the two meet only when it is worn.
 */
const laces = stack(
  [-24, 24].map((x) => rod(path`M${x - 12},-6q12,12 24,0M${x - 12},8q12,12 24,0`, '#FFE9A8', 6, { line: 2.5 })),
);
/**
 * Two flasks side by side stand for two soups in one hand; the second is recoloured so that they
 * can be told apart. Lying about, id 22 is a steaming bowl.
 */
const soups = row([thermos(76), thermos(76, { colour: C.blue })], 4);
/**
 * A dark curve of 34 under a green one of 25 leaves an outline of 4.5. The curve is bent to lie
 * round a neck, whereas the loose gourd is straight; its first two strings must stay alike.
 */
const gourd_ = stack(
  line('M-42,24Q-50,-24 0,-26T42,24', '#3D2436', 34),
  line('M-42,24Q-50,-24 0,-26T42,24', '#6FAE5A', 25),
  line('M-30,4Q-20,-16 0,-16', '#A9D08A', 5),
);
/**
 * Folded up like a case, with the fold down the middle and a grip that overlaps the upper edge, so
 * it can hang from a hand.
 */
const table_ = stack(
  cel(roundRect(-56, -40, 112, 74, 8), '#C98A4E', { inside: line('M0,-50V50', '#8A5A3C', 6) }),
  cel(roundRect(-14, -50, 28, 12, 4), '#8A5A3C', { line: 3.5 }),
);
/**
 * Each bowl sits 9 higher than the one before, with rims from 14 down to -40. They are drawn from
 * the bottom up, so the upper one covers part of the lower. Even ones are blue, which makes four
 * blue and three white.
 */
const bowls = stack(
  [0, 1, 2, 3, 4, 5, 6].map((i) =>
    cel(
      path`M-24,${14 - i * 9}H24Q20,${30 - i * 9} 8,${32 - i * 9}H-8Q-20,${30 - i * 9} -24,${14 - i * 9}z`,
      i % 2 ? '#FFFFFF' : C.blue,
      { line: 3.5 },
    ),
  ),
);
/**
 * Used as it is for the loose 28 and again inside pocketed for the worn one, so its height of 64
 * must leave something above the pocket's edge at y = 6.
 */
const cake = stack(cel(roundRect(-17, -32, 34, 64, 8), '#FFFBEF'), fill(roundRect(-11, -22, 22, 40, 3), '#F3E3C4'));
/**
 * Spread first into the seven dressed guests, with mood and colour after it. Those colours repeat
 * the ones in GUESTS by hand, and a guest should keep the same coat in the seventh row and at the
 * table.
 */
const COAT = { outfit: 'coat' } as const;
/** It looks out of a pocket of the green coat. */
const pocketed = (thing: Drawing, y: number) =>
  stack(
    thing,
    cel(path`M-23,${y}H23V${y + 30}Q0,${y + 40} -23,${y + 30}z`, '#5CC94C', {
      line: 4,
      inside: line(path`M-19,${y + 8}H19`, '#3F9A3A', 4),
    }),
  );
/** Pot and cabbage under one coat: nobody searches that. */
const belly = cel('M-84,-6C-86,-70 86,-70 84,-6C84,62 40,78 0,78C-40,78 -84,62 -84,-6z', '#C8684A', {
  inside: line('M0,-60V84M-50,-30Q-60,10 -40,44', '#A04E36', 5),
});

/**
 * The index joins the pictures: p3 is checked by piao3 before bg3, where the guests 0 to 2 already
 * sit. The first hall is therefore empty and the last one holds six. FOOD and the four loose
 * things after it come later than the dressUp results, so if a number occurs in both, the loose
 * picture is the one kept. In p0 the part fat has a name and no number, since it is no thing of
 * its own but the look that index.ts shows for 25 and 29 together. Bubbling puts the fishing tools
 * over the pot, so their ends seem to dip into the soup.
 */
export default pictures('f23473', {
  ...Object.fromEntries(GUESTS.map((_, i) => [`bg${i}`, hall(i)])),
  beam,
  feast,
  around,
  bubbling: stack(bubbling, fishing),
  leek: at(springOnion(190, 3), 0, 0, { turn: 26 }),
  popcorn: stack(at(groundShadow(84, 18), 0, 44), prop('popcorn', 96)),
  cola: stack(at(groundShadow(70, 16), 0, 42), prop('cup-with-straw', 90)),

  ...Object.fromEntries(
    CHECKS.map((look, i) => [`piao${i}`, guest('检票员', { sex: 'f', hair: 'bun', as: 'doorman', look: -1, ...look })]),
  ),
  ...dressUp(
    'p0',
    'chengNuo',
    {
      ...COAT,
      mood: 'shy',
      look: 1,
      armsDo: ['hips', undefined],
    },
    {
      25: ['belly', pot_],
      29: ['belly', cabbage],
      fat: ['belly', belly],
      1: ['hair', at(potLid(116), 0, 4)],
      2: ['rightHand', ladle(96, 'skimmer')],
      3: ['lap', at(stack(cel(roundRect(-18, -24, 36, 44, 5), C.red), prop('hot-pepper', 24)), 25, 36)],
    },
  ),
  ...dressUp(
    'p1',
    'xuKe',
    { ...COAT, colour: '#E8A05C', mood: 'smug', look: 1 },
    {
      4: ['neck', at(noodle, 0, 6)],
      5: ['chest', at(buttons, 0, 14)],
      6: ['pocket', prop('herb', 40)],
      7: ['leftHand', stack(frozen(tofu(50)), line('M-20,-26q20,-26 40,0', '#8A5A3C', 6))],
    },
  ),
  ...dressUp(
    'p2',
    'chengGuo',
    { ...COAT, colour: '#3FA7D6', mood: 'happy', look: 1 },
    {
      8: ['leftHand', balls],
      9: ['rightHand', prop('ear-of-corn', 70)],
      10: ['hair', at(mushroom, 0, 16)],
      11: ['pocket', quail],
    },
  ),
  ...dressUp(
    'p3',
    'yanLi',
    { ...COAT, colour: '#35BDB2', mood: 'calm', look: 1 },
    { 12: ['leftHand', meatBook], 13: ['rightHand', dips], 14: ['bib', '#FFC3D6'], 15: ['pocket', wipes] },
  ),
  ...dressUp(
    'p4',
    'grandpa',
    { ...COAT, colour: '#7A8FB5', mood: 'happy', look: 1 },
    {
      16: ['leftHand', at(springOnion(170, 2), 0, 30)],
      17: ['neck', at(kelp, 0, 14)],
      18: ['belly', at(garlics, 30, 6)],
      19: ['rightHand', prop('potato', 48)],
    },
  ),
  ...dressUp(
    'p5',
    'rider',
    { ...COAT, colour: '#9B78F0', wears: [], mood: 'shock', look: 1, beams: 'smug' },
    {
      20: ['hair', at(shrimpHelmet, 0, 10)],
      21: ['feet', laces],
      22: ['leftHand', at(soups, 0, 26)],
      23: ['neck', at(gourd_, 0, -4)],
    },
  ),
  ...dressUp(
    'p6',
    'landlady',
    { ...COAT, colour: '#5CC94C', mood: 'smug', look: 1 },
    {
      24: ['leftHand', at(table_, -10, 36)],
      26: ['rightHand', at(bowls, 6, -10)],
      27: ['pocket', at(pocketed(bottle('梅', { height: 62, colour: '#7A2A4A' }), 4), 14, 4)],
      28: ['chest', at(pocketed(cake, 6), -22, 26)],
    },
  ),
  ...FOOD,
  25: prop('pot-of-food', 84),
  27: bottle('梅', { height: 62, colour: '#7A2A4A' }),
  28: cake,
  29: cabbageHead,
  /** He has waited for this night. */
  back: guest('后排', {
    outfit: 'tee',
    colour: C.yellow,
    hair: 'crew',
    wears: ['glasses'],
    mood: 'smug',
    armsDo: ['up', 'up'],
    holds: [bundle, at(bundle, 0, 0, { flip: true })],
  }),
  guo: live('chengGuo', {
    outfit: 'coat',
    colour: '#3FA7D6',
    mood: 'laugh',
    look: 1,
    armsDo: ['hips', 'up'],
    holds: [undefined, prop('pencil', 110, { y: -46, turn: 90 })],
  }),
  /** She has given up, and is hungry. */
  checker: guest('检票员', {
    sex: 'f',
    hair: 'bun',
    as: 'doorman',
    look: -1,
    mood: 'shy',
    wears: [['peaked', '#B8304E']],
    bears: {
      chest: cel('M-34,-22H34L28,46H-28z', '#FFFFFF', {
        line: 4,
        inside: line('M-40,-6H40M-40,14H40M-40,34H40M-16,-30V50M4,-30V50M24,-30V50', '#F28A96', 5),
      }),
    },
    armsDo: ['up', 'hips'],
    holds: [prop('flashlight', 96, { y: -20 }), undefined],
  }),
  banner: card.plain(
    '#5A2F4A',
    [person({ ...LOOKS.grandpa, outfit: 'coat', mood: 'happy', shadow: false }), 128, 404, { scale: 0.98 }],
    [springOnion(150, 3), 226, 84, { turn: 16 }],
    [steaming(prop('pot-of-food', 74)), 46, 132],
  ),
});
