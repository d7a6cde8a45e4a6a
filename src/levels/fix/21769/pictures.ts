/** A hall for swords above the clouds in midsummer, turned into a beach; behind the paper doors somebody is already listening. */
import {
  at,
  bottle,
  C,
  card,
  cel,
  clipTo,
  clothes,
  creature,
  crock,
  type Drawing,
  ellipse,
  fill,
  guest,
  hooks,
  line,
  ownScreen,
  type PersonOptions,
  person,
  phone,
  pictures,
  plaque,
  prop,
  repaired,
  rod,
  roundRect,
  silhouette,
  stack,
  wet,
  words,
} from '../../../../kit/index.ts';

/**
 * Lies level, with its tip at x 54 and its handle from -108 to -70. The middle of the handle is
 * thus at -89, and held moves the drawing 88 to the right so that it turns about the grip. Whoever
 * shifts the handle has to change that 88 as well.
 */
const blade = stack(
  cel('M-66,-6H40L54,2L40,10H-66z', '#DCE6F2', { line: 4 }),
  cel(roundRect(-74, -14, 12, 32, 5), C.yellow, { line: 4 }),
  cel(roundRect(-108, -5, 38, 14, 6), '#B5453F', { line: 4 }),
);
/**
 * Shared by master and moved, so that he stays the same old man in other clothes. An override
 * replaces a whole value: moved gives its own wears and so has to name longBeard again, and its
 * legs: undefined takes away the colour set here.
 */
const MASTER = {
  age: 'old',
  hair: 'bun',
  hairColour: 'white',
  outfit: 'hanfu',
  colour: '#F2F5FF',
  legs: '#DDE6F7',
  wears: ['longBeard'],
} satisfies PersonOptions;
/**
 * Drawn 90 high in the master's hand and 170 high in his shadow. There silhouette paints it over
 * in one colour, so the label is written on it once more in the colour of the paper.
 */
const soy = (height: number) => bottle('酱油', { height, colour: '#5A3A2A' });
/** Two sliding doors of paper, 380 × 390, their origin in the middle. */
const DOORS = 'M-190,-195H190V195H-190z';
/**
 * Bars at -95, 0 and 95 across and at -98, 0 and 98 down cut the doors into sixteen panes of about
 * 95 by 98. The numbers repeat the size of DOORS, so both have to change together.
 */
const grid = line(
  'M-190,-195H190V195H-190zM0,-195V195M-95,-195V195M95,-195V195M-190,-98H190M-190,0H190M-190,98H190',
  '#7A4632',
  8,
);
/**
 * Sky, green hills and a white bank, painted in that order, each over the last. All three end at
 * the edges of DOORS, so no clipping is needed. In the verdict it is scaled by 1.05 to about 399
 * by 410, and the frame from 360 to 760 runs along its sides.
 */
const land = stack(
  fill(DOORS, '#BFE8F7'),
  fill('M-190,60Q-120,-30 -40,50Q60,-60 190,40V195H-190z', '#8FCB9A'),
  fill('M-190,110Q-60,60 60,120T190,100V195H-190z', '#FFFFFF'),
);
/**
 * One flat colour for head, beard, arms and bottle. They overlap freely, and a second shade on any
 * of them would show the seams and spoil the shadow.
 */
const SHADE = '#4E3D5E';
/** The master listens, a hand behind his ear, the bottle in the other one. */
const listens = stack(
  fill(DOORS, '#FFF3D2'),
  clipTo(
    stack(
      fill(ellipse(44, -158, 25), SHADE),
      fill(
        'M-34,-96Q-30,-144 30,-144Q94,-142 94,-76Q94,-30 60,-12L-16,-18L-34,-46Q-44,-50 -40,-56L-58,-62Q-62,-72 -48,-74z',
        SHADE,
      ),
      // The beard goes before him.
      fill('M-40,-46Q-78,0 -76,92Q-34,70 6,10L10,-40z', SHADE),
      fill('M10,-24H74Q132,-6 140,70L156,200H-30L-14,60z', SHADE),
      line('M30,60Q-50,120 -126,46', SHADE, 38),
      line('M116,34Q168,-10 142,-62L104,-82', SHADE, 34),
      fill(ellipse(104, -86, 13, 26), SHADE),
      at(silhouette(soy(170), SHADE), -132, 84),
      at(words('酱油', 27, { colour: '#FFF3D2' }), -132, 34),
    ),
    DOORS,
  ),
  line(DOORS, '#3D2436', 22),
  grid,
);
/**
 * A room on a screen 1000 wide, where floor is the height at which the wall ends. The cross lines
 * of the boards follow it at 90, 200, 330 and 480, so for 935 they lie at 1025, 1135, 1265 and
 * 1415, with gaps that widen towards the viewer. The two long seams spread from 400 and 600 to 250
 * and 750 at the bottom for the same reason. The things come last and so stand in front of the
 * room.
 */
const hall = (floor: number, ...things: (Drawing | false)[]) =>
  ownScreen(
    '#DDBB8C',
    fill('M0,0H1000V520H0z', '#9A5B3A'),
    line('M0,520H1000', '#3D2436', 7),
    fill(`M0,${floor}H1000V1750H0z`, '#C99B66'),
    line(`M0,${floor}H1000`, '#3D2436', 7),
    line(
      `${[90, 200, 330, 480].map((y) => `M0,${floor + y}H1000`).join('')}M400,${floor}L250,1750M600,${floor}L750,1750`,
      '#A97B4A',
      6,
    ),
    ...things,
  );

/** It stood on the roof until he was out of sight, and stands here since he is back. */
const sunshade = stack(
  rod('M0,-10V200', '#FFFFFF', 10, { line: 5 }),
  cel(
    'M-210,20Q-200,-140 0,-150Q200,-140 210,20Q175,-8 140,20Q105,-8 70,20Q35,-8 0,20Q-35,-8 -70,20Q-105,-8 -140,20Q-175,-8 -210,20z',
    C.red,
    {
      inside: fill('M-140,20Q-130,-110 0,-150Q-60,-90 -70,20zM140,20Q130,-110 0,-150Q60,-90 70,20z', '#FFFFFF'),
    },
  ),
);

/**
 * The legs come first so that the slab covers their tops. Its lower edge sags from 16 at the ends
 * to 25 in the middle; the outer icicles therefore start at 22 and the middle one at 26, which
 * keeps them all hanging from the edge.
 */
const iceBed = stack(
  cel(roundRect(-140, 0, 30, 50, 6), '#8FCBE6'),
  cel(roundRect(110, 0, 30, 50, 6), '#8FCBE6'),
  cel('M-150,-34L-126,-50H132L152,-30V16Q0,34 -150,16z', '#C3EEFB', {
    inside: stack(line('M-120,-30L-80,-10M-100,-34L-70,-18M40,-26L84,0M64,-30L96,-12', '#FFFFFF', 6)),
  }),
  cel('M-96,22l10,30l10,-30zM-10,26l9,26l9,-26zM70,22l10,34l10,-34z', '#E6FAFF', { line: 3 }),
);
/**
 * Hair and outfit for everybody in school dress, the boy included. The folded uniform is made from
 * the same options, so it matches what the brother has on; a change here reaches them all.
 */
const pupil = { hair: 'bun', outfit: 'swordsman' } as const;
/**
 * The plain bird, without gown or bun. It is given the same name, 师姐, as the disguised figure and
 * the one with the kebab, since all three are one person.
 */
const eagle = stack(prop('eagle', 130));
/** A feathered face under a lady's bun. */
const beak = at(
  stack(
    cel(
      'M-46,-20Q-30,-44 0,-30Q30,-44 46,-20Q56,10 44,30L34,22L26,46L10,34L0,52L-10,34L-26,46L-34,22L-44,30Q-56,10 -46,-20z',
      '#FFF8EA',
      { line: 4 },
    ),
    fill(ellipse(-24, -6, 8, 9) + ellipse(24, -6, 8, 9), '#3D2436'),
    line('M-40,-24L-12,-14M40,-24L12,-14', '#3D2436', 7),
    cel('M-17,2Q0,-10 17,2Q18,22 2,38Q-16,24 -17,2z', '#FFB020', { line: 4 }),
  ),
  0,
  -284,
);
/**
 * Used for disguised and again for griller, which adds a raised arm and the kebab. Beak, tail and
 * talons are placed by fixed numbers that suit this figure, so another build or pose here means
 * moving them too.
 */
const lady = { sex: 'f', hair: 'bun', outfit: 'swordsman', colour: '#9B78F0' } as const;
/** What her gown does not hide. */
const tail = cel('M16,-176Q92,-160 122,-84L94,-96L92,-60L68,-84L52,-54L20,-96z', '#7A4A2E', {
  inside: line('M40,-150L86,-90M30,-140L60,-84', '#54301E', 5),
});
/**
 * Two feet at -22 and 22, almost on the ground line, since a figure's origin is between its feet.
 * Both use the same outline and are not mirrored. The result is a list, which stack takes as it
 * is.
 */
const talons = [-22, 22].map((x) =>
  at(cel('M-13,-22H13L30,6L15,2L6,14L-3,3L-16,12L-14,0L-28,4z', '#FFB020', { line: 4 }), x, -2),
);
/**
 * The order hides the joins: the tail goes behind the gown, talons and beak lie over the feet and
 * the face. The griller repeats this order and has to be changed along with it.
 */
const disguised = stack(tail, person(lady), talons, beak);
/** Swords are for supper: whoever holds one has it by the handle. */
const held = (sword: Drawing, turn: number) => at(at(sword, 88, 0), 0, 0, { turn, scale: 1.25 });
/**
 * The slice sits at x 36, near the tip, which leaves the handle free for the hand that held puts
 * there.
 */
const melon = stack(blade, prop('watermelon', 54, { x: 36, y: -10 }));
/**
 * Both bites lie between -66 and 54, the length of the blade. The loose skewer uses the same two
 * props at the same sizes, as slice does for the melon, so food on a sword looks like food without
 * one.
 */
const kebab = stack(blade, prop('shrimp', 40, { x: -20, y: 0 }), prop('meat-skewer', 46, { x: 30, y: -4 }));
/**
 * Used for the bather and once more for the photo in the album, so that the picture shows him just
 * as he was. Arms and supper are added by the bather alone.
 */
const lounger = { hair: 'bun', outfit: 'trunks', wears: ['sunglasses'], mood: 'smug' } as const;
/**
 * A hanging scroll with a fixed heading and the given name below it. The paper reaches from -70 to
 * 70 and the two rods cover six units of it at each end, so no edge shows. Enlarged 3.4 times for
 * the sheet, the paper measures about 422 by 476, and the separate names at size 110 are meant for
 * that scale.
 */
const roll = (name: string) =>
  stack(
    cel(roundRect(-62, -70, 124, 140, 4), '#FFFBEF'),
    cel(roundRect(-72, -80, 144, 16, 8), '#9A5B3A'),
    cel(roundRect(-72, 64, 144, 16, 8), '#9A5B3A'),
    at(words('今日该骂', 25, { colour: '#C0304A' }), 0, -38),
    at(words(name, 34, { colour: '#3D2436' }), 0, 16),
  );
/**
 * With full false, the surface of the drink becomes a false entry that draws nothing; everything
 * else is the same, so the empty jug can give way to the full one without a jump. The surface is
 * 48 wide, just like the mouth. The handle comes first so that the body covers its ends.
 */
const jug = (full: boolean) =>
  stack(
    rod('M34,-26q34,4 24,40q-6,14 -26,12', '#A05A6E', 7),
    cel('M-24,-56H24L20,-40Q48,-20 44,20Q40,48 0,48T-44,20Q-48,-20 -20,-40z', '#A05A6E'),
    full && cel(ellipse(0, -56, 24, 7), '#5FB8E0', { line: 3 }),
    at(words('酸梅汤', 22, { colour: '#FFF3D6' }), 0, 6),
  );

/**
 * The numbers of the background hang together. The landscape is centred on (570, 740) and is 380
 * by 390, so it spans 380 to 760 across and 545 to 935 down and ends right on the floor line. The
 * patch of light begins at 938 with the same width and spreads to 250 and 850. Moving the doors
 * means moving all of these, and the dark veil has to stay before the landscape in the list, or it
 * would dim the view too.
 */
export default pictures('f21769', {
  bg: hall(
    935,
    // Only the paper of the doors is bright.
    fill('M0,523H1000V1750H0z', '#5A3A4E', { opacity: 0.3 }),
    at(land, 570, 740),
    // The evening sun throws him into the hall.
    fill('M380,938H760L850,1345H250z', '#FFF0C0', { opacity: 0.5 }),
  ),
  shelf: stack(
    rod('M-54,0l-10,26M54,0l10,26', '#7A4632', 8, { line: 4 }),
    cel(roundRect(-92, -8, 184, 16, 6), '#9A5B3A'),
  ),
  /** He has come, and sat down where he always wanted to. */
  verdict: hall(
    980,
    at(land, 560, 780, { scale: 1.05 }),
    fill('M361,880Q480,830 600,872T759,850V985H361z', '#79B98A'),
    line('M360,982H760', '#3D2436', 7),
    rod('M360,575H760M360,575V980M760,575V980', '#7A4632', 12, { line: 5 }),
    at(roll('酱油'), 226, 650, { scale: 1.15 }),
    at(sunshade, 560, 900, { scale: 1.5 }),
  ),
  doors: listens,
  open: rod(DOORS, '#7A4632', 12, { line: 5 }),
  window: stack(
    fill('M-56,-70H56V70H-56z', '#BFE8F7'),
    fill('M-56,20Q-20,-20 10,14T56,0V70H-56z', '#8FCB9A'),
    rod('M-56,-70H56V70H-56zM0,-70V70', '#9A5B3A', 9, { line: 4 }),
  ),
  calm: plaque('静', 42, { width: 108, height: 60, colour: '#7A4632', ink: '#FFDE8A' }),
  table: stack(
    cel('M-104,-26h18v50h-18zM86,-26h18v50h-18z', '#7A3F38'),
    cel(roundRect(-130, -40, 260, 20, 8), '#B5453F'),
  ),
  bed: iceBed,
  rack: stack(
    cel(roundRect(-58, -112, 116, 16, 6), '#9A5B3A'),
    cel(roundRect(-58, 84, 116, 30, 6), '#7A4632'),
    line('M-48,-96V84M48,-96V84', '#7A4632', 10),
    at(words('剑', 24, { colour: '#FFD27A' }), 0, 99),
  ),
  blade,
  slice: prop('watermelon', 54),
  skewer: stack(prop('shrimp', 40, { x: -24 }), prop('meat-skewer', 46, { x: 24, y: -4 })),
  list: roll('大师兄'),
  list2: roll('酱油'),
  /** The same list from near by; the name lies on it, and what is left of it. */
  sheet: at(roll(''), 0, 0, { scale: 3.4 }),
  name: words('大师兄', 110, { colour: '#3D2436' }),
  name2: words('酱油', 110, { colour: '#3D2436' }),
  white: line('M-130,-26L-60,-46M-26,20L66,-8M60,46L124,26M-110,46l46,-10', '#D8CDBB', 14),
  hooks: stack(hooks([], 240), at(plaque('鹰', 32, { width: 48, height: 44, colour: '#FFF6E3' }), 72, 34)),
  case: stack(
    cel(roundRect(-78, -34, 156, 70, 8), '#8E4A3E'),
    line('M-78,-6H78', '#3D2436', 5),
    at(words('剑匣', 26, { colour: '#FFD27A' }), 0, 16),
  ),
  caseOpen: stack(
    cel('M-78,-34L-66,-78H90L78,-34z', '#A95F50'),
    cel(roundRect(-78, -34, 156, 70, 8), '#8E4A3E'),
    cel(ellipse(0, -34, 74, 9), '#3A2432'),
    at(words('剑匣', 26, { colour: '#FFD27A' }), 0, 10),
  ),
  ice: prop('ice-cream', 76),
  crock: stack(crock(150, '#6F8FA8'), cel(ellipse(0, -58, 56, 13), '#7FD0E8', { line: 4 })),
  eagle: creature('师姐', stack(eagle)),
  sister: creature('师姐', disguised),
  /** With her supper on a sword. */
  griller: creature(
    '师姐',
    stack(tail, person({ ...lady, armsDo: ['give'], holds: [held(kebab, -80)] }), talons, beak),
  ),
  bather: guest('大师兄', { ...lounger, armsDo: [undefined, 'give'], holds: [undefined, held(melon, -100)] }),
  brother: guest('大师兄', { ...pupil, wears: ['sunglasses'], mood: 'smug' }),
  soaked: creature('大师兄', wet(person({ ...pupil, mood: 'sick' }))),
  seated: guest('大师兄', { ...pupil, pose: 'lotus', mood: 'scared' }),
  boy: repaired(
    '小师弟',
    { ...pupil, age: 'child', colour: '#6FB98A', mood: 'wink', armsDo: ['give'] },
    {},
    { phone: ['leftHand', at(phone([], { height: 82 }), 0, -20), false] },
  ),
  album: stack(
    cel(roundRect(-190, -210, 380, 420, 28), '#43365C'),
    cel(roundRect(-170, -186, 340, 290, 10), '#BFE8F7'),
    at(disguised, -70, 100, { scale: 0.62 }),
    at(person(lounger), 70, 100, { scale: 0.62 }),
  ),
  del: stack(cel(roundRect(-80, -32, 160, 64, 20), C.red), at(words('删除', 34, { colour: '#FFFFFF' }), 0, 2)),
  paper: cel('M-34,-6L-20,-30L6,-26L28,-34L38,-8L30,18L10,34L-18,28L-36,16z', '#FFFFFF', {
    inside: line('M-20,-10L0,4L20,-12M-8,20L2,4M8,22L24,6', '#C9C3D6', 4),
  }),
  shirt: wet(prop('t-shirt', 84)),
  /** Seen through the window. */
  rain: line('M-34,-30l-8,24M0,-40l-8,24M34,-26l-8,24M-16,8l-8,24M18,4l-8,24', '#B5713F', 8),
  uniform: clothes({ ...pupil }, 'folded'),
  salad: prop('green-salad', 84),
  bowl: prop('steaming-bowl', 84),
  jug: jug(false),
  jugFull: jug(true),
  brush: prop('paintbrush', 120),
  eraser: prop('eraser', 100),
  soap: prop('lotion-bottle', 84),
  master: guest('掌门', { ...MASTER, holds: [undefined, at(soy(90), 0, -20)] }),
  /** What the pupils hid from him all day, he does better. */
  moved: guest('掌门', {
    ...MASTER,
    outfit: 'trunks',
    colour: '#3DA6E8',
    legs: undefined,
    wears: ['longBeard', 'sunglasses', ['swimRing', C.pink]],
    pose: 'lotus',
    mood: 'laugh',
    armsDo: ['hips', { to: [112, 196] }],
    holds: [undefined, prop('ice-cream', 120, { y: -34 })],
    shadow: false,
  }),
  /** Now it is he who trains, and it shows. */
  trains: guest('大师兄', {
    ...pupil,
    mood: 'shock',
    look: -1,
    armsDo: ['hips', { to: [66, 186] }],
    holds: [undefined, held(blade, -90)],
  }),
  /** For the album. */
  snaps: guest('小师弟', {
    ...pupil,
    age: 'child',
    colour: '#6FB98A',
    mood: 'wink',
    look: -1,
    armsDo: [{ to: [-70, 190] }, 'hips'],
    holds: [at(phone([], { height: 92 }), 0, -20), undefined],
  }),
  banner: card.plain(
    '#F2D9A8',
    [
      cel(roundRect(14, 112, 274, 100, 18), '#8FD8F2', {
        inside: line('M40,140L90,190M70,130L140,200M210,130L270,190', '#FFFFFF', 7, { opacity: 0.7 }),
      }),
      0,
      0,
    ],
    [cel(roundRect(30, 74, 96, 50, 22), '#FFFFFF'), 0, 0],
    [
      stack(
        rod('M60,0H116', '#E8C08A', 15, { line: 5 }),
        cel(roundRect(-86, -38, 160, 76, 36), '#FF86AE'),
        line('M-56,-8q9,9 18,0M-22,-8q9,9 18,0', '#3D2436', 6),
        line('M-34,12q5,5 10,0', '#3D2436', 5),
        cel('M14,-46H80V46H14Q28,0 14,-46z', '#5C8FD8', { inside: line('M40,-50V50M62,-50V50', '#FFFFFF', 6) }),
      ),
      144,
      78,
    ],
    [words('Z', 40, { colour: '#5C8FD8' }), 42, 38, { turn: -10 }],
    [words('z', 30, { colour: '#5C8FD8' }), 78, 22, { turn: 8 }],
  ),
});
