/** An old bath house: three men in one another's clothes, and behind the steamed door an office that has taken leave. */
import {
  at,
  bust,
  C,
  cage,
  card,
  cel,
  clipTo,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  type Garment,
  head,
  LOOKS,
  line,
  locker,
  longBench,
  onFeet,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  priceTag,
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
 * The pool and the patch in front of each bather share this colour; if they differed, the patch
 * that hides the lower body would show.
 */
const WATER = '#6CC9DE';

/**
 * The order is a contract with index.ts, where kind 0 to 5 is added to a man's first id and kind 1
 * is the top.
 */
type Set = readonly [hat: Garment, top: Garment, trousers: Garment, shoes: Garment, neck: Garment, hand: Garment];

/**
 * Makes a garment for both feet out of one shoe by placing a mirrored copy to the left of it.
 */
const pair_ = (shoe: Drawing): Garment => {
  const both = row([at(shoe, 0, 0, { flip: true }), shoe], 4);
  // Centres the pair on the feet wherever the row begins. With x = -10 and width = 100 the shift
  // is -40, and the pair spans -50 to 50.
  return ['feet', at(both, -both.x - both.width / 2, 4)];
};
/**
 * Knot first, then the blade, both in the drawing's own coordinates from the collar down; garment
 * 42 and the figure counts each place it for themselves.
 */
const tie = stack(
  cel('M-8,-4H8L5,10H-5z', C.red, { line: 3.5 }),
  cel('M-5,10H5L11,52L0,64L-11,52z', C.red, { line: 3.5 }),
);
/**
 * Taking 34 from each y moves the sparkles up to between -10 and 44, over the loose hoodie that is
 * picture 45.
 */
const glitter = [
  [-30, 30],
  [-8, 50],
  [14, 24],
  [32, 46],
  [-20, 74],
  [22, 78],
].map(([x = 0, y = 0]) => prop('sparkle', 14, { x, y: y - 34, line: 0 }));
/** Row upon row, as far as the cloth goes. */
const sequins = stack(
  ['#FFD3EA', '#FFE26B', '#FFFFFF'].map((colour, i) =>
    fill(
      Array.from({ length: 30 }, (_, k) => k)
        .filter((k) => k % 3 === i)
        .map((k) => ellipse(((k % 6) - 2.5) * 17 + (Math.floor(k / 6) % 2 ? 8 : 0), Math.floor(k / 6) * 17 - 30, 5.5))
        .join(''),
      colour,
    ),
  ),
);
/**
 * The tag 租 says that the trophy is hired, which fits the note on the door about giving something
 * back at six.
 */
const cup = stack(prop('trophy', 62), at(priceTag('租'), 26, 4, { scale: 0.4 }));

/**
 * This set is entirely the boss's own, including the top. The other two sets swap their tops in
 * topOf before anybody owns them.
 */
const OFFICE: Set = [
  'hat',
  { outfit: 'suit', colour: '#3F4A7D', only: 'top' },
  { outfit: 'suit', legs: '#3F4A7D', only: 'legs' },
  pair_(prop('mans-shoe', 46)),
  ['neck', at(tie, 0, 6)],
  ['rightHand', at(prop('briefcase', 70), 0, 26)],
];
/**
 * Hat, trousers, shoes, neck and hand are grandpa's, but the green winter top is hao's and gets id
 * 51.
 */
const OLD: Set = [
  ['bobble', '#35BDB2'],
  { outfit: 'winter', colour: '#8A9A5A', only: 'top' },
  { outfit: 'tee', legs: '#9A6B48', only: 'legs' },
  pair_(slipper(46, '#6A5A78')),
  ['scarf', '#5CC94C'],
  ['rightHand', at(cage(80, prop('bird', 34)), 0, 46)],
];
/**
 * Hao's own things apart from the pink top with the sequins, which is grandpa's and gets id 45.
 * That is the thing the solution first offers to the wrong man.
 */
const SHINY: Set = [
  ['headband', '#FFFFFF'],
  { outfit: 'hoodie', colour: '#FF5DA8', only: 'top', bears: { chest: sequins } },
  { outfit: 'tee', legs: '#F7F5FF', only: 'legs' },
  pair_(prop('running-shoe', 46)),
  'necklace',
  ['rightHand', at(cup, 0, -10)],
];
/** The top tells least of all whose it is: the sequins dance on the square with grandfather, the rags are hired. */
const topOf = (set: Set, [, top]: Set): Set => [set[0], top, ...set.slice(2)] as unknown as Set;
/**
 * Position becomes id: numbered(38, OFFICE) runs from 38 for the hat to 43 for the hand. The
 * ranges starting at 38, 44 and 50 touch without overlapping, so a seventh garment in a set would
 * run into the next man's ids.
 */
const numbered = (from: number, set: Set) =>
  Object.fromEntries(set.map((garment, i): [number, Garment] => [from + i, garment]));

/** Who asked for leave: in the middle of the water line, those at the back first. */
const BATHERS: readonly (readonly [x: number, y: number, size: number, look: PersonOptions])[] = [
  [470, 338, 0.84, { sex: 'm', age: 'old', hair: 'bald' }],
  [302, 344, 0.84, { hair: 'crew', wears: ['glasses'] }],
  [640, 344, 0.84, { hairColour: 'brown', wears: ['moustache'] }],
];
/**
 * 准 means granted. Each bather holds this slip up in the second hand, with the origin just below
 * its lower edge.
 */
const slip = stack(cel(roundRect(-38, -96, 76, 88, 5), '#FFFFFF'), at(words('准', 56, { colour: C.red }), 0, -52));
/** What he has signed, as whom. */
const leave = stack(
  cel(roundRect(-56, -134, 112, 126, 6), '#FFFFFF'),
  at(words('全准', 46, { colour: C.red }), 0, -100),
  line('M-40,-70H40', '#B9B4D6', 4),
  at(words('贾总', 40), 0, -40),
);
/**
 * Centred for a bare chest, from -34 to 44, unlike the tie above, which hangs down from the neck.
 */
const officeTie = stack(cel('M-9,-34H9L6,-20H-6z', C.red), cel('M-6,-20H6L13,30L0,44L-13,30z', C.red));
/**
 * Two flat ellipses follow each body: a pale one, then a wider one in the colour of the water 6
 * lower, so that a thin bright rim is left where the body meets the surface. The look is spread
 * last and may override what stands before it.
 */
const bathers = BATHERS.map(([x, y, size, look], i) =>
  stack(
    at(
      bust({
        outfit: 'trunks',
        mood: i % 3 ? 'happy' : 'laugh',
        bears: { chest: officeTie },
        armsDo: [undefined, 'up'],
        holds: [undefined, slip],
        ...look,
      }),
      x,
      y,
      { scale: size },
    ),
    fill(ellipse(x, y + 6, 104 * size, 15 * size), '#DDF6FB'),
    fill(ellipse(x, y + 12, 124 * size, 15 * size), WATER),
  ),
);
/**
 * Drawn in the coordinates of the whole scene, because it is used twice: as background, and
 * clipped to an ellipse for each peephole. The first hole, for instance, is centred at (470, 212).
 * The bather at the back comes before the ripples, the other two after them, and the ledge covers
 * the lower edge of the water last.
 */
const pool = stack(
  fill('M190,60H810V520H190z', '#BFE3EC'),
  cel('M190,214L330,120L400,96L470,124L640,214z', '#5E8FC0'),
  cel('M354,112L400,96L448,115L430,134L408,120L388,136L372,122z', '#FFFFFF'),
  fill(ellipse(690, 116, 30, 30), C.red),
  fill('M190,196H810V520H190z', WATER),
  line('M190,196H810', '#FFFFFF', 7),
  bathers.slice(0, 1),
  line('M240,412h50M490,424h60M740,410h40', '#DDF6FB', 5),
  bathers.slice(1),
  cel('M180,452H820V530H180z', '#8FC7C0'),
  line('M260,456V520M360,456V520M460,456V520M560,456V520M660,456V520M760,456V520', '#6FAAA6', 4),
);
/**
 * The joints fan out from the wall: the one at 500 runs straight down, the one at 0 ends at -400
 * and the one at 1000 at 1400.
 */
const tiles = Array.from({ length: 11 }, (_, i) => path`M${i * 100},520L${(i - 5) * 180 + 500},780`).join('');
/**
 * The pane takes over the fields of a plain fill and replaces its svg, to add an opacity of 0.97.
 * The handle is an offset from the middle, so 118 on the left door and -118 on the right one bring
 * both handles to the gap.
 */
const door = (handle: number) =>
  stack(
    {
      ...fill(roundRect(-150, -222, 300, 444, 6), '#EDF4F7'),
      svg: `<path d="${roundRect(-150, -222, 300, 444, 6)}" fill="#EDF4F7" opacity="0.97"/>`,
    },
    rod(roundRect(-146, -218, 292, 436, 6), '#D79A5E', 10, { line: 4 }),
    line('M-90,-150v70M-40,40v90M60,-60v110M104,-170v50', '#FFFFFF', 6),
    cel(roundRect(handle - 7, 78, 14, 62, 7), '#D79A5E'),
  );
/** What somebody must not forget, written with a finger over his head. */
const wiped = (notes: readonly string[], x: number) =>
  stack(
    notes.map((note, i) => at(words(note, 35, { colour: '#5E93A8' }), x, -184 + i * 42)),
    [-30, 22].map((side, i) => line(path`M${x + side},${-202 + notes.length * 42}v${i ? 34 : 22}`, '#5E93A8', 4)),
  );
/**
 * The locker between 5 and 7. It is given no number, and a pale patch with two dots marks where
 * the plate was; the plate with the 6 lies about as a thing of its own.
 */
const nameless = stack(
  locker({ width: 100, height: 440, colour: '#E8A765' }),
  cel(roundRect(-22, -330, 44, 32, 4), '#F6CD9C', { line: 0 }),
  fill(ellipse(-14, -314, 3, 3), '#6A4A3C'),
  fill(ellipse(14, -314, 3, 3), '#6A4A3C'),
);

/** What he has on by mistake can also be taken off him: then he stands there in his vest. */
const stripped = (name: string, dressed: ReturnType<typeof dressUp>): ReturnType<typeof dressUp> => {
  // The cast is needed because dressUp's result is read by name and the type does not say that the
  // entry is a rig. The name must therefore be that of the figure, not of one of its garments.
  const { parts, figure } = dressed[name] as ReturnType<typeof rigOf>;
  // A numbered part gets three looks, so that index.ts can choose 2 for nothing at all after 0 for
  // wrong and 1 for own. Number('leave') is NaN and so falsy, which leaves that part with its
  // former count.
  const looks = Object.fromEntries(
    Object.entries(figure.looks ?? {}).map(([part, count]) => [part, Number(part) ? 3 : count]),
  );
  // Copies are returned at each level, and what dressUp handed over stays unchanged.
  return { ...dressed, [name]: { parts, figure: { ...figure, looks } } };
};

/** Whose office it is, and whose signature it bears. */
const PASSED_OVER: PersonOptions = {
  ...LOOKS.boss,
  outfit: 'suit',
  colour: '#3F4A7D',
  legs: '#3F4A7D',
  mood: 'shock',
  look: 1,
  armsDo: ['shrug', { to: [132, 236] }],
};

/**
 * For each man the first set is his own and the second what he wears by mistake. They have to
 * agree with wearerOf in index.ts: the boss's top is on grandpa, while the rest of the boss's set
 * is on hao. If a set is swapped here alone, giving a thing back would strip the wrong garment
 * from somebody. The key leave exists in hao's own set alone, and the closing steps turn it on.
 * The figures counts and leads and the picture dropped appear once the doors slide apart.
 */
export default pictures('f23455', {
  bg: ownScene(
    '#D9EBDD',
    pool,
    cel('M-10,-10H1010V66H-10z', '#F3E3C3'),
    fill('M0,520H1000V780H0z', '#B9C6D8'),
    line(tiles, '#A3B1C8', 4),
    line('M0,590H1000M0,680H1000', '#A3B1C8', 4),
    line('M0,520H1000', '#3D2436', 6),
  ),
  ...Object.fromEntries(
    BATHERS.map(([x, y, size], i) => [`peep${i}`, clipTo(pool, ellipse(x, y - 150 * size, 100 * size, 92 * size))]),
  ),
  doorLeft: stack(door(118), wiped(['三点开会'], -56), wiped(['喂鸟', '领舞'], 92)),
  doorRight: stack(door(-118), wiped(['六点还'], 74)),
  lockersLeft: row([locker({ width: 100, height: 440, number: '5' }), nameless], 0),
  lockersRight: row(
    [
      locker({ width: 100, height: 440, colour: '#8CC29A', number: '7' }),
      locker({ width: 100, height: 440, number: '8' }),
    ],
    0,
  ),
  bench: longBench({ width: 330, colour: '#C98A50' }),
  plate: stack(plaque('6', 40, { width: 68, height: 48, colour: '#FFF3CF' }), line('M-12,17h24', '#3D2436', 4)),
  cloth: stack(
    cel('M-30,0L-22,-20H34L28,0z', '#4DB23E'),
    cel('M-30,0H28L26,44Q0,50 -27,44z', '#5CC94C'),
    line('M-20,14h38M-20,28h37', '#3E9A3A', 4),
  ),
  ...stripped(
    'boss',
    dressUp(
      'boss',
      'boss',
      { outfit: 'vest', mood: 'sad', beams: 'shock', look: 1 },
      numbered(38, OFFICE),
      numbered(38, OLD),
    ),
  ),
  ...stripped(
    'grandpa',
    dressUp(
      'grandpa',
      'grandpa',
      { outfit: 'vest', mood: 'shock', pose: 'sit', armsDo: [undefined, { to: [98, 178] }] },
      numbered(44, topOf(OLD, SHINY)),
      numbered(44, topOf(SHINY, OFFICE)),
    ),
  ),
  ...stripped(
    'hao',
    dressUp(
      'hao',
      'jiaHao',
      { outfit: 'vest', mood: 'smug', look: -1, armsDo: ['wave', undefined] },
      { ...numbered(50, topOf(SHINY, OLD)), leave: ['leftHand', leave] },
      numbered(50, topOf(OFFICE, SHINY)),
    ),
  ),
  /** He has seen who is in the water. */
  counts: rigOf(stack(person({ ...PASSED_OVER, wears: ['moustache', 'hat'] }), at(tie, 0, -226)), { idle: 'breathe' }),
  /** He leads the dance, with or without an office. */
  leads: rigOf(
    person({
      ...LOOKS.grandpa,
      outfit: 'hoodie',
      colour: '#FF5DA8',
      legs: '#9A6B48',
      bears: { chest: sequins },
      mood: 'laugh',
      pose: 'cheer',
      holds: [undefined, at(cage(80, prop('bird', 34)), 0, 30)],
    }),
    { idle: 'bounce' },
  ),
  dropped: onFeet(prop('briefcase', 74)),
  45: stack(prop('ph:hoodie', 92, { tint: '#FF5DA8' }), glitter),
  banner: card.whole(
    '#8FC4D8',
    head({ ...LOOKS.boss, wears: ['moustache', ['bobble', '#35BDB2'], ['scarf', '#5CC94C']], mood: 'doubt' }),
    { scale: 1, x: 108, y: 122 },
    [cage(120, prop('bird', 48)), 234, 100],
  ),
});
