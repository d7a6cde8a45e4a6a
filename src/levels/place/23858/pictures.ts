/** One hill, five generations: the parcel goes up bend by bend, and what gave up stays behind. */
import {
  at,
  C,
  card,
  cel,
  cottage,
  creature,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  gradient,
  INK,
  LOOKS,
  lantern,
  line,
  live,
  motorcar,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  phone,
  pictures,
  plaque,
  polygon,
  prop,
  rigOf,
  rod,
  roundRect,
  row,
  slipper,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * The centre lies r above y = 0, so a wheel of any size stands on the ground line its vehicle is
 * drawn on. The hub comes last to cover the point where the spokes cross.
 */
const wheelAt = (x: number, r: number, colour: string, spokes = 4) =>
  stack(
    rod(ellipse(x, -r, r - 7), colour, 10, { line: 5 }),
    Array.from({ length: spokes }, (_, i) => {
      // Each line is a whole diameter, so half a turn is shared out: four spokes lie at 0, 45, 90
      // and 135 degrees and show as eight arms.
      const way = (i * Math.PI) / spokes;
      // Twelve short of r, and five short of the rim's centreline at r - 7, so the ends do not
      // poke out past the tyre.
      const [dx, dy] = [Math.cos(way) * (r - 12), Math.sin(way) * (r - 12)];
      // The two ends mirror each other through the hub at (x, -r); a sign changed on one side only
      // would move the spoke off centre.
      return line(path`M${x - dx},${-r - dy}L${x + dx},${-r + dy}`, INK, 4);
    }),
    cel(ellipse(x, -r, 10), '#C9C3D6', { line: 4 }),
  );
/** It has been urgent for a hundred years; each father has mended it once. */
const parcel = (patches = 0) =>
  stack(
    cel(roundRect(-44, -74, 88, 74, 6), '#D9A066', { inside: line('M0,-80V4M-50,-38H50', '#B5713A', 6) }),
    at(plaque('加急', 24, { width: 56, colour: '#FFF0C4', ink: '#D8323F' }), 4, -40, { turn: -8 }),
    Array.from({ length: patches }, (_, i) =>
      at(
        cel(roundRect(-11, -8, 22, 16, 2), ['#9CC9E0', '#F2A9B4', '#A9D28C', '#F5D76E'][i] ?? C.red, { line: 3 }),
        [-30, 30, -30, 32][i] ?? 0,
        [-62, -60, -12, -12][i] ?? 0,
        { turn: i * 24 - 30 },
      ),
    ),
  );

/**
 * The loose cloth, centred on its own origin; the hung one is a separate path in FITTED. T mirrors
 * the control point (23,82) about (0,70) to (-23,58), so the hem sags to 76 on one half and lifts
 * to 64 on the other.
 */
const drape = cel('M-46,-74H46V70Q23,82 0,70T-46,70z', C.yellow, {
  inside: line('M-23,-74V70M0,-74V70M23,-74V70', '#E0A020', 5),
});
/**
 * Loose form only. The one on the sedan is a larger prop in FITTED at x 140, the same x as the
 * bracket drawn there.
 */
const lamp_ = prop('red-paper-lantern', 66);
/**
 * Folded and loose; FITTED[39] draws it spread over the rickshaw with its own path, so a change of
 * colour has to be made in both.
 */
const hood_ = cel('M-70,20C-70,-60 40,-90 76,-20L60,26z', '#3B3558', {
  inside: line('M-40,-40L10,24M10,-62L36,26', '#5A5480', 5),
});
/**
 * Used loose and again, at 0.84, as the heirloom heir2 (48 becomes about 40). The bell on the
 * rickshaw is a prop of its own.
 */
const bell_ = prop('bicycle-bell', 48);
/**
 * The underscore keeps it apart from the kit's lantern, which the summit uses. This same drawing
 * hangs on the rickshaw at (170,-84): its handle peaks at -46, so at -130 there, inside the
 * bracket that runs from -134 to -118. Changing the handle's height means moving one of the two.
 */
const lantern_ = stack(
  line('M-14,-36Q0,-56 14,-36', INK, 6),
  cel(roundRect(-20, -36, 40, 14, 4), '#57537A'),
  cel(roundRect(-16, -22, 32, 40, 6), '#FFF0A8'),
  cel(roundRect(-20, 16, 40, 12, 4), '#57537A'),
);
/**
 * Upright, with foot and hose, while it lies loose. On the bicycle FITTED[44] shows it slanted
 * along the frame instead, so the two shapes are kept separately.
 */
const pump = stack(
  rod('M0,40V-10M-24,42H24', C.blue, 7, { line: 3.5 }),
  line('M0,-10V-44M-22,-46H22', INK, 9),
  line('M0,30Q40,40 50,10', INK, 5),
);
/**
 * The loose rack; FITTED[45] redraws it behind the saddle, longer and with its stays running down
 * towards the rear wheel.
 */
const rack = rod('M-40,-8H40M-34,-8L-10,40M34,-8L10,40', '#C9C3D6', 5, { line: 3 });
/**
 * One drawing for three uses: loose, on the bicycle at 1.1, and tilted with droplets as heir3. An
 * edit here shows in all three.
 */
const mailbag = stack(
  cel(roundRect(-38, -26, 76, 54, 8), '#3F9A5C'),
  cel('M-38,-26H38L28,6H-28z', '#5CB878', { line: 3.5 }),
  prop('envelope', 28, { y: 12 }),
);
/**
 * A pair for both ankles, 48 apart. Each arc spans its full width of 26 with a radius of 13, so it
 * is exactly half an ellipse, hanging below its ends and open at the top. The loose clip, picture
 * 47, is a single larger ring.
 */
const clips = stack([-24, 24].map((x) => line(path`M${x - 13},0a13,9 0 1 0 26,0`, C.yellow, 7)));
/**
 * Shared by the loose picture and the motorbike. Fitted at y -106 and 1.1 times the size, its top
 * edge comes to about -134.6, just under the bracket that ends at -134; resizing it here opens a
 * gap or an overlap there.
 */
const pannier = cel(roundRect(-36, -26, 72, 54, 9), '#8A5A3C', {
  inside: stack(line('M-40,-6H40', '#5A3A2C', 5), fill(ellipse(0, -4, 6), C.yellow)),
});
/**
 * The thin grey stroke on the wide dark one leaves a dark rim of three on either side.
 */
const wiper = stack(line('M-30,24L34,-20M-6,30L2,2', INK, 10), line('M-30,24L34,-20', '#8F89A3', 4));
/**
 * The map is passed to phone as its screen. T mirrors the control (-40,10) about (10,-10) to
 * (60,-30), which turns the route into an S. The car shows this same drawing at 0.86, so its 86
 * becomes about 74.
 */
const navi = phone(
  stack(fill(roundRect(-60, -100, 120, 190, 4), '#CDEBB5'), line('M-20,80Q-40,10 10,-10T20,-80', C.blue, 16)),
  { height: 86 },
);
/**
 * The plug is drawn after the wire and hides its end at (20,24). It is what p4 holds in his right
 * hand once 55 is his.
 */
const cable = stack(
  rod('M-20,-30C40,-30 -40,20 20,24', C.green, 4, { line: 2 }),
  cel(roundRect(14, 14, 24, 18, 4), '#FFFFFF', { line: 3 }),
);

/**
 * Shared by the sedan's legs and its carrying pole, both loose and fitted, so that they look like
 * one piece; the rickshaw, the basket and the first heirloom use it too.
 */
const WOODEN = '#C98A4E';
/** Each with its hooks, straps and brackets: they tell what is missing. Origins on the ground. */
const sedan = (laden: boolean) =>
  stack(
    [-84, 84].map((x) => rod(path`M${x},-30V-4`, WOODEN)),
    cel(roundRect(-104, -286, 208, 260, 8), '#D8323F', { inside: fill('M-62,-250h124v240h-124z', '#7A1F30') }),
    line(roundRect(-62, -250, 124, 212, 4), '#F5C84E', 6),
    laden && at(parcel(0), 0, -34),
    cel('M-146,-276Q-100,-290 0,-352Q100,-290 146,-276L118,-256H-118z', C.yellow),
    cel(ellipse(0, -356, 14), '#F2A93B'),
    rod('M140,-274v18', '#F5C84E', 3),
    [-112, 112].map((x) => cel(roundRect(x - 14, -232, 28, 34, 5), '#8A5A3C', { line: 4 })),
  );
/**
 * The parcel stands at -150, just below the seat's top edge at -152, and is drawn before the
 * wheel, whose rim may cover its foot. The yellow disc at x 66 and the short rod at x 170 mark
 * where bell and lantern go, so they share those x values with FITTED[40] and FITTED[42].
 */
const rickshaw = (laden: boolean) =>
  stack(
    rod('M20,-104L280,-156', WOODEN),
    cel('M-126,-214Q-132,-104 -96,-92H96V-116H14V-138H-70Q-88,-150 -86,-214z', '#4A3F78'),
    cel(roundRect(-84, -152, 98, 20, 8), C.red, { line: 4 }),
    laden && at(parcel(1), -36, -150),
    wheelAt(-36, 78, '#8A5A3C', 5),
    rod('M170,-134v16', '#F5C84E', 3),
    cel(ellipse(66, -118, 14, 5), '#F5C84E', { line: 3 }),
  );
/**
 * The two clips lie on the frame tube from (-4,-76) to (70,-182): t = 0.3 gives about (18,-108)
 * and t = 0.66 about (45,-146). The pump in FITTED[44] passes through nearly the same points, so
 * moving the tube means moving clips and pump with it.
 */
const bicycle = (laden: boolean) =>
  stack(
    wheelAt(-116, 76, '#4F4A6E', 6),
    wheelAt(126, 76, '#4F4A6E', 6),
    rod('M-116,-76L-48,-176L70,-182L-4,-76H-116M-48,-176L-4,-76M126,-76L74,-214L52,-224', '#3F9A5C'),
    cel('M-92,-206Q-50,-222 -16,-200Q-40,-182 -92,-190z', '#5A3A2C'),
    cel(ellipse(-4, -76, 18), '#C9C3D6'),
    cel('M92,-196H176L166,-150H102z', WOODEN, { inside: line('M90,-180H180M90,-166H180', '#A86B35', 4) }),
    laden && at(parcel(2), 134, -176, { scale: 0.86 }),
    [0.3, 0.66].map((t) => cel(roundRect(-4 + 74 * t - 9, -76 - 106 * t - 6, 20, 12, 3), '#5A3A2C', { line: 3 })),
  );
/**
 * Seat before parcel, so the parcel at -172 stands on it and not behind. The last two pieces are
 * the holders for the pannier (x -122 to -82) and the wrench (x -14 to 18), and are matched by
 * FITTED[49] and FITTED[51].
 */
const motorbike = (laden: boolean) =>
  stack(
    rod('M-134,-70L-70,-120H40M140,-70L88,-214', '#C9C3D6', 11),
    wheelAt(-134, 70, '#4F4A6E', 6),
    wheelAt(140, 70, '#4F4A6E', 6),
    cel('M-60,-120H56L40,-50H-44z', '#8E88A6', { inside: line('M-70,-102H70M-70,-86H70M-70,-70H70', '#5F5A7A', 5) }),
    rod('M-20,-52H-150', '#C9C3D6', 13),
    cel('M-8,-180Q40,-204 84,-176L92,-138H-6z', C.red, { inside: line('M-10,-158H100', '#FFE3A8', 7) }),
    cel('M-150,-176Q-80,-186 -8,-172V-146H-140z', '#3B3558'),
    rod('M92,-222L60,-240', '#3B3558', 9),
    cel(ellipse(118, -192, 20, 22), '#FFF0A8'),
    laden && at(parcel(3), -92, -172, { scale: 0.9 }),
    cel(roundRect(-122, -146, 40, 12, 4), '#C9C3D6', { line: 3.5 }),
    cel(roundRect(-14, -104, 32, 18, 4), WOODEN, { line: 3.5 }),
  );
/**
 * The short stub ends at (132,-158), where the wiper of FITTED[53] begins. The empty form is not
 * in VEHICLES, since no later page shows it left behind; it is used as the parked car of the
 * closing scene.
 */
const car = (laden: boolean) =>
  stack(
    motorcar({ colour: '#E8554F' }),
    laden && at(parcel(4), -66, -160, { scale: 0.86 }),
    line('M126,-166l6,8', '#3B3558', 10),
  );

/** On the vehicle, where they belong; in its own space. */
const FITTED: Readonly<Record<number, Drawing>> = {
  35: rod('M-336,-216H300', WOODEN, 14),
  36: cel('M-66,-254H66V-176Q40,-150 20,-160Q-20,-110 -66,-96z', C.yellow, {
    inside: line('M-40,-254Q-40,-160 -60,-100M-10,-254Q-6,-180 -30,-130M24,-254V-160', '#E0A020', 5),
  }),
  37: prop('red-paper-lantern', 86, { x: 140, y: -212 }),
  39: cel('M-134,-196Q-146,-306 -28,-316Q54,-312 70,-236L-82,-196z', '#3B3558', {
    inside: line('M-82,-196L-66,-312M-82,-196L12,-306', '#6A6392', 6),
  }),
  40: prop('bicycle-bell', 52, { x: 66, y: -140 }),
  42: at(lantern_, 170, -84),
  44: stack(rod('M4,-88L58,-166', C.blue, 11), rod('M56,-178L72,-170', INK, 5)),
  45: rod('M-176,-164H-62M-166,-164L-118,-78M-84,-164L-116,-78', '#C9C3D6', 6),
  46: stack(line('M-70,-196L-112,-140M-70,-196L-160,-140', '#3F7A4C', 8), at(mailbag, -128, -112, { scale: 1.1 })),
  49: at(pannier, -104, -106, { scale: 1.1 }),
  51: prop('wrench', 70, { x: 4, y: -108, turn: 40 }),
  52: rod('M-124,-304H66M-104,-302V-290M46,-302V-290M-30,-302V-290', '#C9C3D6', 8),
  53: rod('M134,-160L92,-236M100,-252L84,-222', '#3B3558', 5),
  54: at(navi, 80, -178, { scale: 0.86 }),
  56: at(stack(cel(roundRect(-54, -84, 108, 84, 9), C.yellow), at(words('热', 44), 0, -40)), -30, -308),
};

/** As they stay behind. */
const VEHICLES: readonly Drawing[] = [sedan(false), rickshaw(false), bicycle(false), motorbike(false)];
/** Hour, road and what stands on the sign before the next bend. */
const TIMES: readonly (readonly [
  sky: string,
  far: string,
  hill: string,
  road: string,
  sign: readonly [string, string],
])[] = [
  ['#F7B79A', '#FFE3B0', '#8FB86A', '#D9B98A', ['前方', '无灯']],
  ['#C9D3E0', '#EAF0F2', '#9DB59A', '#CBAE86', ['前方', '烂泥']],
  ['#7CCBF2', '#D5F0FF', '#84C76A', '#D6C29A', ['前方', '有狗']],
  ['#6F7FA8', '#A9B8D0', '#6E9A78', '#8A86A0', ['前方', '大雨']],
  ['#F28F6B', '#FFD08A', '#93B35C', '#85809C', ['前方', '就到']],
];
/**
 * Corners of the road in the hill's own space, from the summit at (0,0) downwards. The order
 * matters: neighbours are joined in pairs, and later stretches are drawn wider because they are
 * nearer.
 */
const BENDS: readonly (readonly [x: number, y: number])[] = [
  [0, 0],
  [-60, 44],
  [44, 96],
  [-96, 160],
  [70, 236],
  [-160, 340],
];
/**
 * The origin is the summit, so when a page enlarges the hill the house keeps its place and the
 * slope grows downwards from it. The glow lies over the cottage and has to stay faint, or it would
 * hide it.
 */
const hilltop = (hill: string, road: string) =>
  stack(
    cel('M-470,420Q-260,250 -150,120T-30,0H34Q110,70 190,180T470,420z', hill, { line: 5 }),
    BENDS.slice(1).map(([x, y], i) => {
      // slice(1) shifts the list by one, so BENDS[i] is the corner before the current one. Six
      // corners give five stretches; the fallback only satisfies the type, as i stops at 4.
      const [px, py] = BENDS[i] ?? [0, 0];
      // The dark stroke is six wider and lies beneath, leaving a border of three on each side. For
      // i = 2 the stretch runs from (44,96) to (-96,160), 25 wide below and 19 wide above.
      return stack(
        line(path`M${px},${py}L${x},${y}`, '#7A6A5A', 15 + i * 5),
        line(path`M${px},${py}L${x},${y}`, road, 9 + i * 5),
      );
    }),
    at(cottage(), 0, 6, { scale: 0.22 }),
    fill(ellipse(0, -22, 34, 26), '#FFE98A', { opacity: 0.35 }),
  );
/** Down there stands what our fathers came with. */
const BELOW: readonly (readonly [x: number, y: number, scale: number])[] = [
  [172, 462, 0.3],
  [372, 430, 0.24],
  [196, 386, 0.18],
  [350, 362, 0.14],
];
/**
 * Draws the backdrop of one page, counted from 0. The hill is scaled by 1 + page * 0.26, from 1 on
 * the first page to 2.04 on the last, so the goal seems to come closer. Vehicles already given up
 * are taken newest first: on page 3 the bicycle stands nearest, then the rickshaw, then the sedan,
 * and on page 0 there are none.
 */
const bend = (page: number) => {
  // The empty row is there for the type; bend is called with the indices of TIMES, so a row is
  // found each time.
  const [sky, far, hill, road, sign] = TIMES[page] ?? ['', '', '', '', ['', '']];
  // Painted from back to front, so the order is the depth: the road covers the foot of the hill,
  // and rain falls before the sign is put up. The rain on page 3 is scattered by remainders and
  // not by chance, so it looks the same each time: drop 7 starts at x 1043 % 1000 = 43, y 581.
  return ownScene(
    gradient([sky, far]),
    cel('M-20,330Q120,270 260,320T560,340T1040,330V600H-20z', hill, { line: 4 }),
    BELOW.slice(0, page).map(([x, y, scale], i) => at(VEHICLES[page - 1 - i] ?? stack(), x, y, { scale })),
    at(hilltop(hill, road), 742, 216, { scale: 1 + page * 0.26 }),
    fill('M0,540H1000V780H0z', road),
    line('M0,540H1000', INK, 6),
    page > 2
      ? line('M0,716H1000', '#FFFFFF', 8, { dash: '60 40' })
      : line('M60,580h60M300,716h80M640,590h50M760,726h70M180,660h30', '#A8845C', 6),
    page === 3 &&
      line(
        Array.from({ length: 34 }, (_, i) => path`M${(i * 149) % 1000},${(i * 83) % 700}l-10,36`).join(''),
        '#DCE8FF',
        5,
        { opacity: 0.7 },
      ),
    // The sign is as old as the road works.
    rod('M188,500V650', '#A8B0C8', 7, { line: 4 }),
    cel(polygon([188, 408], [250, 470], [188, 532], [126, 470]), C.yellow, { line: 6 }),
    sign.map((text, i) => at(words(text, 29), 188, 456 + i * 30)),
  );
};

/**
 * The family likeness, spread first so that each man's own keys win: p1 turns look from 1 to -1.
 * The last of them, p4, is built from the kit's rider and does not use it.
 */
const MA = { skin: 'tan', hair: 'crew', look: 1, mood: 'happy' } as const;

/** Five hollows in the bench: here they have waited. */
const worn = stack(
  [-160, 160].map((x) => rod(path`M${x},-60V-4`, '#A8503F', 14)),
  cel(`M-196,-96h10${'q34,32 68,0h7'.repeat(5)}V-58H-196z`, '#A8503F', { inside: line('M-200,-66H200', '#7F3830', 5) }),
);
/**
 * The corner is the origin and the web spreads right and down from it, so it has to be placed at
 * an upper left corner. Four threads come first, then three rings that start a third of the way
 * out, two thirds, and close to the end. At 1.5 in the doorway it reaches 144 across.
 */
const cobweb = line(
  'M0,0L96,8M0,0L84,44M0,0L48,82M0,0L6,96M32,3Q26,12 28,15Q18,20 16,27Q8,26 2,32M64,5Q52,20 56,29Q38,36 32,55Q18,54 4,64M92,8Q76,28 80,42Q56,52 46,78Q26,78 6,92',
  '#FFFFFF',
  4,
);
/** The road up here, and what each father left on it. */
const CLIMB: readonly (readonly [x: number, y: number, scale: number])[] = [
  [448, 590, 0.24],
  [214, 670, 0.36],
  [410, 790, 0.5],
  [268, 944, 0.68],
];
/**
 * She looks left, towards the rider, who is placed at x 336 while she stands at 664. Both hands
 * are raised; the nest and the chick are laid on separately in the waits picture, so a change of
 * her height means moving those too.
 */
const WAITS: PersonOptions = {
  sex: 'f',
  age: 'old',
  hair: 'bun',
  hairColour: 'white',
  outfit: 'tang',
  colour: '#B5476A',
  mood: 'laugh',
  look: -1,
  armsDo: [{ to: [-112, 190] }, { to: [-92, 222] }],
};
/**
 * The closing backdrop, painted from far to near. Each stretch of road starts where the one before
 * ended and widens from 20 to 84; as const keeps the rows as tuples, so that all five values are
 * known to be there. VEHICLES is read in its own order here, which puts the sedan farthest up at
 * 0.24 and the motorbike nearest at 0.68. The forecourt is painted after the house to give it a
 * straight foot at 1170, and the bench after the forecourt to stand on it.
 */
const summit = ownScreen(
  gradient(['#F28F6B', '#FFD9A0']),
  cel('M-40,520Q160,430 360,500T1040,480V1800H-40z', '#B5C277', { line: 5 }),
  cel('M-40,700Q240,600 620,680V1800H-40z', '#A3B864', { line: 5 }),
  (
    [
      [300, 500, 460, 586, 20],
      [460, 586, 200, 662, 32],
      [200, 662, 440, 778, 46],
      [440, 778, 220, 928, 62],
      [220, 928, 420, 1180, 84],
    ] as const
  ).map(([x, y, tx, ty, w]) =>
    stack(line(path`M${x},${y}L${tx},${ty}`, '#7A6A5A', w + 8), line(path`M${x},${y}L${tx},${ty}`, '#E3C79A', w)),
  ),
  CLIMB.map(([x, y, scale], i) => at(VEHICLES[i] ?? stack(), x, y, { scale })),
  // The house that has waited.
  cel('M590,600H1020V1200H590z', '#F2DDB8'),
  cel('M540,610L620,500H1020V610z', '#6E7FA8', { inside: line('M560,580H1020M590,546H1020', '#52628C', 6) }),
  cel('M612,1176V760H868V1176z', '#7F3830', { line: 8 }),
  fill('M628,1176V776H852V1176z', '#FFD98A'),
  at(cobweb, 630, 778, { scale: 1.5 }),
  at(lantern({ size: 76 }), 578, 616),
  fill('M-40,1170H1040V1800H-40z', '#D6B58A'),
  line('M-40,1170H1040', INK, 6),
  at(worn, 732, 1250, { scale: 0.74 }),
);

/**
 * Names are the contract with the scene. A bare number is the loose thing, and the same number
 * after "on" is that thing fitted to its vehicle; a new FITTED entry gets its "on" picture by
 * itself but needs its loose one added by hand. bg0 to bg4 follow TIMES, and p0 to p4 the same
 * order of generations. The rigs carry the parcel, while parked is empty because the rider of
 * arrives holds the parcel himself.
 */
export default pictures('f23858', {
  heir1: stack(
    rod('M-44,-78V44', WOODEN, 6, { line: 3.5 }),
    line('M-44,-74H4V-48', INK, 5),
    cel(ellipse(4, -14, 34, 30), '#E8554F', {
      inside: stack(
        line('M-12,-50Q-24,-14 -12,22M20,-50Q32,-14 20,22M4,-50V22', '#A82F3A', 4),
        fill('M-40,2Q-26,-14 -12,0Q2,-20 16,-2Q30,-12 44,4V30H-40z', '#7A5A3C'),
      ),
    }),
    cel(roundRect(-12, -50, 32, 11, 3), '#57537A', { line: 4 }),
    cel(roundRect(-12, 12, 32, 11, 3), '#7A5A3C', { line: 4 }),
    fill(ellipse(-4, 32, 5, 7) + ellipse(14, 36, 4, 6), '#7A5A3C'),
  ),
  // What is left of his last pair, and what became of it in the mud.
  straw: stack(
    at(prop('straw-sandals', 62), 0, 0, { turn: -24 }),
    fill(ellipse(-13, 8, 8, 9) + ellipse(13, 2, 7, 10), '#D9B98A'),
    line('M-26,10l-22,10M-20,18l-14,16M24,-14l22,-6M26,-4l20,8', '#D9A84A', 5),
  ),
  sprouts: stack(
    fill(ellipse(0, 20, 54, 14), '#8A6444'),
    prop('straw-sandals', 58, { y: 6 }),
    prop('seedling', 34, { x: -16, y: -22 }),
    prop('seedling', 40, { x: 14, y: -26 }),
  ),
  heir2: at(bell_, 0, 0, { scale: 0.84 }),
  heir3: stack(
    at(mailbag, 0, 0, { turn: -8 }),
    prop('droplet', 22, { x: -36, y: 30 }),
    prop('droplet', 26, { x: 30, y: 36 }),
  ),
  heir4: prop('goggles', 62),
  ...Object.fromEntries(TIMES.map((_, i) => [`bg${i}`, bend(i)])),
  ...dressUp(
    'p0',
    '老老马',
    {
      ...MA,
      age: 'old',
      hair: 'topknot',
      outfit: 'swordsman',
      colour: '#8A7A5A',
      shoes: 'bare',
      wears: ['goatee'],
      armsDo: [undefined, 'up'],
    },
    { 38: ['feet', prop('straw-sandals', 68)] },
  ),
  ...dressUp(
    'p1',
    '老马',
    {
      ...MA,
      look: -1,
      outfit: 'tang',
      colour: '#5A6A8C',
      shoes: 'bare',
      wears: ['moustache'],
      armsDo: [{ to: [-34, 168] }, { to: [34, 168] }],
    },
    { 41: ['neckTowel', '#FFFFFF'], 43: ['feet', row([slipper(48, '#3B3350'), slipper(48, '#3B3350')], 4)] },
  ),
  ...dressUp(
    'p2',
    '马爷爷',
    { ...MA, as: 'postman', armsDo: [undefined, { to: [92, 190] }] },
    { 47: ['feet', at(clips, 0, -24)] },
  ),
  ...dressUp(
    'p3',
    '马爸',
    { ...MA, outfit: 'coat', colour: '#8A5A3C', armsDo: ['hips', { to: [92, 196] }] },
    { 48: { gloves: '#3B3350' }, 50: ['goggles', '#C98A4E'] },
  ),
  ...dressUp('p4', 'rider', { look: 1, mood: 'happy', beams: 'laugh' }, { 55: ['rightHand', cable] }),
  jiaozi: rigOf(sedan(true), { idle: 'breathe' }),
  lache: rigOf(rickshaw(true), { idle: 'breathe' }),
  danche: rigOf(bicycle(true), { idle: 'breathe' }),
  motuo: rigOf(motorbike(true), { idle: 'breathe' }),
  qiche: rigOf(car(true), { idle: 'breathe' }),
  ...Object.fromEntries(Object.entries(FITTED).map(([id, thing]) => [`on${id}`, thing])),
  35: stack([-14, 14].map((y) => rod(path`M-60,${y + 20}L60,${y - 20}`, WOODEN, 9))),
  36: drape,
  37: lamp_,
  39: hood_,
  40: bell_,
  42: lantern_,
  44: pump,
  45: rack,
  46: mailbag,
  49: pannier,
  51: prop('wrench', 62),
  47: rod('M-24,14A27,27 0 1 1 24,14', C.yellow, 12),
  52: rod('M-46,-20H46M-46,16H46M-30,-20V16M30,-20V16M0,-20V16', '#C9C3D6', 8),
  53: wiper,
  54: navi,
  56: cel(roundRect(-44, -34, 88, 68, 9), C.yellow, { inside: at(words('热', 36), 0, 2) }),
  snail: prop('snail', 72),
  summit,
  // She ordered it herself, and has not taken her hands down since.
  waits: creature(
    '收件人',
    stack(
      person(WAITS),
      at(prop('nest-with-eggs', 112), 0, -412),
      at(prop('hatching-chick', 54), 22, -446),
      at(cobweb, -74, -186, { scale: 0.8 }),
    ),
  ),
  arrives: live('rider', {
    mood: 'laugh',
    look: 1,
    armsDo: [{ to: 'eyes' }, { to: [96, 176] }],
    holds: [undefined, at(parcel(4), 60, 46, { scale: 1.32 })],
  }),
  parked: car(false),
  banner: card.plain(
    card.ground('plain', '#F7B79A'),
    [cel('M-10,184L310,120V200H-10z', '#9DB86A'), 0, 0],
    [
      person({
        ...MA,
        age: 'old',
        hair: 'topknot',
        outfit: 'swordsman',
        wears: ['goatee'],
        side: 'right',
        pose: 'run',
        shadow: false,
      }),
      54,
      166,
      { scale: 0.32 },
    ],
    [person({ ...MA, as: 'postman', side: 'right', pose: 'run', shadow: false }), 128, 160, { scale: 0.36 }],
    [person({ ...LOOKS.rider, side: 'right', pose: 'run', shadow: false }), 206, 146, { scale: 0.36 }],
    [parcel(4), 264, 108, { scale: 0.62 }],
  ),
});
