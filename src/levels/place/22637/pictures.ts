/** A vacant plot at the end of the lane, six in the morning; the rooster has not got up. */
import {
  anchors,
  at,
  balconyDoor,
  bust,
  C,
  card,
  cel,
  centred,
  creature,
  type Drawing,
  digger,
  ellipse,
  fill,
  LOOKS,
  line,
  live,
  monitor,
  onFeet,
  type PersonOptions,
  pail,
  parapet,
  path,
  person,
  pictures,
  place,
  plaque,
  prop,
  put,
  rigOf,
  rod,
  rods,
  roll,
  roundRect,
  rubble,
  scene,
  sheets,
  silhouette,
  sofa,
  stack,
  tooling,
  traced,
  words,
} from '../../../../kit/index.ts';

/**
 * Half the width of the house, whose middle is x 0: the walls run from -190 to 190, and the ground
 * slab goes 20 further on both sides. Enlarged by LARGE the walls come to 380 * 1.16, about 441.
 * Posts, wires, boards and roof carry their own numbers, so a change here must be carried over to
 * them by hand.
 */
const W = 190;
/** As large as the wall that its plan is drawn on. */
const LARGE = 1.16;
/**
 * Concrete, bricks and paint (31, 48 and 49) share this one outline, so each coat lies exactly
 * over the one before. It reaches from y -230 down to 20. The brick joints handed in as `inside`
 * run from -200 to 200, past both edges, so that no joint stops short of the outline.
 */
const box_ = (colour: string, inside?: Drawing): Drawing => cel(roundRect(-W, -230, 2 * W, 250, 5), colour, { inside });
/**
 * Middles of the four posts, each 22 wide, so the outermost reach x -181 and 181 and stay within
 * the walls at 190. The boards of 40 cover -174 to -54 and 54 to 174: a strip of 7 of every post
 * stays in sight beside them, and the middle stays open until the concrete comes.
 */
const posts = [-170, -58, 58, 170];

/** Where she looks out, and where one goes in: the same in chalk, in paint and next morning. */
const WINDOW = roundRect(-162, -196, 200, 160, 14);
/**
 * WINDOW and DOOR are path strings, which is why `plan` can join them into one chalk line while
 * part 49 fills them separately. The bars in `plan` are worked out by hand from the window: x -62
 * is -162 + 100 and y -116 is -196 + 80, its exact middle. Whoever moves the window moves those as
 * well. `finished` draws its larger window and door with numbers of its own and does not follow a
 * change here.
 */
const DOOR = roundRect(74, -120, 90, 150, 38);
/**
 * Two heads under one beam, drawn as a single closed outline about the origin, so it can be tilted
 * without wandering off. Its points lie between y -66 and 50, which is 116 in all, and note()
 * divides by that number to turn a wanted height into a scale: 174 gives 1.5. A new outline needs
 * a new divisor there.
 */
const NOTE = 'M-26,-50L44,-66V34A22,17 -14 1 1 26,18V-28L-8,-20V50A22,17 -14 1 1 -26,34z';

/** Outside, in the order of building. */
const OUTSIDE: Readonly<Record<number, Drawing>> = {
  54: cel(path`M${-W - 20},-4H${W + 20}L${W},40H${-W}z`, '#7A5238'),
  39: stack(
    rod('M-184,4H184M-178,22H178', '#C8805A', 5, { line: 3 }),
    line('M-150,-4V34M-90,-4V34M-30,-4V34M30,-4V34M90,-4V34M150,-4V34', '#C8805A', 5),
  ),
  41: stack(posts.map((x) => cel(roundRect(x - 11, -220, 22, 240, 3), '#D9A066'))),
  38: stack(
    [-180, -110, -40].map((y) =>
      line(path`M-180,${y}q20,-12 40,0t40,0t40,0t40,0t40,0t40,0t40,0t40,0t40,0`, '#57537A', 4),
    ),
  ),
  40: stack(
    [-1, 1].map((d) =>
      cel(roundRect(d * 114 - 60, -210, 120, 220, 4), '#E8C08A', {
        inside: line(path`M${d * 114 - 20},-220V20M${d * 114 + 20},-220V20`, '#B98A52', 4),
      }),
    ),
  ),
  31: box_('#B9B4C8', line('M-190,-150H190M-190,-70H190', '#97919F', 4)),
  48: box_(
    '#C8704A',
    line(Array.from({ length: 8 }, (_, r) => path`M-200,${-210 + r * 30}H200`).join(''), '#F2C9A8', 4),
  ),
  42: cel('M-232,-220Q-190,-240 -150,-300H150Q190,-240 232,-220z', '#8E4BA8', {
    inside: line('M-150,-280H150M-180,-250H180', '#6E3488', 6),
  }),
  49: box_(
    '#F7B8CE',
    stack(
      fill('M-200,-30H200V40H-200z', '#FFE07A'),
      // She looks out, and nobody hears it.
      cel(WINDOW, '#FFD95A', {
        inside: stack(
          at(bust({ ...LOOKS.heManyi, mood: 'love', look: 1 }, 60), -72, -40, { scale: 0.7 }),
          at(cel(NOTE, C.pink), 10, -146, { scale: 0.4, turn: 10 }),
        ),
      }),
      line('M-150,-136L-120,-172', '#FFFFFF', 6),
      cel(DOOR, '#C8364A'),
    ),
  ),
  44: stack(
    cel(roundRect(-120, -262, 240, 52, 9), '#FFF6E3'),
    at(words('致敬何老师', 38, { colour: C.red }), 0, -235),
    prop('microphone', 56, { x: 0, y: -300 }),
  ),
  50: stack(
    [-206, 206].map((x) =>
      stack(
        line(path`M${x},-200V-40`, '#8A5A3C', 4),
        [0, 1, 2, 3, 4].flatMap((i) =>
          [-8, 8].map((d) => cel(roundRect(x + d - 7, -180 + i * 28, 14, 20, 3), C.red, { line: 3 })),
        ),
      ),
    ),
  ),
};

/**
 * Ten dots to a row and five rows: i 13 is column 3 of row 1, at x -116 and y -384, and the last
 * one lies at 352, -126. Part 37 fills them dark and part 45 fills the same list in a tint of its
 * board, so the marks on the board sit exactly where the holes were.
 */
const wallDots = Array.from({ length: 50 }, (_, i) => ellipse(-350 + (i % 10) * 78, -470 + Math.floor(i / 10) * 86, 7));
/**
 * The board (45) and the flowers (56) both use this outline, so the later one covers the earlier
 * to the edge. It spans y -530 to -64; the studs of 43 have the same top and foot, and the floor
 * of 47 begins at -64 with the same width before it spreads to 440 on either side. Change the foot
 * in all three places, or a gap opens along the floor.
 */
const WALL = roundRect(-400, -530, 800, 466, 4);

/** Inside; the wall takes the whole width. */
const INSIDE: Readonly<Record<number, Drawing>> = {
  37: fill(wallDots.join(''), '#3D3046'),
  43: rod(Array.from({ length: 9 }, (_, i) => path`M${-360 + i * 90},-530V-64`).join(''), '#C9C3D6', 8),
  45: cel(WALL, '#F2D9A8', { inside: fill(wallDots.join(''), '#D9B87A') }),
  47: cel('M-400,-64H400L440,200H-440z', '#B5713F', {
    inside: line('M-240,-64L-290,200M-80,-64L-100,200M80,-64L100,200M240,-64L290,200', '#8F5530', 5),
  }),
  56: cel(WALL, '#8E4BA8', {
    inside: stack(
      Array.from({ length: 20 }, (_, i) =>
        prop('hibiscus', 56, {
          x: -330 + (i % 5) * 165 + (i % 10 > 4 ? 40 : 0),
          y: -470 + Math.floor(i / 5) * 110,
          line: 3,
        }),
      ),
    ),
  }),
  36: stack(line('M0,-530V-440', '#3D2436', 5), prop('mirror-ball', 130, { y: -400 })),
  34: stack(
    [-1, 1].map((d) =>
      stack(
        cel(roundRect(d * 262 - 58, -250, 116, 226, 10), '#43365C'),
        cel(ellipse(d * 262, -88, 42), '#C9C3D6', { inside: fill(ellipse(d * 262, -88, 18), '#57537A') }),
        cel(ellipse(d * 262, -192, 25), '#C9C3D6'),
      ),
    ),
  ),
  33: stack(
    cel(roundRect(-166, -310, 332, 196, 12), '#43365C'),
    cel(roundRect(-150, -294, 300, 164, 5), '#3F8FD8'),
    at(words('啊——啊——', 46, { colour: '#FFFFFF' }), 0, -212),
  ),
  46: at(sofa({ width: 330, colour: C.pink }), 0, 60),
  35: stack(
    cel(roundRect(-110, 74, 220, 18, 7), '#8A5A3C'),
    line('M-80,92V120M80,92V120', '#3D2436', 12),
    [-60, 0, 60].map((x, i) => prop(['watermelon', 'pineapple', 'grapes'][i] ?? 'grapes', 66, { x, y: 44 })),
  ),
  32: stack(rod('M190,100V-110', '#C9C3D6', 6, { line: 3.5 }), prop('microphone', 60, { x: 190, y: -126 })),
};

/** The way in: shut and lit from behind, then open. */
const frame = (colour: string, inside: Drawing) =>
  stack(
    fill(ellipse(0, -54, 96, 104), '#FFF3B8', { opacity: 0.75 }),
    cel(roundRect(-50, -130, 100, 150, 36), '#FFF6E3'),
    cel(roundRect(-39, -118, 78, 138, 28), colour, { inside }),
  );
/**
 * The two panels are joined into one path and drawn with one line. The knob sits on the right at x
 * 26, so the hinge has to be on the left, and that is the side on which openDoor hangs its leaf.
 */
const shutDoor = frame(
  '#C8364A',
  stack(
    line(roundRect(-24, -98, 48, 44, 12) + roundRect(-24, -40, 48, 44, 8), '#9E2438', 5),
    fill(ellipse(26, -46, 6), C.yellow),
  ),
);
/**
 * Built on the same frame as the shut door, so glow and surround stay put when one picture takes
 * the place of the other. The leaf is stacked on top and not passed as `inside`, because it swings
 * out of the opening: from the hinge at x -39 to -84, with its free edge 20 lower at the foot, as
 * if nearer. The knob goes with it, from 26 to -74.
 */
const openDoor = stack(
  frame('#FFD95A', fill('M-39,20L-10,-8H10L39,20z', '#FFF3B8')),
  cel('M-39,-92Q-66,-100 -84,-84V40L-39,20z', '#C8364A'),
  cel(ellipse(-74, -26, 6), C.yellow, { line: 3 }),
);

/** Chalk on the wall: what the neighbours want, and for whom. */
const plan = stack(
  [42, 48, 44].map((id) => traced(OUTSIDE[id] ?? stack(), '#FFFFFF')),
  line(path`${WINDOW}M-62,-196v160M-162,-116h200${DOOR}`, '#FFFFFF', 5, { opacity: 0.8 }),
);
/**
 * What one holds in the hand, by the same ids as OUTSIDE and INSIDE: every part there has its
 * small picture here. Roof and sign are the real parts made smaller (the roof is 464 wide, and
 * 0.24 of that is about 111), so a change to the part shows here too. wants() and `drill` also
 * draw from this list. Lookups fall back on an empty stack(), so a mistyped id raises no error and
 * simply leaves the picture out.
 */
const tools: Readonly<Record<number, Drawing>> = {
  54: digger(122),
  39: rods(),
  41: rods('#D9A066', 12),
  38: stack(rod(ellipse(0, 0, 32, 28), '#8F89A3', 8, { line: 3.5 }), line('M24,18L50,40', '#57537A', 5)),
  40: sheets('#E8C08A'),
  31: pail('#B9B4C8'),
  48: prop('brick', 90),
  42: at(OUTSIDE[42] ?? stack(), 0, 0, { scale: 0.24 }),
  49: prop('paintbrush', 88),
  44: at(OUTSIDE[44] ?? stack(), 0, 0, { scale: 0.4 }),
  50: prop('firecracker', 84),
  37: stack(cel('M-40,-18H14V12H-12L-16,44H-38L-34,12H-40z', C.orange), cel('M14,-10H40L52,-3L40,4H14z', '#C9C3D6')),
  43: rod('M-30,-40V40M0,-40V40M30,-40V40M-44,-30H44M-44,30H44', '#C9C3D6', 6, { line: 3.5 }),
  45: roll('#F2D9A8'),
  47: sheets('#B5713F'),
  56: roll('#8E4BA8', '#F7B8CE'),
  36: prop('mirror-ball', 84),
  34: prop('speaker-high-volume', 80),
  33: monitor([], { width: 92 }),
  46: centred(at(sofa({ width: 330, colour: C.pink }), 0, 0, { scale: 0.3 })),
  35: prop('watermelon', 80),
  32: prop('microphone', 84),
};
/** A pail over the head, hands over what is left open. */
const deaf = (look: PersonOptions, colour: string): Drawing => {
  // Pose, mood and shadow come after the spread, so they win over whatever the look brings along.
  // The result is kept in a variable because the measuring and the drawing below must use the very
  // same figure.
  const bears: PersonOptions = { ...look, pose: 'ears', mood: 'scared', shadow: false };
  // Asked anew for each neighbour, so that the pail follows the figure's own head instead of a
  // fixed height.
  const [x, y] = anchors(bears).hair;
  // The anchor counts upwards and the drawing downwards, hence the minus; the 6 pulls the pail a
  // little down over the head. A hair anchor at height 200 would put it at y -194. The half turn
  // sets it upside down, and it comes after the person in the stack so that it covers the head.
  return stack(person(bears), at(pail(colour), x, -y + 6, { turn: 180, scale: 1.25 }));
};
/**
 * The order counts, since they are fetched by index: the first becomes `left`, the second `right`.
 * In `pots` both stand together at 0.56, the second drawn later and 14 lower, so she is in front
 * where they overlap.
 */
const NEIGHBOURS: readonly Drawing[] = [
  deaf({ age: 'old', hair: 'bald', outfit: 'vest' }, '#6FB7D9'),
  deaf({ sex: 'f', hair: 'curly', outfit: 'pyjamas' }, '#F2A93B'),
];
/** Loud ones are large; `size` is the height. */
const note = (size: number, x: number, y: number, turn = 0, colour: string = C.yellow) =>
  at(cel(NOTE, colour, { line: 8 }), x, y, {
    scale: size / 116,
    turn,
  });

/** What she thinks of all the time; the tail points down to her. */
const wants = (id: number) =>
  stack(
    cel(
      'M-64,-54Q-66,-100 -22,-100Q6,-126 38,-102Q80,-104 80,-62Q104,-30 70,-8Q46,18 12,4Q-24,20 -50,-2Q-88,-18 -64,-54z',
      '#FFFFFF',
      { line: 5 },
    ),
    cel(ellipse(-40, 24, 12, 10), '#FFFFFF', { line: 4 }),
    cel(ellipse(-58, 46, 7, 6), '#FFFFFF', { line: 4 }),
    at(centred(tools[id] ?? stack()), 8, -50),
  );

/** Where the bare wall lets her song out: whoever sees it closes that before the flowers hide it. */
const leak = (x: number, y: number, size: number, turn: number, colour?: string) =>
  stack(
    at(
      cel('M-70,-16L-34,-30L-22,-62L10,-40L44,-58L46,-20L84,-4L48,20L52,52L12,40L-20,62L-30,28L-66,22z', '#FFD9A8', {
        line: 6,
        inside: fill('M-90,24H90V80H-90z', '#F2B48A'),
      }),
      x,
      y,
      { scale: size / 96, turn },
    ),
    line(path`M${x + size * 0.8},${y}l26,16l8,26l24,10M${x - size * 0.68},${y - 4}l-22,-18l-26,4`, '#3D2436', 5),
    note(size, x + 4, y - 4, turn, colour),
  );

/** The house on whose balcony it all begins. */
const front = stack(
  cel(roundRect(60, -40, 256, 676, 4), '#E9A27C', {
    inside: line(Array.from({ length: 15 }, (_, i) => path`M60,${i * 40}H316`).join(''), '#DB8D68', 4),
  }),
  at(balconyDoor({ width: 150, height: 170 }), 228, 286),
  cel(roundRect(176, 400, 90, 84, 5), '#BFE8F8', { inside: line('M221,400V484', '#FFFFFF', 7) }),
);
/** The wall behind the plot: the neighbours have drawn on it what they need. */
const fireWall = stack(
  cel(roundRect(316, 96, 760, 530, 4), '#8D86A8', {
    inside: line(
      Array.from({ length: 15 }, (_, r) =>
        path`M316,${130 + r * 34}H1076`.concat(
          Array.from({ length: 8 }, (_, c) => path`M${340 + c * 96 + (r % 2) * 48},${130 + r * 34}v34`).join(''),
        ),
      ).join(''),
      '#7F7899',
      4,
    ),
  }),
);

/** Next morning: a large window, and not a sound comes out. */
const finished = stack(
  cel('M96,700Q150,680 190,560H810Q850,680 904,700z', '#8E4BA8', {
    inside: line('M170,610H830M140,656H860', '#6E3488', 8),
  }),
  cel(roundRect(136, 696, 728, 560, 6), '#F7B8CE', { inside: fill('M130,1170H870V1260H130z', '#FFE07A') }),
  at(OUTSIDE[44] ?? stack(), 500, 990, { scale: 1.34 }),
  cel(roundRect(192, 756, 380, 374, 26), '#6E3488', { inside: fill(ellipse(382, 930, 190), '#FFD95A') }),
  cel('M640,1254V880Q640,800 728,800T816,880V1254z', '#C8364A', {
    inside: line('M672,1254V890Q672,836 728,836T784,890V1254', '#9E2438', 8),
  }),
);
/** What she sings cannot get any further. */
const pane = stack(
  note(150, 250, 850, -14, C.pink),
  note(120, 516, 830, 12),
  note(96, 520, 1040, -10, C.pink),
  note(90, 246, 1046, 10),
  // She stands behind the wall, not before it.
  fill('M270,1130H500V1170H270z', '#F7B8CE'),
  fill('M270,1170H500V1251H270z', '#FFE07A'),
  cel('M182,1114H582V1150H182z', '#FFF6E3'),
  line(roundRect(192, 756, 380, 374, 26), '#3D2436', 26),
  line(roundRect(192, 756, 380, 374, 26), '#FFF6E3', 14),
  line('M226,860L290,790M232,900L330,792', '#FFFFFF', 10, { opacity: 0.7 }),
);
/**
 * Takes whatever scene() takes after the place, by borrowing that parameter's type, so it needs no
 * list of its own. `end` calls it with nothing and gets the bare lane, `fallen` adds three notes.
 * Neither has the fire wall or the front house, which belong to `bg` alone.
 */
const lane = (...things: Parameters<typeof scene>[1][]) =>
  scene(place('lane.end', { size: 'full', time: 'dawn', things: 'none' }), ...things);

/**
 * Names matter here: a bare id is the tool, and `part`, `wants` and `tried` before an id give the
 * built thing, the wish and the early attempt. The level class puts together `tried` and the id of
 * the dropped piece in the same way. Outside parts are enlarged by LARGE, like the chalk plan in
 * `bg`, so that they fit it; inside parts are already drawn at full size. The bricks of `inside`
 * look strewn but are computed, so they fall alike each time: i 6 gives 1038 % 940 = 98, hence x
 * -382.
 */
export default pictures('f22637', {
  bg: scene(
    place('lane.end', { time: 'dawn', things: 'none' }),
    put(fireWall, 0, 0),
    put(at(plan, 0, 0, { scale: LARGE }), 546, 646),
    put(front, 0, 0),
  ),
  inside: stack(
    cel(roundRect(-500, -390, 1000, 780, 0), '#6E5A4A', { line: 0 }),
    // Bare bricks and an echo.
    Array.from({ length: 34 }, (_, i) =>
      line(path`M${-480 + ((i * 173) % 940)},${-370 + ((i * 97) % 480)}h52v24h-52z`, '#5E4F40', 5),
    ),
    leak(-170, -176, 100, -10),
    leak(40, -20, 80, 8, C.pink),
    leak(196, -166, 116, 12),
    fill('M-500,136H500V390H-500z', '#8A7462'),
    line('M-500,136H500M-330,136L-440,390M-110,136L-150,390M110,136L150,390M330,136L440,390', '#75614F', 6),
  ),
  /** The walls are shut, and her song has found another way. */
  below: rigOf(
    stack(
      cel('M-150,14L-96,-8L-62,-26L-18,-6L34,-28L76,-6L146,10L96,30L40,24L-6,42L-54,26L-104,32z', '#3D3046'),
      note(120, -70, -54, -14),
      note(92, 26, -84, 8, C.pink),
      note(72, 96, -34, 14),
    ),
    { idle: 'bounce' },
  ),
  ...Object.fromEntries(Object.entries(OUTSIDE).map(([id, part]) => [`part${id}`, at(part, 0, 0, { scale: LARGE })])),
  ...Object.fromEntries(Object.entries(INSIDE).map(([id, part]) => [`part${id}`, part])),
  ...Object.fromEntries(Object.entries(tools)),
  rail: parapet({ width: 190, height: 70 }),
  /** At six in the morning, where there is most room. */
  star: live('heManyi', { mood: 'love', pose: 'cheer', holds: [undefined, prop('microphone', 60)] }),
  loud: rigOf(
    stack(
      note(190, -176, -40, -12),
      note(170, 186, -20, 12, C.pink),
      note(96, -96, -196, 8, C.pink),
      note(90, 116, -190, -8),
    ),
    { idle: 'bounce' },
  ),
  notes: rigOf(stack(note(130, -160, 40, -16), note(96, -40, -40, 4, C.pink), note(110, 140, 30, 14)), {
    idle: 'bounce',
  }),
  // Too early: she is a statue, has a hat, a coat of paint or a medal, sings through the flowers, and sits before nothing.
  tried31: person({
    ...LOOKS.heManyi,
    skin: '#C9C4D6',
    hairColour: '#9F99B0',
    colour: '#B4AEC4',
    legs: '#B4AEC4',
    wears: [],
    mood: 'shock',
    pose: 'cheer',
    shadow: false,
    holds: [undefined, silhouette(prop('microphone', 60), '#8F89A3')],
  }),
  tried42: at(OUTSIDE[42] ?? stack(), 0, -150, { scale: 0.86 }),
  tried49: person({
    ...LOOKS.heManyi,
    skin: '#FF9CC0',
    hairColour: '#E8709C',
    colour: '#FFC4DC',
    legs: '#FF9CC0',
    wears: [],
    mood: 'love',
    pose: 'cheer',
    shadow: false,
    holds: [undefined, silhouette(prop('microphone', 60), '#E8709C')],
  }),
  tried44: stack(
    line('M-34,-244L-84,-196M34,-244L84,-196', C.red, 9),
    cel(roundRect(-112, -204, 224, 50, 9), '#FFF6E3'),
    at(words('致敬何老师', 36, { colour: C.red }), 0, -178),
  ),
  tried56: stack(
    INSIDE[56] ?? stack(),
    leak(-170, -320, 150, -10),
    leak(40, -170, 130, 8, C.pink),
    leak(230, -330, 170, 12),
  ),
  tried46: stack(
    cel(roundRect(-190, -60, 380, 150, 34), C.pink, { inside: line('M-150,-60V90M150,-60V90', '#C23A62', 7) }),
    line('M-120,90V112M120,90V112', '#3D2436', 14),
    at(plaque('背面', 34, { colour: '#FFF6E3' }), 0, 14, { turn: -5 }),
  ),
  letter: stack(
    cel(roundRect(-34, -24, 68, 48, 4), '#FFF6E3', { inside: line('M-34,-24L0,6L34,-24', '#C9B48A', 4) }),
    prop('pushpin', 26, { y: -24 }),
  ),
  pots: creature(
    '街坊',
    stack(
      at(NEIGHBOURS[0] ?? stack(), -34, -14, { scale: 0.56 }),
      at(NEIGHBOURS[1] ?? stack(), 42, 0, { scale: 0.56 }),
    ),
  ),
  ...Object.fromEntries([56, 46, 32].map((id) => [`wants${id}`, wants(id)])),
  listens: live('heManyi', { mood: 'cry', pose: 'cover', look: 1 }),
  singer: live('heManyi', { mood: 'love', pose: 'cheer', look: -1, holds: [undefined, prop('microphone', 60)] }),
  rooster: creature('公鸡', prop('rooster', 110)),
  digger: rigOf(onFeet(digger(330)), { idle: 'shake' }),
  door: at(shutDoor, 0, 0, { scale: LARGE }),
  doorAjar: at(openDoor, 0, 0, { scale: LARGE }),
  pointer: rigOf(cel('M-17,-70H17V-34H40L0,8L-40,-34H-17z', C.yellow), { idle: 'bounce' }),
  wire: rigOf(prop('sparkles', 130), { idle: 'shake' }),
  brushing: tooling('brush', 'idle'),
  bang: rigOf(stack(prop('collision', 160), prop('firecracker', 80)), { idle: 'shake' }),
  drill: rigOf(at(tools[37] ?? stack(), 0, 0, { scale: 1.5 }), { idle: 'shake' }),
  end: lane(),
  finished,
  pane,
  sings: live('heManyi', {
    mood: 'love',
    pose: 'cheer',
    look: 1,
    shadow: false,
    holds: [undefined, prop('microphone', 60)],
  }),
  /** He is next. */
  booked: creature(
    '公鸡',
    stack(
      prop('rooster', 330),
      rod('M-196,150V-10M-226,152H-166', '#C9C3D6', 9),
      at(prop('microphone', 110), -186, -40, { turn: -8, flip: true }),
      at(plaque('7', 64, { width: 96, height: 76, colour: '#FFF6E3', ink: C.red }), 6, 34, { turn: -6 }),
    ),
  ),
  fallen: lane(put(stack(note(230, 250, 640, -12), note(260, 740, 600, 10, C.pink), note(120, 640, 470)), 0, 0)),
  ruin: at(rubble('#F7B8CE', '#C8704A', 1.25), 0, 0, { scale: 1.7 }),
  still: live('heManyi', { mood: 'love', pose: 'cheer', holds: [undefined, prop('microphone', 60)] }),
  left: creature('街坊', NEIGHBOURS[0] ?? stack()),
  right: creature('街坊', NEIGHBOURS[1] ?? stack()),
  banner: card.whole(
    '#F2B48A',
    stack(
      note(120, -190, -330, -14),
      note(130, 200, -340, 12, C.pink),
      at(bust({ ...LOOKS.heManyi, pose: 'cheer', mood: 'love' }, 60), 0, -200, { scale: 1.1 }),
      [54, 48, 49].map((id) => OUTSIDE[id] ?? stack()),
      at(OUTSIDE[42] ?? stack(), 0, -176, { turn: -7 }),
    ),
    { scale: 0.37, y: 184 },
  ),
});
