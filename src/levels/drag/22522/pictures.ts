/** A fish stall between two walls of ice: fifteen tubs lie on their mouths, and what belongs in them is queueing for the time clock. */
import {
  at,
  C,
  card,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  framed,
  guest,
  head,
  INK,
  LOOKS,
  ladle,
  line,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  prop,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Ten corners, 36 degrees apart from the top on, alternate between `r` and 0.46 of it. With r = 50
 * the first is 0,-50 and the second, at radius 23, is 14,-19; rounding keeps the path short.
 */
const star = (r: number) =>
  `M${Array.from({ length: 10 }, (_, i) => {
    const [a, q] = [(i * Math.PI) / 5 - Math.PI / 2, i % 2 ? r * 0.46 : r];
    return `${Math.round(Math.cos(a) * q)},${Math.round(Math.sin(a) * q)}`;
  }).join('L')}z`;
/**
 * `x` is where the two eyes touch, as their middles lie one radius to each side. The right one
 * sits 3 higher, and both pupils are moved 2 to the right and 1 down, which gives the glance.
 */
const eyes = (x: number, y: number, r = 8) =>
  stack(
    cel(ellipse(x - r, y, r), '#FFFFFF', { line: 3 }),
    cel(ellipse(x + r, y - 3, r), '#FFFFFF', { line: 3 }),
    fill(ellipse(x - r + 2, y + 1, r * 0.45) + ellipse(x + r + 2, y - 2, r * 0.45), INK),
  );
/**
 * One drawing serves 48, 49 and 50, which scene.ts declares equal: any difference between them
 * would promise the player a distinction that the level doesn't make.
 */
const crab = stack(
  prop('crab', 88),
  at(
    cel(roundRect(-13, -18, 26, 34, 3), '#FFF6E3', { line: 3, inside: line('M-7,-9h14M-7,-2h14', C.red, 3) }),
    34,
    -34,
    {
      turn: 14,
    },
  ),
);
/**
 * Keyed by the number of the piece. The export at the end walks these keys and makes a tub for
 * each, so a new creature also needs an entry in `TUBS`, and one in `HEADS` if its head isn't in
 * the middle.
 */
const things: Record<number, Drawing> = {
  48: crab,
  49: crab,
  50: crab,
  51: prop('lobster', 100),
  52: prop('octopus', 92),
  53: prop('blowfish', 90),
  54: prop('squid', 98),
  55: prop('shrimp', 92),
  56: prop('oyster', 84),
  57: prop('turtle', 94),
  58: stack(
    cel(star(50), C.orange, { inside: fill(ellipse(0, 26, 4) + ellipse(26, -8, 4) + ellipse(-26, -8, 4), '#FFE0B0') }),
    eyes(0, -4),
    line('M-8,14q8,7 16,0', INK, 4),
  ),
  59: stack(
    cel('M-48,0Q-20,-34 28,-22L52,-34L48,0L52,34L28,22Q-20,34 -48,0z', '#C9A46C', {
      inside: fill(ellipse(4, 12, 7) + ellipse(24, -4, 5) + ellipse(-16, 16, 5), '#94774C'),
    }),
    eyes(-18, -8),
  ),
  60: cel('M-48,10Q-50,-20 -20,-19Q10,-26 36,-15Q54,-4 46,13Q28,26 0,23Q-36,28 -48,10z', '#7A5A94', {
    inside: line('M-34,-14l-4,-10M-12,-18l0,-10M12,-18l3,-10M32,-10l8,-8M-28,8h8M-4,10h8M20,6h8', '#A98AC0', 7),
  }),
  61: prop('spiral-shell', 86),
  62: stack(
    cel('M-124,-4Q-112,-19 -90,-15Q-40,-28 12,-11Q70,7 128,-9Q72,20 6,11Q-52,-3 -90,14Q-114,13 -124,-4z', '#D5DDEE', {
      inside: line('M-84,-6Q-26,-16 26,0Q72,10 112,2', '#9FB0D0', 5),
    }),
    eyes(-104, -6, 6),
  ),
};

/** What each tub tells of who works in it, and its colour. */
const TUBS: Record<number, readonly [string, ...(Drawing | undefined)[]]> = {
  ...Object.fromEntries(
    [48, 49, 50].map((id) => [
      id,
      ['#FF8A5C', cel('M-38,-4L-18,-24V-12H18V-24L38,-4L18,16V4H-18V16z', '#FFFFFF', { line: 4 })],
    ]),
  ),
  51: ['#F7C53B', plaque('时价', 26, { colour: C.red })],
  52: [
    '#F2F5FB',
    stack(
      line('M-54,-28H54', INK, 5),
      [C.red, C.blue, C.yellow, C.green, C.pink, C.orange, C.purple, C.teal].map((colour, i) =>
        cel(roundRect(-52 + i * 13.2, -28, 11, i % 2 ? 34 : 26, 2), colour, { line: 3 }),
      ),
    ),
  ],
  53: [
    '#8ED0A0',
    stack(
      prop('adhesive-bandage', 50, { x: -20, y: -12, line: 3.5 }),
      prop('adhesive-bandage', 46, { x: 22, y: 2, line: 3.5, turn: 70 }),
    ),
  ],
  54: [
    '#F2F5FB',
    fill(
      ellipse(-16, -8, 24, 17) +
        ellipse(4, -20, 11) +
        ellipse(22, 6, 12, 9) +
        ellipse(-40, 10, 6) +
        ellipse(34, -18, 6) +
        'M-26,0h9v24q-5,8 -9,0zM-6,0h8v16q-4,7 -8,0z',
      '#2B2357',
    ),
  ],
  55: ['#5FB8E8'],
  56: [
    '#E79AB0',
    // One of them never says a word, another one has nothing to say it with.
    prop('zipper-mouth-face', 58, { y: -12, line: 3.5 }),
  ],
  // Two of them bring their own house; the other one also has a telephone.
  57: [
    '#5FB8E8',
    stack(
      cel('M-46,-6L0,-40L46,-6z', C.red, { line: 4 }),
      cel(roundRect(-36, -8, 72, 28, 3), '#FFF6E3', { line: 4 }),
      at(words('自带', 24, { colour: INK }), 0, 7),
    ),
  ],
  // One for each foot.
  58: [
    '#5A4FA8',
    stack(
      line('M-46,-30H46', '#FFFFFF', 4),
      [C.red, C.yellow, C.green, C.pink, C.teal].map((colour, i) =>
        at(cel('M-6,-14H6V4Q8,10 16,12Q18,20 8,20H-2Q-8,18 -6,8z', colour, { line: 3 }), i * 18 - 38, -14, {
          scale: 0.9,
        }),
      ),
    ),
  ],
  59: ['#B9C1DE'],
  60: [
    '#8ED0A0',
    stack(at(plaque('头', 24, { colour: '#FFFFFF' }), -24, -6), at(plaque('尾', 24, { colour: '#FFFFFF' }), 24, -6)),
  ],
  61: ['#FF8A5C', prop('telephone', 58, { y: -8, line: 3.5 })],
  62: ['#5FB8E8', line('M-84,-8H84M-84,-18v20M84,-18v20', '#FFFFFF', 7)],
};
/**
 * Half the width of a tub. With the rim, an ordinary one is 2 * 56 + 8 = 120 wide and fits the 126
 * between two columns in scene.ts; number 62 is 244 wide and takes two columns.
 */
const half = (id: number) => (id === 62 ? 118 : 56);
/**
 * The frame depends on the number alone and not on what is drawn. So the overturned and the
 * occupied tub share one size and origin, and nothing jumps when one takes the place of the other.
 */
const boxed = (thing: Drawing, id: number) => framed(thing, id === 62 ? -128 : -66, -112, id === 62 ? 256 : 132, 146);

/** On its mouth, as the shift left it. */
const overturned = (id: number): Drawing => {
  // Only the first drawing after the colour is used. Numbers 55 and 59 have none, and both leave
  // through their own branches below.
  const [colour = '', clue] = TUBS[id] ?? [];
  const w = half(id);
  // An arch open at the bottom from -30 to 30, instead of a tub with walls and a rim.
  if (id === 55) return boxed(cel('M-60,26Q-54,-52 0,-52Q54,-52 60,26H30Q24,-10 0,-10Q-24,-10 -30,26z', colour), id);
  // A shallow dish with its broad side down, only 22 high; the short stroke lies on its wall.
  if (id === 59)
    return boxed(
      stack(
        cel('M-44,6H44L58,26H-58z', colour),
        cel(roundRect(-62, 18, 124, 10, 5), colour),
        line('M-14,13h28', INK, 5),
      ),
      id,
    );
  // Narrow above and wide below, as the mouth is at the bottom: for w = 56 the wall goes from 42
  // to 54 on either side, and the rim reaches 60. The clue is painted last, upon the wall.
  return boxed(
    stack(
      cel(path`M${14 - w},-46Q0,-54 ${w - 14},-46L${w - 2},20H${2 - w}z`, colour),
      cel(roundRect(-w - 4, 14, w * 2 + 8, 14, 7), colour),
      clue,
    ),
    id,
  );
};
/**
 * `x` and `y` mark the middle of the lower edge, from which the cloth rises 15. The stripes run
 * from 18 above to 4 below, and `inside` keeps them to the cloth.
 */
const towel = (x: number, y: number) =>
  cel(path`M${x - 20},${y}q-2,-15 20,-15t20,15q-20,7 -40,0z`, '#FFFFFF', {
    line: 3.5,
    inside: line(path`M${x - 8},${y - 18}v22M${x + 8},${y - 18}v22`, C.pink, 4),
  });
/** These are long and flat. */
const LOW = new Set([60, 62]);
/**
 * Where the towel goes, in the coordinates of the finished tub, that is after the creature has
 * been raised. Number 62 has its eyes at (-104, -6); raised by 46 they are at -52, and the towel
 * at -62 rests just above them. Numbers not listed get the middle, at a height derived from their
 * drawing.
 */
const HEADS: Record<number, readonly [number, number]> = {
  62: [-92, -62],
  59: [-16, -20],
  60: [-18, -62],
  57: [-30, -72],
  48: [0, -76],
  49: [0, -76],
  50: [0, -76],
};
/** The right way up, with whoever lies in it up to the chest. */
const occupied = (id: number): Drawing => {
  // The fallbacks let an unknown number yield an empty tub instead of an exception.
  const [colour = ''] = TUBS[id] ?? [];
  const w = half(id);
  const thing = things[id] ?? stack();
  const [x, y] = HEADS[id] ?? [0, thing.y - 38];
  // This one isn't raised: the dish is drawn over its lower half from 6 downwards, and the towel
  // goes on last.
  if (id === 59)
    return boxed(
      stack(thing, cel('M-58,10H58L46,28H-46z', colour), cel(roundRect(-62, 6, 124, 10, 5), colour), towel(6, -20)),
      id,
    );
  // The overturned wall upside down: for w = 56 it is 54 to each side at the top and 42 at the
  // bottom. Number 55 becomes a round bowl.
  const body =
    id === 55 ? 'M-60,-36H60Q54,28 0,28Q-54,28 -60,-36z' : path`M${2 - w},-34H${w - 2}L${w - 14},26H${14 - w}z`;
  // The wall and the rim come after the creature and hide its lower part. Those in `LOW` are
  // raised by 46 instead of 52, or a gap would open below them: the belly of 62 near its head is
  // at 14, thus at -32, just behind the rim that begins at -36; raised by 52 it would float at
  // -38.
  return boxed(
    stack(
      at(thing, 0, -34 - (LOW.has(id) ? 12 : 18)),
      towel(x, y),
      cel(body, colour),
      cel(roundRect(-w - 4, -36, w * 2 + 8, 13, 6), colour),
    ),
    id,
  );
};

/**
 * The origin is at the foot, so it can be stood on the floor. The post goes up to -90, ten further
 * than the lower edge of the case, and leaves no gap there.
 */
const timeClock = stack(
  rod('M0,0V-90', '#8FA6C4', 12),
  cel(ellipse(0, 0, 40, 9), '#8FA6C4'),
  cel(roundRect(-46, -186, 92, 106, 12), C.teal),
  cel(ellipse(0, -146, 29), '#FFFFFF', { line: 4 }),
  line('M0,-146L14,-128M0,-146V-168', INK, 5),
  line('M-26,-98H26', INK, 8),
);

/**
 * Shared by the stall, the last picture and the banner, which spread it and then override single
 * fields; an override has to come after the spread to count.
 */
const OWNER: PersonOptions = { sex: 'f', hair: 'bun', outfit: 'apron', colour: C.red };
/**
 * A single boot from the side, toe to the right. The last picture turns two of them by -112 and
 * -104, so that they lie where they were kicked off.
 */
const boot = (x: number, y: number, turn: number) =>
  at(
    stack(
      cel('M-26,-96H22V-26Q56,-22 62,0V14H-26z', C.yellow, { inside: fill('M-30,2H70V20H-30z', '#E08A2E') }),
      cel(roundRect(-30, -104, 56, 18, 8), C.yellow),
    ),
    x,
    y,
    { turn },
  );

/**
 * Heights of the shelves on the page, 135 apart like the rows of `tub` in scene.ts. Both have to
 * change together, or the tubs leave the ice.
 */
const ROWS = [640, 775, 910, 1045];
/**
 * `x` is the left end of the ice and `y` its middle. The ice is 262 wide, enough for two tubs; the
 * board of 280 is painted over its lower half and juts out on both sides.
 */
const ledge = (y: number, x: number) =>
  stack(
    cel(path`M${x},${y - 16}q30,-14 62,-4t66,-2t64,2t70,0V${y + 16}H${x}z`, '#EAF8FF', {
      line: 4,
      inside: fill(ellipse(x + 60, y, 20, 6) + ellipse(x + 170, y - 2, 26, 6), '#BFE4F7'),
    }),
    cel(path`M${x - 8},${y + 8}h280v24h-280z`, '#8FA6C4', { line: 4 }),
  );
/**
 * What is seen through the door, in colours for two times of day. It goes from 380 to 620, and in
 * the shop the posts at 388 and 612, each 24 wide, cover both its edges.
 */
const street = (sky: string, far: string, lamp: string) =>
  stack(
    fill('M380,520H620V1060H380z', sky),
    fill('M380,700h60v-50h44v70h50v-40h50v30h40V1060H380z', far),
    fill([400, 448, 500, 552, 590].map((x, i) => roundRect(x, 740 + (i % 2) * 36, 16, 20, 3)).join(''), lamp),
    fill('M380,960H620V1060H380z', '#7D8FB0'),
  );
/**
 * The tiled walls come first, then the ledges, and the posts last, since they hide the inner ends
 * of the walls.
 */
const sides = stack(
  [0, 612].map((x) =>
    stack(
      fill(path`M${x},440h388V1070h-388z`, '#4FA3B8'),
      line(
        Array.from({ length: 9 }, (_, i) => path`M${x},${500 + i * 64}h388`).join('') +
          Array.from({ length: 6 }, (_, i) => path`M${x + 34 + i * 64},440V1070`).join(''),
        '#63B4C6',
        4,
      ),
    ),
  ),
  [120, 612].map((x) => ROWS.map((y) => ledge(y, x))),
  [388, 612].map((x) => cel(path`M${x - 12},430h24V1074h-24z`, '#D9E2F0')),
);

/**
 * Painted from back to front. The floor begins at 1066 and so cuts off the walls and posts, which
 * reach down to 1070 and 1074. Its seams are 110 apart at the back and 260 at the front, which
 * makes the floor recede.
 */
const shop = ownScreen(
  fill('M0,0H1000V1750H0z', '#3D8FA6'),
  street('#27306B', '#1D2454', '#FFE27A'),
  sides,
  cel('M366,440H634V560H366z', '#C3CEE0', { inside: line('M360,520H640M360,540H640', '#97A6C0', 5) }),
  fill('M0,1066H1000V1750H0z', '#6E86A8'),
  line(
    Array.from({ length: 7 }, (_, i) => path`M${500 + (i - 3) * 110},1068L${500 + (i - 3) * 260},1750`).join('') +
      'M0,1130H1000M0,1220H1000M0,1340H1000',
    '#7F98BA',
    6,
  ),
  fill(ellipse(300, 1150, 130, 16) + ellipse(720, 1270, 150, 20) + ellipse(240, 1320, 90, 12), '#A9C4E0', {
    opacity: 0.6,
  }),
);

/** The shutter is down to the knees of whoever still wants to buy; the largest tub is hers. */
const spa = stack(
  clipTo(
    stack(
      street('#FFDDA8', '#EBAE80', '#FFF3C9'),
      at(
        person({ ...LOOKS.grandma, pose: 'squat', mood: 'shock', holds: [prop('basket', 120), undefined] }),
        500,
        1062,
        {
          scale: 0.8,
        },
      ),
    ),
    'M400,800H600V1066H400z',
  ),
  cel('M400,562H600V838H400z', '#C3CEE0', {
    inside: line(Array.from({ length: 8 }, (_, i) => path`M396,${588 + i * 34}H604`).join(''), '#97A6C0', 5),
  }),
  cel('M392,830H608V852H392z', '#8FA6C4'),
  at(words('八点收摊', 46, { colour: C.red, line: 6 }), 500, 612),
  at(
    stack(
      cel('M-84,-62L80,-70L88,58L-78,66z', '#FFF6E3'),
      at(words('海鲜通知', 24, { colour: INK }), 0, -36),
      at(words('九点上班', 38, { colour: INK }), 2, 10),
      prop('crab', 44, { x: 70, y: 54, line: 3 }),
    ),
    500,
    736,
  ),
  rod('M598,852Q690,1030 812,1066', '#F2F5FB', 4),
  clipTo(
    at(
      person({
        ...OWNER,
        outfit: 'towel',
        colour: '#FFFFFF',
        wears: [['towel', C.pink], 'cucumbers'],
        mood: 'happy',
        armsDo: [{ to: 'hair', goes: 'behind' }, { to: [96, 262] }],
        holds: [undefined, prop('cup-with-straw', 90)],
      }),
      390,
      1432,
      { scale: 1.25, turn: -6 },
    ),
    'M100,700H900V1300H100z',
  ),
  boot(708, 1146, -112),
  boot(816, 1132, -104),
  Array.from({ length: 12 }, (_, i) => cel(ellipse(236 + i * 48, 1176 - (i % 2) * 8, 34, 24), '#F4FCFF', { line: 4 })),
  cel('M186,1176H814L760,1336H240z', C.red, { inside: line('M190,1236H810', '#FFB0A0', 8) }),
  cel(roundRect(170, 1164, 660, 28, 14), C.red),
);

/**
 * Each creature gives three pictures: `48` is itself, `48place` its overturned tub and `48new` the
 * tub with it inside. `Object.keys` yields strings, hence `Number(id)` for the lookups. `spa` is
 * drawn in page coordinates from 0 to 1000 and 0 to 1750, and is moved by half of both so that its
 * origin is the middle of the page.
 */
export default pictures('f22522', {
  bg: shop,
  owner: guest('老板娘', {
    ...OWNER,
    wears: [['headband', C.yellow]],
    mood: 'angry',
    pose: 'scold',
    armsDo: [undefined, 'up'],
    holds: [undefined, at(ladle(150), 0, -60, { turn: 180 })],
  }),
  boots: stack(
    [-1, 1].map((side) =>
      cel(path`M${side * 40 - 27},-104h54l3,68q${14 + side * 8},14 10,36h-76q-6,-22 8,-36z`, C.yellow, {
        inside: fill('M-100,-14H100V10H-100zM-100,-110H100V-88H-100z', '#E08A2E'),
      }),
    ),
  ),
  ...things,
  ...Object.fromEntries(
    Object.keys(things).flatMap((id) => [
      [`${id}place`, overturned(Number(id))],
      [`${id}new`, occupied(Number(id))],
    ]),
  ),
  timeClock,
  seal: stack(prop('seal', 112), cel('M-34,-2Q-14,10 6,-2L-12,34z', '#FFFFFF', { line: 3.5 })),
  crabStick: cel(roundRect(-40, -13, 80, 26, 8), '#FFF6EE', {
    line: 4,
    inside: fill('M-50,-20H50V-2H-50z', '#FF6B5A'),
  }),
  spa: framed(at(spa, -500, -875), -500, -875, 1000, 1750),
  banner: card.plain(
    card.ground('boards', '#4FA3B8'),
    [head({ ...OWNER, wears: [['headband', C.yellow]], mood: 'angry', look: 1 }), 92, 78, { scale: 1.08 }],
    [timeClock, 264, 196, { scale: 0.86 }],
    [crab, 66, 160, { scale: 0.9 }],
    [crab, 150, 158, { scale: 0.9 }],
    [crab, 224, 158, { scale: 0.9 }],
  ),
});
