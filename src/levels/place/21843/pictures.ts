/** A bridge as steep as a cat's back, a cradle on top of it: it is about to rain. */
import {
  at,
  C,
  card,
  cel,
  type Drawing,
  dressUp,
  dyed,
  ellipse,
  fill,
  gradient,
  guest,
  INK,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  phone,
  pictures,
  potted,
  prop,
  rod,
  roundRect,
  row,
  shine,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Looks shared by the child in the pot, the grown figure and the one in the last scene. They are
 * spread first, so whatever is written after them wins: `planted` turns calm into happy, `sisterA`
 * turns the long hair into a bun.
 */
const BAI: PersonOptions = { sex: 'f', hair: 'long', outfit: 'scholar', colour: '#E4E9F5', mood: 'calm' };
/**
 * Shared in the same way by `dozing`, the dressed figure and `sisterB`. A colour changed here
 * reaches the sleeping child, but not item 38 or `sisterB`, which bring their own.
 */
const QING: PersonOptions = { sex: 'f', hair: 'twin', outfit: 'scholar', colour: '#D3E8DC', mood: 'smug' };
/**
 * The baby in `crib` is not made from these looks, so a change here does not reach it. The vest
 * gives way to the scholar's outfit with item 24 and in `donor`.
 */
const XIAN: PersonOptions = { hair: 'topknot', outfit: 'vest', mood: 'happy' };
/**
 * The card is 68 by 30 around its own middle, then lifted by 6, so it reaches from -21 to 9. A
 * longer name has to fit into those 68.
 */
const plate = (text: string) =>
  at(stack(cel(roundRect(-34, -15, 68, 30, 6), '#FFF6E3'), at(words(text, 22), 0, 1)), 0, -6);
/** She has had herself planted: whoever comes out of a pot grows by day. */
const planted = stack(
  potted(
    stack(
      at(person({ ...BAI, age: 'toddler', mood: 'happy', shadow: false, look: 1, armsDo: ['hold', 'up'] }), 0, 44, {
        scale: 0.86,
      }),
      prop('seedling', 66, { y: -196 }),
    ),
    { width: 168 },
  ),
);
/** And this one grows in her sleep. */
const dozing = at(
  person({
    ...QING,
    age: 'toddler',
    mood: 'sleep',
    shadow: false,
    pose: 'kneel',
    wears: ['nightcap'],
    armsDo: ['up', 'hold'],
  }),
  -30,
  0,
  { scale: 0.86 },
);
/** They have come a thousand years for this. */
const owed = stack(
  cel('M-196,74Q10,80 196,-18L190,24Q10,142 -184,116z', '#FFF3D0', {
    inside: line('M-192,88Q10,96 194,0', '#E8D2A0', 4),
  }),
  at(stack(prop('umbrella', 46, { x: -78 }), at(words('来还伞了', 34), 22, 2)), 4, 72, { turn: -11 }),
);
/** Whoever wears this has not had his bottle yet. */
const bib = at(
  stack(cel('M-30,-22Q0,-4 30,-22L34,18Q0,42 -34,18z', '#FFFFFF', { line: 4 }), at(words('奶', 25), 0, 6)),
  0,
  6,
);
/**
 * The baby comes first, so that the wooden front hides its lower half. The rocker is one curve
 * drawn twice, 16 wide in dark and 8 wide in wood, which leaves an outline of 4 on both sides. Its
 * lowest edge lies near 30; in `small3` that becomes 30 * 1.36 - 40, about 1, so the cradle stands
 * on the ground line there.
 */
const crib = stack(
  at(
    person({ age: 'baby', outfit: 'onesie', colour: '#FFE3A8', mood: 'happy', shadow: false, bears: { chest: bib } }),
    0,
    -24,
    { scale: 0.84 },
  ),
  cel('M-78,-54H78L66,6H-66z', '#D9974A', { inside: line('M-44,-60V10M-14,-60V10M16,-60V10M46,-60V10', '#A8682E', 6) }),
  line('M-74,10Q0,34 74,10', '#3D2436', 16),
  line('M-74,10Q0,34 74,10', '#D9974A', 8),
);
const STONE = '#C6C3DA';
/** Steps up from both sides; the crown lies so high that everybody has to look up. */
const archBridge = (width: number, rise: number) => {
  // x counts from the middle of the bridge, and y is negative upwards from the foot of the stairs.
  // The flat crown takes 96 on each side, so the width has to be more than 192: below that the
  // steps would run backwards.
  const half = width / 2;
  const steps = 7;
  // Width 900 and rise 220 give steps about 50.6 deep and 31.4 high; with rise 300 the depth stays
  // and the height grows to about 42.9.
  const [run, up] = [(half - 96) / steps, rise / steps];
  // Corners of one staircase, from the foot to the crown: each step adds its foot and the point
  // straight above it, and the next step's foot makes the tread. With rise 220 the right side
  // starts (450, 0), (450, -31.4), (399.4, -31.4). Only the last step adds the edge of the crown,
  // (96, -220).
  const side = (to: 1 | -1) =>
    Array.from({ length: steps }, (_, i) => [to * (96 + (steps - i) * run), -(i * up)] as const).flatMap(
      ([x, y], i) => [[x, y] as const, [x, y - up] as const, ...(i === steps - 1 ? [[to * 96, -rise] as const] : [])],
    );
  // Both sides are listed from foot to crown, so the right one is turned round to go down again.
  // Joined, they leave the flat crown between -96 and 96; unturned, the outline would jump from
  // the crown to the far foot and cross itself.
  const edge = [...side(-1), ...side(1).reverse()];
  // The outline goes on down to 260, below the stairs, and comes back round the opening, whose top
  // lies at 0.54 of the rise: about -119 for a rise of 220. The thin line follows that arch a
  // little further out, at 0.66.
  return stack(
    cel(
      path`M${edge.map(([x, y]) => `${x},${y}`).join('L')}V260H${width * 0.27}Q${width * 0.24},${-rise * 0.5} 0,${-rise * 0.54}Q${-width * 0.24},${-rise * 0.5} ${-width * 0.27},260H${-half}z`,
      STONE,
      { shade: '#A9A5C4' },
    ),
    line(
      path`M${-width * 0.3},260Q${-width * 0.28},${-rise * 0.6} 0,${-rise * 0.66}Q${width * 0.28},${-rise * 0.6} ${width * 0.3},260`,
      '#9A96B8',
      6,
    ),
  );
};
/**
 * `high` is the waterline, from which hills and ripples are measured, so 520 and 900 show the same
 * shore at two heights. The hills reach 20 below it and the water is painted last, so no gap shows
 * between them.
 */
const lake = (high: number) => [
  fill(`M0,0h1000v${high}h-1000z`, gradient(['#B9C9DC', '#E6EBF0'])),
  fill(
    `M0,${high}Q120,${high - 150} 300,${high - 40}Q520,${high - 190} 700,${high - 60}Q860,${high - 150} 1000,${high - 50}V${high + 20}H0z`,
    '#86BFA2',
  ),
  cel(`M-20,${high}H1020V1800H-20z`, '#7FB8C4', {
    shade: '#6AA2B2',
    inside: line(`M60,${high + 60}h120M760,${high + 90}h150M420,${high + 130}h160`, '#B6DCE4', 6),
  }),
];
/** An umbrella for two, its stick down to 330. */
const canopy = (colour: string, folds: string) =>
  stack(
    rod('M0,-90V330', '#8A5A3C', 12),
    cel(
      'M-330,10Q-290,-210 0,-232Q290,-210 330,10Q270,-34 212,4Q156,-38 100,2Q50,-36 0,2Q-50,-36 -100,2Q-156,-38 -212,4Q-270,-34 -330,10z',
      colour,
      {
        inside: line(
          'M0,-232Q-120,-130 -100,2M0,-232Q-220,-140 -212,4M0,-232V2M0,-232Q120,-130 100,2M0,-232Q220,-140 212,4',
          folds,
          6,
        ),
      },
    ),
  );
/** The one he buys to lend it. */
const newUmbrella = stack(
  canopy('#E8455E', '#B82E48'),
  line('M212,2v36', INK, 5),
  at(stack(cel(roundRect(-62, -38, 124, 76, 10), '#FFFFFF'), at(words('￥39', 54, { colour: C.red }), 0, 1)), 212, 72, {
    turn: 24,
  }),
);
/** It is about to rain. */
const clouds = [
  [180, 150, 1.1, '#8E9DB8'],
  [620, 120, 1.4, '#7F8FAC'],
  [860, 190, 1, '#95A4BE'],
].map(([x, y, scale, colour]) =>
  at(
    cel('M-150,40Q-190,-10 -130,-36Q-110,-90 -40,-74Q10,-110 62,-66Q130,-70 134,-18Q180,10 144,40z', `${colour}`, {
      line: 4,
    }),
    Number(x),
    Number(y),
    { scale: Number(scale) },
  ),
);
/** He has lent one, too, and nobody has come to return it. */
const boat = stack(
  at(
    person({
      age: 'old',
      hair: 'bald',
      outfit: 'vest',
      wears: ['bambooHat'],
      mood: 'doubt',
      shadow: false,
      pose: 'crossed',
    }),
    0,
    40,
    {
      scale: 0.32,
    },
  ),
  cel('M-92,-6Q0,14 92,-10Q74,42 0,42Q-74,42 -92,-6z', '#A8673A', { inside: line('M-90,14H90', '#7A4632', 5) }),
);
/**
 * The stone stands on its origin, and its rounded top ends near -109, halfway between -96 and the
 * control point at -122. The two signs take up that height, so a third one needs a taller stone.
 */
const tablet = stack(
  cel('M-40,0V-96Q0,-122 40,-96V0z', '#9A96B8'),
  at(words('断', 36), 0, -72),
  at(words('桥', 36), 0, -30),
);
/**
 * All four ribs and the rag start at the upper end of the stick, (-58, -236). Whoever moves that
 * end has to move it in each of these paths, or the umbrella falls apart.
 */
const ribs = stack(
  rod('M0,40L-58,-236', '#8A5A3C', 9),
  rod(
    'M-58,-236Q-180,-224 -214,-140M-58,-236Q-130,-206 -138,-128M-58,-236Q14,-206 22,-128M-58,-236Q64,-224 98,-140',
    '#5A5578',
    7,
  ),
  cel('M-58,-236Q-130,-206 -138,-128L-176,-136Q-150,-216 -58,-236z', '#6A63C8', { line: 4 }),
);
/**
 * Scattered by remainders instead of by chance, so the rain looks the same at each drawing. With
 * 1000 by 760, drop 8 starts at 1096 % 1000 = 96 and 1688 % 760 = 168. A drop started near the
 * lower edge still runs up to 52 beyond `high`.
 */
const drops = (width: number, high: number, many: number) =>
  line(
    Array.from({ length: many }, (_, i) => path`M${(i * 137) % width},${(i * 211) % high}l-16,52`).join(''),
    '#EAF6FF',
    6,
    { opacity: 0.85 },
  );
/**
 * Painted from back to front. The bridge's foot would reach 1170 + 260 = 1430, but the paving
 * covers it from about 1205 on, and the scene puts the three figures on that paving, at 1320 to
 * 1334. The bridge runs from 230 to 1130, past the right edge of the 1000 wide lake.
 */
const parting = ownScreen(
  lake(900),
  at(stack(clouds), 0, 400),
  at(archBridge(900, 300), 680, 1170),
  cel('M-20,1216Q300,1190 1020,1226V1800H-20z', '#B9B4CC', {
    inside: line('M0,1270H1000M120,1216V1270M380,1206V1270M640,1270V1340M240,1270V1340', '#9A94B4', 6),
  }),
  drops(1000, 1400, 90),
);
/**
 * The pin goes first, so the bun hides its middle and only the two ends look out; the red bead
 * then covers the upper end.
 */
const bun_ = stack(
  rod('M-40,4L38,-46', C.yellow, 5),
  cel(ellipse(0, -20, 30, 26), '#43304A', {
    inside: line('M-22,-12Q-12,-36 10,-34M-8,-4Q4,-24 24,-22', '#6E5A78', 4),
  }),
  cel(ellipse(42, -50, 9), C.red, { line: 3 }),
  line('M42,-40v16', C.red, 4),
);
/**
 * Worn with item 34, which the level treats as the eggs: `heap` stands beside the bridge from then
 * on, unless the bowl is there already and the shells come at once.
 */
const tote = stack(
  line('M-16,-22Q0,-52 16,-22', '#8A5A3C', 6),
  cel(roundRect(-27, -22, 54, 56, 5), '#FFF6E3'),
  at(words('环保', 22, { colour: C.green }), 0, 6),
);
/**
 * The hole is a painted patch, not a gap: its blue stays the same whatever lies behind the
 * umbrella.
 */
const old_ = stack(prop('umbrella', 96, { y: -30 }), cel(ellipse(-16, -46, 8, 6), '#8FB8D0', { line: 3 }));
const deed = stack(
  cel(roundRect(-26, -34, 52, 68, 4), '#C8364A'),
  at(words('房产', 22, { colour: C.yellow }), 0, -10),
  cel(ellipse(8, 18, 9), C.yellow, { line: 3 }),
);
/**
 * The keys come last, so that they lie over the purse and hang out below its edge at 28.
 */
const purse = stack(
  cel('M-24,-10H24L28,28H-28z', '#8FBF9A'),
  cel(roundRect(-26, -20, 52, 14, 5), '#6E9F7A', { line: 4 }),
  prop('key', 26, { x: 26, y: 30 }),
  prop('old-key', 26, { x: 10, y: 38 }),
);
/** A cloud of her own. */
const wet = stack(
  line('M-34,-34v16M-12,-30v24M12,-34v20M34,-32v16M-24,-6v14M24,-4v14', '#2F9BE0', 7),
  cel('M-52,-38Q-74,-62 -44,-72Q-34,-98 -4,-88Q26,-100 38,-74Q72,-66 50,-38z', '#6F7F9E', { line: 4 }),
);
/**
 * Scattered like `drops`, but around the origin, since the scene places it by a spot: x starts
 * between -340 and 349, y between -300 and 279. The closing shows it under the name `rain`, before
 * the cut to `parting`.
 */
const shower = stack(
  Array.from({ length: 46 }, (_, i) =>
    line(path`M${-340 + ((i * 137) % 690)},${-300 + ((i * 89) % 580)}l-10,34`, '#BFE0F5', 5, { opacity: 0.8 }),
  ),
);

/**
 * It reaches from -23 down to 20 and 18 to each side. `heap` relies on this: its lowest row sits
 * at -20, so the eggs touch the ground line, and 32 from one to the next makes them overlap by 4.
 */
const egg = cel('M0,-23C11,-23 18,-8 18,3A18,17 0 0 1 -18,3C-18,-8 -11,-23 0,-23z', '#FFE9CF', {
  line: 4,
  inside: line('M-8,-8Q-5,-14 -1,-15', '#FFFFFF', 4),
});
/** Thirty, as many as one person may buy: eight, seven, six, five and four. */
const heap = (one: Drawing) =>
  stack(
    [8, 7, 6, 5, 4].flatMap((many, high) =>
      Array.from({ length: many }, (_, i) => at(one, (i - (many - 1) / 2) * 32, -20 - high * 27)),
    ),
  );
/** Swallowed whole, and the camera with them: she is a snake, after all. */
const fullOf = (...more: Drawing[]) =>
  stack(
    cel(ellipse(0, 26, 56, 58), '#5CB8A0', { line: 5 }),
    [
      [-24, 4, -14],
      [22, 4, 12],
      [-36, 34, 8],
      [36, 34, -8],
      [0, 66, 0],
    ].map(([x = 0, y = 0, turn = 0]) =>
      at(cel('M0,-19C9,-19 15,-6 15,3A15,14 0 0 1 -15,3C-15,-6 -9,-19 0,-19z', '#8AD3BE', { line: 3 }), x, y, { turn }),
    ),
    ...more,
  );
/**
 * The translucent patch in the belly's own colour lies over the camera, so that it seems to be
 * inside. `fullOf()` without it is for a meal at which the camera has not come yet.
 */
const full = fullOf(
  prop('camera-with-flash', 50, { y: 30 }),
  fill(ellipse(0, 30, 30, 24), '#5CB8A0', { opacity: 0.45 }),
);
/**
 * The scene stands them on the same spot as the eggs, and the level hides the one as it shows the
 * other. The fifth shell is drawn last and higher, on top of the row.
 */
const shells = stack(
  [
    [-62, -14, -20],
    [-24, -8, 12],
    [18, -14, -8],
    [58, -9, 24],
    [-4, -30, 30],
  ].map(([x = 0, y = 0, turn = 0]) =>
    at(cel('M-18,-4L-11,-10L-5,-2L2,-10L9,-3L18,-8Q20,14 0,15Q-20,14 -18,-4z', '#FFE9CF', { line: 4 }), x, y, { turn }),
  ),
);

/**
 * The names are a contract: the scene asks for pictures such as `shower` or `small1`, and its
 * owners for the figures `bai`, `xian` and `qing`. Inside a figure the numbers are the items it
 * can wear, while `sprout`, `milk`, `wet`, `full` and `swallowed` are switched by the level
 * itself, three on and two off at the opening. JavaScript lists number-like keys first, in rising
 * order, so `sprout` comes after 35 although it is written before 30.
 */
export default pictures('f21843', {
  bg: ownScene(
    lake(520),
    // One gap in the weather, and somebody sits in it.
    at(shine(330, '#FFDF7A', 1), 506, 380),
    clouds,
    at(archBridge(900, 220), 506, 738),
    drops(1000, 760, 24),
  ),
  sky1: prop('last-quarter-moon-face', 78),
  sky2: prop('sun-with-face', 88),
  small1: dozing,
  small2: planted,
  small3: stack(at(owed, 0, -30), at(crib, 0, -40, { scale: 1.36 })),
  boat,
  // Whoever comes out of a pot leaves prints.
  mud: stack(
    [
      [-58, 30, 24],
      [-22, -4, 18],
      [14, 28, 24],
      [50, -8, 18],
    ].map(([x = 0, y = 0, turn = 0]) =>
      at(
        fill(
          [
            'M-9,0Q-12,-14 0,-14Q13,-14 10,0Q6,10 8,20Q6,30 -1,29Q-9,28 -7,18Q-6,8 -9,0z',
            ellipse(-9, -20, 4),
            ellipse(0, -23, 4),
            ellipse(9, -20, 4),
          ].join(''),
          '#6B3E1C',
        ),
        x,
        y,
        { turn: turn + 40 },
      ),
    ),
  ),
  // His house with a view of the lake, and with the lake inside.
  leak: stack(
    cel(ellipse(0, 0, 88, 74), '#FFFFFF', { line: 4 }),
    cel(ellipse(84, 52, 11), '#FFFFFF', { line: 4 }),
    cel(roundRect(-44, -14, 88, 62, 4), '#FFE3A8', { line: 4 }),
    fill('M-42,22Q-21,12 0,22T42,22V46H-42z', '#5AAEE0'),
    cel('M-60,-12L0,-56L60,-12z', '#D9694A', { line: 4 }),
    cel('M-14,-30L2,-40L12,-28L4,-16L-10,-18z', '#43304A', { line: 3 }),
    line('M-10,-6v16M2,-10v20M14,-6v16', '#3F8FD0', 6),
  ),
  tablet,
  // Not fear: her stomach.
  growl: at(words('咕噜', 46, { colour: '#E8673F' }), 0, 0, { turn: -10 }),
  eggs: heap(egg),
  shells,
  parting,
  newUmbrella,
  // Soaked under four ribs and a rag, he gives them the good one.
  donor: guest('恩人', {
    ...XIAN,
    outfit: 'scholar',
    mood: 'laugh',
    look: -1,
    armsDo: [{ to: [-120, 232] }, { to: [86, 232] }],
    holds: [undefined, ribs],
  }),
  sisterA: guest('白衣', {
    ...BAI,
    hair: 'bun',
    outfit: 'fairy',
    colour: '#FFFFFF',
    legs: '#FFFFFF',
    mood: 'doubt',
    look: 1,
    armsDo: ['hips', { to: [100, 272] }],
  }),
  sisterB: guest('青衣', {
    ...QING,
    hair: 'bob',
    outfit: 'hanfu',
    colour: '#5CB8A0',
    wears: [['towel', '#8FD0B8']],
    mood: 'shock',
    look: 1,
    armsDo: ['cheeks', 'cheeks'],
    bears: { belly: full },
  }),
  name1: plate('青衣'),
  name2: plate('白衣'),
  name3: plate('恩人'),
  ...dressUp(
    'bai',
    '白衣',
    { ...BAI, beams: 'shy' },
    {
      // Out of the pot, and still growing.
      sprout: ['hair', prop('seedling', 74, { y: -30 })],
      30: { outfit: 'fairy', colour: '#FFFFFF', legs: '#F0F3FF' },
      31: ['feet', at(row([prop('flat-shoe', 40), prop('flat-shoe', 40)], 4), 0, 18)],
      32: ['hair', at(bun_, 0, -6)],
      33: ['leftHand', phone([], { height: 60 })],
      34: ['leftHand', at(tote, -26, 36)],
      35: ['rightHand', at(old_, 14, -22)],
    },
  ),
  ...dressUp('xian', '恩人', XIAN, {
    24: { outfit: 'scholar' },
    25: ['leftHand', prop('watch', 36, { y: -24 })],
    // Until a minute ago he was on the bottle.
    milk: ['mouth', cel('M-21,-4Q-12,-17 0,-10Q12,-17 21,-4Q10,-5 0,-2Q-10,-5 -21,-4z', '#FFFFFF', { line: 3 })],
    26: ['rightHand', cel('M-18,-16L20,-20L24,18L-12,22z', '#FFFFFF')],
    27: ['belly', deed],
    28: ['leftHand', at(dyed(prop('closed-umbrella', 96), '#E8455E'), -14, 20)],
  }),
  ...dressUp(
    'qing',
    '青衣',
    { ...QING, beams: 'laugh' },
    {
      // The rain has found the one bare head.
      wet: ['hair', wet],
      full: ['belly', fullOf()],
      swallowed: ['belly', full],
      38: { outfit: 'hanfu', colour: '#5CB8A0', legs: '#3F9A86' },
      39: ['towel', '#8FD0B8'],
      40: ['belly', prop('camera-with-flash', 56)],
      41: ['leftHand', prop('bowl-with-spoon', 60)],
      42: ['rightHand', at(purse, 0, 24)],
    },
  ),
  36: prop('sun-with-face', 84),
  37: prop('last-quarter-moon-face', 80),
  29: prop('baby-bottle', 72),
  glow: stack(prop('sparkles', 190), prop('dizzy', 90, { x: 50, y: 60 })),
  shower,
  banner: card.plain(
    '#8FC4C8',
    [crib, 222, 172, { scale: 0.9 }],
    [prop('baby-bottle', 70, { turn: 215 }), 258, 70],
    [prop('umbrella', 170), 90, 76],
    [person({ ...BAI, outfit: 'fairy', mood: 'shy', shadow: false }), 84, 338, { scale: 0.8 }],
  ),
});
