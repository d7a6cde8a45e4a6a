/** The yard of a children's home under the mountain: forty years of pickles under a bar of gold. */
import {
  asleep,
  at,
  awning,
  barrel,
  bed,
  books,
  bust,
  C,
  card,
  cel,
  changing,
  clock,
  crayoned,
  crock,
  type Drawing,
  drop,
  elderChair,
  ellipse,
  fill,
  glowing,
  goldBar,
  guest,
  head,
  hushing,
  INK,
  line,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  polygon,
  prop,
  put,
  roundRect,
  scene,
  stack,
  tree,
  WOOD,
  whistle,
  words,
} from '../../../../kit/index.ts';

/**
 * The ladder is stroked twice along one path, 12 in ink and 6 in yellow, so a rung added to one
 * line must be added to the other. The chute comes afterwards and its lip, from y = -156 to -132,
 * hides the upper ends of the posts at -150.
 */
const slide = stack(
  line('M-70,0V-150M-30,0V-150M-70,-40H-30M-70,-80H-30M-70,-120H-30', INK, 12),
  line('M-70,0V-150M-30,0V-150M-70,-40H-30M-70,-80H-30M-70,-120H-30', C.yellow, 6),
  cel('M-78,-156H-20Q10,-120 20,-70T96,-16V10H60Q10,0 -10,-66T-40,-132H-78z', '#4FC3F0', {
    inside: line('M-50,-146Q-10,-120 4,-66T90,-4', '#FFFFFF', 8),
  }),
  prop('sweat-droplets', 44, { x: 108, y: -40, line: 3 }),
);
/**
 * The ladder runs from the floor of the hut at y = -116 to the ground at 0, so the whole can be
 * set down by its foot. The roof begins at -186, 4 below the top of the walls, and closes the
 * seam. It serves thing 2 and, enlarged 1.5 times, the yard of the last scene; a change shows in
 * both.
 */
const treeHouse = stack(
  tree({ size: 1 }),
  cel(roundRect(-52, -190, 104, 74, 6), '#E9B878', { inside: line('M-54,-166H54M-54,-140H54', '#C08A4E', 4) }),
  cel(polygon([-66, -186], [0, -232], [66, -186]), '#E8455E'),
  cel(roundRect(-18, -166, 36, 50, 6), '#5A3A4C'),
  at(bust({ age: 'child', hair: 'twin', sex: 'f', mood: 'laugh' }, 20), 0, -128, { scale: 0.26 }),
  line('M40,-116V0M62,-116V0M40,-90H62M40,-60H62M40,-30H62', INK, 7),
);
/**
 * The wall itself is equally high either way, 104; the flag only picks the colours and adds the
 * giraffe and the measure. The marks climb by 24 from -16, so i = 3 is at -88, still below the
 * upper edge. When the flag is false, the stack receives false as an entry and draws nothing for
 * it.
 */
const wallOf = (tall: boolean) =>
  stack(
    cel(roundRect(-110, -104, 220, 104, 4), tall ? '#BFE8F7' : '#A9A6B4', {
      inside: line('M-110,-70H110M-110,-36H110', tall ? '#A0D6EA' : '#8F8B9C', 4),
    }),
    tall && [
      prop('giraffe', 150, { x: -30, y: -74 }),
      [0, 1, 2, 3].map((i) =>
        stack(
          line(path`M40,${-16 - i * 24}h34`, C.red, 5),
          cel(ellipse(88, -16 - i * 24, 8), [C.yellow, C.pink, C.teal, C.orange][i] ?? C.red, { line: 2.5 }),
        ),
      ),
    ],
  );
/**
 * Body and front window are common to both, so the bus keeps its outline while the rest is
 * exchanged. The old one stands on blocks that end at y = 0; the wheels have their centre at -14
 * and a radius of 22 and so reach 8 lower. Keep that in mind when placing it: the last scene uses
 * the form with wheels at 1.3.
 */
const bus = (library: boolean) =>
  stack(
    cel(roundRect(-110, -106, 220, 88, 14), library ? '#FFB52E' : '#BE8A68'),
    library
      ? stack(cel(roundRect(-96, -94, 150, 54, 4), '#7A4632'), at(books(136, 44), -21, -42))
      : [-76, -28, 20].map((x) => cel(roundRect(x - 18, -92, 38, 36, 5), '#6F7A8F', { line: 3 })),
    cel(roundRect(64, -92, 38, 44, 5), '#CFF3FF', { line: 3 }),
    library
      ? [-66, 66].map((x) =>
          stack(cel(ellipse(x, -14, 22), '#3A3550'), cel(ellipse(x, -14, 8), '#C9D3E2', { line: 3 })),
        )
      : [
          at(cel(roundRect(-24, -18, 48, 18, 3), '#8F7A6A'), -66, 0),
          at(cel(roundRect(-24, -18, 48, 18, 3), '#8F7A6A'), 66, 0),
          line('M-100,-50l24,14l-10,12', INK, 4),
        ],
  );
/**
 * The legs start at y = -40 and the top, painted over them, ends at -36, which hides the joint. On
 * the moving belt one index picks place, plate colour and dish, so i = 2 is a teal plate at x = 24
 * with a dumpling. A fifth place would fall back to red and to sushi unless both lists grow too.
 */
const diner = (moving: boolean) =>
  stack(
    line('M-76,-40V0M76,-40V0', INK, 14),
    line('M-76,-40V0M76,-40V0', '#A8673A', 7),
    cel(roundRect(-100, -56, 200, 20, 8), moving ? '#3A3550' : WOOD.table),
    moving
      ? [-74, -26, 24, 74].map((x, i) =>
          stack(
            cel(ellipse(x, -60, 21, 7), [C.red, C.yellow, C.teal, C.pink][i] ?? C.red, { line: 3 }),
            prop(['sushi', 'rice-ball', 'dumpling', 'fried-shrimp'][i] ?? 'sushi', 34, { x, y: -76, line: 3 }),
          ),
        )
      : [-50, 40].map((x) => prop('bowl-with-spoon', 10, { x, y: -64, line: 3 })),
  );
/**
 * Each pair is a place and a height, and everything above the column is reckoned from that height:
 * for h = 66 the basin is at -66, the pipe starts at -70 and rises to -92. The heights 96, 66 and
 * 40 go down to the right like the three children on the wish for thing 6. The single old tap
 * stands at 128, higher than the tallest of them.
 */
const taps = (three: boolean) =>
  three
    ? stack(
        [
          [-62, 96],
          [0, 66],
          [58, 40],
        ].map(([x = 0, h = 0], i) =>
          stack(
            cel(roundRect(x - 22, -h, 44, h, 5), [C.teal, C.yellow, C.pink][i] ?? C.teal),
            cel(ellipse(x, -h, 26, 8), '#FFFFFF'),
            line(path`M${x},${-h - 4}v-22h14`, INK, 10),
            line(path`M${x},${-h - 4}v-22h14`, '#C9D3E2', 5),
          ),
        ),
      )
    : stack(
        cel(roundRect(-34, -128, 68, 128, 6), '#B9BFD2'),
        cel(ellipse(0, -128, 40, 10), '#FFFFFF'),
        line('M0,-132v-24h16', INK, 10),
        line('M0,-132v-24h16', '#C9D3E2', 5),
        prop('droplet', 26, { x: 20, y: -138, line: 3 }),
      );
/**
 * A floor is 48 high but the next begins 46 further up, so they overlap by 2 and no gap opens. The
 * roof follows the count: with 1 it rests at -46, with 3 at -138 with its ridge at -176, and the
 * crown appears only above one floor. The rooster lives on the second. Only three colours are
 * listed; further floors would be the colour of the table.
 */
const coop = (floors: number) =>
  stack(
    Array.from({ length: floors }, (_, i) =>
      stack(
        cel(roundRect(-50, -48 - i * 46, 100, 48, 4), ['#E9B878', '#FFD95E', '#FF9FB2'][i] ?? WOOD.table),
        cel(roundRect(-18, -40 - i * 46, 36, 34, 16), '#5A3A4C'),
        prop(i === 1 ? 'rooster' : 'chicken', 34, { x: 0, y: -22 - i * 46, line: 3 }),
      ),
    ),
    cel(polygon([-62, -46 * floors], [0, -46 * floors - 38], [62, -46 * floors]), '#D8503F'),
    floors > 1 && prop('crown', 34, { y: -46 * floors - 50, line: 3 }),
  );
/**
 * The walls stay the same size, and the dome starts at -82, 2 below their top, so the two join.
 * Its curve does not reach the -164 of its control points: the crest is three quarters of the way
 * there, at about -143.5. Slit and telescope are painted after the dome or they would vanish
 * behind it. The telescope is turned by 30 toward the star.
 */
const shed = (dome: boolean) =>
  stack(
    cel(
      roundRect(-66, -84, 132, 84, 4),
      dome ? '#F4F5FB' : '#7A4E52',
      dome ? {} : { inside: line('M-30,-84V0M6,-84V0M40,-84V0', '#5E3A42', 5) },
    ),
    dome
      ? [
          cel('M-70,-82C-70,-164 70,-164 70,-82z', '#8FB0D9'),
          cel(polygon([-10, -140], [16, -144], [24, -84], [-14, -84]), '#2F2F6F'),
          at(cel(roundRect(-10, -70, 20, 76, 6), '#5F6A90'), 8, -120, { turn: 30 }),
          prop('glowing-star', 36, { x: 56, y: -170, line: 3 }),
        ]
      : [
          cel(polygon([-78, -84], [60, -104], [78, -84]), '#8A5A3C'),
          fill([ellipse(-30, -4, 26, 12), ellipse(14, -2, 30, 10)].join(''), INK),
        ],
  );
/**
 * The outline is shared, and only colour, stains, hem and name differ. The same name is written on
 * the wishes for things 10 and 11, so whoever changes it here must change it there, or the drawing
 * no longer points to this jumper.
 */
const jumper = (named: boolean) =>
  at(
    stack(
      cel('M-30,-40H30L60,-16L48,14L32,4V50H-32V4L-48,14L-60,-16z', named ? '#E8557A' : '#A9978F', {
        inside: named
          ? line('M-34,40H34', '#FFFFFF', 8)
          : fill([ellipse(-12, 20, 9, 7), ellipse(18, -10, 8, 9)].join(''), '#6E5A66'),
      }),
      named && at(words('豆豆', 26, { colour: '#FFFFFF' }), 0, 6),
    ),
    0,
    0,
  );
/**
 * The wheels are stroked rings, not filled discs, so what is behind shows through them. The posts
 * stand at -62 and 58, and the awning of 156 reaches past both. The children's heads come after
 * the awning in the stack, and their hair is declared as const so that the names keep their
 * literal types instead of widening to string.
 */
const cart = (roofed: boolean) =>
  stack(
    line('M60,-34L118,-52', INK, 13),
    line('M60,-34L118,-52', WOOD.rail, 6),
    cel(roundRect(-72, -50, 140, 22, 5), '#C98A4E'),
    [-36, 34].map((x) => stack(line(ellipse(x, -14, 19), INK, 11), line(ellipse(x, -14, 19), '#8E9BBE', 4))),
    roofed && [
      line('M-62,-50V-130M58,-50V-130', INK, 10),
      line('M-62,-50V-130M58,-50V-130', C.yellow, 4),
      at(awning(156, C.red, '#FFF9EE', 34), 0, -140),
      [-36, 0, 34].map((x, i) =>
        at(bust({ age: 'child', hair: (['crew', 'bob', 'spiky'] as const)[i], mood: 'laugh' }, 20), x, -50, {
          scale: 0.24,
        }),
      ),
    ],
  );
/** As large as forty years. */
const tub = stack(
  cel('M-150,-350C-230,-300 -250,-120 -190,0H190C250,-120 230,-300 150,-350z', '#8A5A40', {
    inside: stack(line('M-214,-226Q0,-180 214,-226', '#B98468', 8), line('M-150,-170V-60', '#B98468', 12)),
  }),
  cel(roundRect(-170, -372, 340, 40, 16), '#A06A4C'),
  cel(roundRect(-62, -296, 124, 84, 6), '#FFF3D6'),
  at(words('咸菜', 46, { colour: C.red }), 0, -254),
);
/**
 * Spread first into the woman at the start and the one in the last scene, so that she stays the
 * same person; pose, mood and arms come after the spread and win. The head on the banner repeats
 * its few traits by hand and does not follow a change made here.
 */
const HEAD: PersonOptions = {
  sex: 'f',
  age: 'old',
  hair: 'bun',
  hairColour: 'white',
  outfit: 'apron',
  colour: '#8E6BD6',
};
/**
 * The same child in both scenes: he holds the rag in the first hand at the start and in the second
 * at the end, and looks the other way. Only what never differs between the two belongs here.
 */
const BOY: PersonOptions = { age: 'child', hair: 'crew', outfit: 'kid' };
/** As black as forty years. */
const rag = cel('M-34,-20Q-10,-34 10,-24T40,-16L34,24Q14,16 0,30T-36,22z', '#F4F5FB', {
  inside: fill([ellipse(-10, 4, 16, 12), ellipse(18, -8, 10, 8)].join(''), '#6E6478'),
});
/** What the children draw: never the thing itself, only what it is to do. */
const wheels = [-46, 46].map((x) => cel(ellipse(x, 52, 20), '#4A4763', { inside: fill(ellipse(x, 52, 7), '#FFFFFF') }));
/**
 * The place is given in the units of the wish and is not affected by the scale. Without a scale
 * the head is 0.34, as beside the giraffe; the hill asks for 0.42 and the cart for 0.36. The type
 * of the hair is taken from PersonOptions, so a style unknown there does not compile.
 */
const kidHead = (x: number, y: number, hair: PersonOptions['hair'], scale = 0.34) =>
  at(head({ age: 'child', hair, mood: 'laugh' }), x, y, { scale });
/**
 * The number is that of the thing to be changed, and each number in the level's asks needs an
 * entry, because the scene makes a kite for each. The drawings are centred on the origin and have
 * to fit a sheet of 224 by 180: the night sky, 184 by 136, leaves 20 at the sides and 22 above and
 * below. For thing 6 the children stand on y = 76 at x = -62, -4 and 54.
 */
const WISHES: Readonly<Record<number, Drawing>> = {
  1: stack(prop('playground-slide', 120, { x: -14 }), prop('sweat-droplets', 62, { x: 62, y: 30 })),
  2: stack(prop('deciduous-tree', 130, { x: -14 }), prop('zzz', 64, { x: 58, y: -30 })),
  3: stack(
    prop('giraffe', 134, { x: -20 }),
    kidHead(52, 44, 'crew'),
    line('M84,-60V64M70,-60H84M70,-20H84M70,20H84', C.red, 7),
  ),
  4: stack(prop('books', 100, { y: -14 }), wheels),
  5: stack(
    prop('sushi', 64, { x: -34, y: -30 }),
    prop('dumpling', 60, { x: 36, y: 30 }),
    line('M20,-56Q74,-50 76,-4M64,-18L76,-2L88,-18M-20,58Q-78,50 -78,6M-90,20L-78,4L-66,20', C.red, 8),
  ),
  6: stack(
    [0.46, 0.35, 0.24].map((scale, i) =>
      at(
        person({ age: 'child', hair: (['crew', 'bob', 'spiky'] as const)[i], pose: 'stand', shadow: false }),
        i * 58 - 62,
        76,
        { scale },
      ),
    ),
    prop('droplet', 44, { x: 72, y: -48 }),
  ),
  7: stack(prop('chicken', 92, { x: -36, y: 16 }), prop('crown', 74, { x: 50, y: -12 })),
  8: stack(
    cel(roundRect(-92, -68, 184, 136, 8), '#2F2F6F'),
    prop('glowing-star', 60, { x: -44, y: -20 }),
    prop('ringed-planet', 74, { x: 36, y: 10 }),
  ),
  9: stack(cel('M-90,64V-40Q-20,-30 20,20T92,64z', '#6FC45A'), kidHead(10, -30, 'twin', 0.42)),
  10: stack(
    at(words('豆豆', 66, { colour: C.red }), 0, -22),
    line('M-76,42q20,-18 38,0t38,0t38,0t38,0', C.red, 7, { dash: '14 9' }),
  ),
  11: stack(at(words('豆豆', 60, { colour: '#3D7FE0' }), -10, 26), prop('musical-notes', 74, { x: 24, y: -38 })),
  12: stack(
    [-50, 0, 50].map((x, i) => kidHead(x, 0, (['crew', 'bob', 'spiky'] as const)[i], 0.36)),
    wheels,
  ),
  13: prop('rock', 110),
};
/** They let their wishes fly. */
const kite = (wish: Drawing) =>
  stack(
    line('M0,92Q-30,120 0,140T-4,190', INK, 5),
    [116, 160].map((y) =>
      cel(polygon([-26, y - 12], [0, y], [-26, y + 12], [22, y + 12], [0, y], [22, y - 12]), C.pink, { line: 4 }),
    ),
    cel(roundRect(-112, -90, 224, 180, 8), '#FFFDF4', { line: 5 }),
    crayoned(wish),
  );
/**
 * The weight goes on after the crock and so lies over it. It may be left out, in which case the
 * stack gets undefined for its second entry.
 */
const jar = (weight?: Drawing) => stack(crock(96), weight);

/**
 * Each wish becomes a picture named ask and its number, so 7 is found as ask7, and the numbered
 * pairs hold before and after. The yard is built twice with the same list of omissions, so that
 * the last scene is recognisably the same place. Under the stone the tub is enlarged 1.5 times and
 * moved 560 down: its rim comes to -372 * 1.5 + 560 = 2, just where the stone rests. The slab and
 * rock of thing 13 precede the tub in their stack, so the rim covers them.
 */
export default pictures('f24139', {
  bg: scene(
    place('countryYard', {
      size: 'full',
      time: 'day',
      without: ['tree', 'well', 'henHouse', 'table', 'stoolLeft', 'stoolRight'],
    }),
  ),
  line: stack(
    line('M0,4Q90,34 196,0', INK, 6),
    line('M196,-10V382M2,-4V150', INK, 17),
    line('M196,-10V382M2,-4V150', WOOD.rail, 9),
  ),
  chair: elderChair(),
  dog: prop('dog', 100),
  token: goldBar(72),
  banner: card.plain(
    card.ground('floor', '#7FAE5A'),
    [at(jar(glowing(at(goldBar(80), 0, -86))), 0, 0, { scale: 1.35 }), 112, 168],
    [head({ sex: 'f', age: 'old', hair: 'bun', mood: 'shock' }), 236, 116, { scale: 0.72 }],
  ),
  nai: guest('院长', { ...HEAD, pose: 'cheeks', mood: 'shock' }),
  kid: guest('孩子', {
    ...BOY,
    mood: 'laugh',
    look: -1,
    armsDo: [{ to: [-104, 138] }, { to: [102, 178] }],
    holds: [rag, undefined],
  }),
  ...Object.fromEntries(Object.entries(WISHES).map(([name, wish]) => [`ask${name}`, kite(wish)])),
  string: line('M60,-10Q90,230 306,342', INK, 4),
  wiped: scene(
    place('countryYard', {
      size: 'full',
      time: 'day',
      without: ['tree', 'well', 'henHouse', 'table', 'stoolLeft', 'stoolRight'],
    }),
    put(at(treeHouse, 0, 0, { scale: 1.5 }), 210, 1040),
    put(at(bus(true), 0, 0, { scale: 1.3 }), 870, 1030),
  ),
  /** Out of the jar comes what it presses. */
  stone: stack(
    at(tub, 0, 560, { scale: 1.5 }),
    [-200, -110, 110, 204].map((x, i) =>
      prop(i % 2 ? 'cucumber' : 'leafy-green', 110, { x, y: -4, turn: x < 0 ? -50 : 50 }),
    ),
    cel(
      'M-160,10C-300,-30 -300,-250 -190,-360C-100,-450 90,-450 190,-350C300,-230 300,-40 170,10Q0,34 -160,10z',
      '#9A9CAC',
      {
        inside: stack(
          fill('M120,-460Q200,-180 40,40H320V-460z', '#7F8194'),
          fill('M-320,-70V-470H60Q80,-350 10,-312Q30,-240 -50,-206Q-50,-130 -130,-124Q-160,-60 -320,-70z', '#FFD23F'),
          fill('M-170,-340Q-250,-250 -240,-130Q-200,-110 -190,-150Q-190,-260 -120,-350z', '#FFF0A0'),
          line('M96,-300L130,-230L104,-176L150,-110M130,-230L190,-214M-40,-70L10,-40L0,10M10,-40L70,-56', '#5F6176', 8),
        ),
      },
    ),
    prop('sparkles', 120, { x: -70, y: -270 }),
    [-150, 170].map((x) => at(drop(30, '#A8D86A'), x, 70)),
  ),
  crates: stack(
    [-190, -95].map((y) =>
      cel(roundRect(-92, y, 184, 96, 6), '#D9A066', {
        inside: line(path`M-92,${y + 32}H92M-92,${y + 64}H92`, '#B57F48', 5),
      }),
    ),
  ),
  boy: guest('孩子', {
    ...BOY,
    mood: 'laugh',
    look: 1,
    armsDo: ['hips', { to: [150, 150] }],
    holds: [undefined, rag],
  }),
  girl: guest('丫头', {
    age: 'child',
    sex: 'f',
    hair: 'twin',
    outfit: 'kid',
    mood: 'happy',
    look: -1,
    pose: 'sit',
    armsDo: [{ to: [-92, 84] }, undefined],
    holds: [prop('sponge', 64), undefined],
    shadow: false,
  }),
  hushes: guest('院长', hushing({ ...HEAD, mood: 'shy', armsDo: ['hips'] })),
  ...changing({
    1: [barrel({ width: 76, water: true }), slide],
    2: [bed({ width: 180, sleeper: asleep({ age: 'child', hair: 'crew' }) }), at(treeHouse, 0, 0)],
    3: [wallOf(false), wallOf(true)],
    4: [bus(false), bus(true)],
    5: [diner(false), diner(true)],
    6: [taps(false), taps(true)],
    7: [coop(1), coop(3)],
    8: [shed(false), shed(true)],
    9: [
      cel('M-140,125Q-70,-125 0,-125T140,125z', '#B99A72'),
      stack(
        cel('M-140,125Q-70,-125 0,-125T140,125z', '#6FC45A', { inside: line('M0,-125Q30,0 84,126', '#A8E08A', 20) }),
        at(person({ age: 'child', pose: 'sit', mood: 'laugh', shadow: false }), 44, 30, { scale: 0.3, turn: 24 }),
        prop('triangular-flag', 44, { x: 4, y: -142, line: 3 }),
      ),
    ],
    10: [jumper(false), jumper(true)],
    11: [
      whistle(66),
      stack(
        at(clock({}), 0, 0, { scale: 0.9 }),
        prop('musical-notes', 50, { x: 56, y: -46, line: 3 }),
        prop('bell', 34, { y: -62, line: 3 }),
      ),
    ],
    12: [cart(false), cart(true)],
    13: [
      stack(
        cel(roundRect(-196, -440, 392, 22, 8), WOOD.table),
        [-120, -60, 0, 60, 120].map((x, i) =>
          prop(i % 2 ? 'cucumber' : 'leafy-green', 96, { x, y: -386 - (i % 2) * 6 }),
        ),
        tub,
      ),
      stack(cel(roundRect(-150, -372, 300, 26, 8), WOOD.table), prop('rock', 230, { y: -450 }), tub),
    ],
  }),
});
