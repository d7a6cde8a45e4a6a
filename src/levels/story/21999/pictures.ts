/** A quiet Tuesday on the stairs of number nine: the victim is a cream cake, and everybody confesses to something else. */
import {
  at,
  awaited,
  C,
  card,
  cel,
  clothesLine,
  creature,
  cutOut,
  ellipse,
  fill,
  flatDoor,
  head,
  INK,
  LOOKS,
  line,
  live,
  mat,
  note,
  onFeet,
  ownScene,
  type PersonOptions,
  path,
  pictures,
  place,
  polygon,
  priceTag,
  prop,
  put,
  roundRect,
  scene,
  shelf,
  shopSign,
  stack,
  stillCat,
  table,
  words,
} from '../../../../kit/index.ts';

/**
 * The blob is drawn around 0,0 and placed afterwards, so x and y give roughly its middle, not a
 * corner.
 */
const cream = (x: number, y: number, size = 1) =>
  at(cel('M-30,8Q-40,-10 -16,-14Q-4,-30 12,-16Q38,-16 30,8Q10,20 -30,8z', '#FFF9EE', { line: 4 }), x, y, {
    scale: size,
  });
/**
 * The inner cherries sit higher than the outer ones, so the row bows with the far rim: at x 20 the
 * height is -36 - 40 * 0.12 = -40.8, at x 60 it is -36.
 */
const cake = (text: string) =>
  stack(
    cel('M-96,-30Q0,-8 96,-30V34Q0,60 -96,34z', '#FFB3C7'),
    cel(ellipse(0, -30, 96, 27), '#FFF9EE', { line: 4.5 }),
    [-60, -20, 20, 60].map((x) => cel(ellipse(x, -36 - (60 - Math.abs(x)) * 0.12, 9), '#E0303F', { line: 3 })),
    at(words(text, 27, { colour: '#B5413A' }), 0, 14),
  );
/**
 * The stalk is drawn twice, ink 10 wide and then green 5 wide, which leaves an ink edge of 2.5 on
 * either side. The fruit comes after it and covers its lower end.
 */
const berry = (size = 1) =>
  at(
    stack(
      line('M2,-12q6,-22 26,-24', INK, 10),
      line('M2,-12q6,-22 26,-24', '#3E9B5B', 5),
      cel(ellipse(0, 0, 17), '#E0303F', { line: 4 }),
      fill(ellipse(-6, -6, 4.5), '#FFC4C9'),
    ),
    0,
    0,
    { scale: size },
  );

/** What the stairs look like afterwards: cream runs over the edges of the steps, and a police line of chalk. */
const drip = (x: number, y: number, i: number) =>
  at(
    cel(
      path`M-38,-8Q-20,-24 0,-15Q22,-26 38,-8V6q-4,${12 + (i % 3) * 9} -13,2q-8,${20 + (i % 2) * 14} -18,0q-6,${10 + (i % 3) * 5} -16,0q-8,22 -17,0q-8,8 -12,0z`,
      '#FFF9EE',
      { line: 4 },
    ),
    x,
    y,
  );
const tag = (text: string) => stack(cel('M-24,22L-17,-26H17L24,22z', C.yellow, { line: 5 }), at(words(text, 30), 0, 0));
/**
 * The chalk line comes first in the stack, so that the cake and its cherries lie on top of it. It
 * is drawn wider than the cake and shows all round.
 */
const victim = stack(
  line(
    'M-176,30Q-190,-14 -128,-30Q-96,-96 -20,-84Q70,-104 112,-46Q190,-40 178,22Q140,62 0,58Q-130,64 -176,30z',
    '#FFFFFF',
    9,
    {
      dash: '26 13',
    },
  ),
  cel('M-140,22Q-150,-4 -104,-12Q-84,-62 -16,-56Q60,-66 88,-20Q146,-16 140,16Q90,42 0,38Q-100,42 -140,22z', '#FFB3C7', {
    inside: fill('M-160,-80H160V-16Q120,14 90,-6Q60,22 24,-4Q-8,24 -40,-2Q-70,20 -100,-4Q-130,12 -160,-10z', '#FFF9EE'),
  }),
  at(berry(), -52, -54),
  at(berry(), 20, -62),
  at(berry(), 78, -32),
);
const box = stack(
  cel(polygon([-84, -16], [70, -24], [92, 14], [-70, 24]), '#F7B6C6', {
    inside: line('M-70,4L84,-6M0,-20L10,18', '#D9688A', 5),
  }),
  at(words('轻放', 26, { colour: '#B5413A' }), -28, 2, { turn: -4 }),
  cream(58, 14, 0.7),
);
/**
 * The larger ellipse is the ball of the foot, the smaller one the heel, toes upwards; soles turns
 * it to walk.
 */
const sole = stack(
  cel(ellipse(0, -8, 12, 17), '#FFF9EE', { line: 4 }),
  cel(ellipse(0, 18, 9, 8), '#FFF9EE', { line: 4 }),
);
/**
 * The second pair lies 76 further right and 44 higher than the first. That is the pitch of the
 * steps that the drips use as well, so the prints climb with the stairs; change both together if
 * the flight is redrawn.
 */
const soles = stack(
  [0, 1].flatMap((i) => [
    at(sole, i * 76 - 16, i * -44 + 6, { turn: 70, scale: 0.9 }),
    at(sole, i * 76 + 20, i * -44 - 8, { turn: 70, scale: 0.9 }),
  ]),
);

/** From behind the counter: the cake is larger than they are. */
const bakery = scene(
  place('shop', { things: 'none', wall: '#FFE3EC', floor: '#F7C8B0' }),
  put(shelf([prop('shortcake', 60), prop('cupcake', 56), prop('doughnut', 54)].map(onFeet), { width: 230 }), 250, 300),
  put(shelf([prop('birthday-cake', 64), prop('pie', 54), prop('cookie', 50)].map(onFeet), { width: 230 }), 760, 300),
  put(shopSign('甜得刚好', { width: 220, colour: '#B8506A' }), 500, 150),
);
/**
 * The front starts at 36 while the top slab ends at 40, so no gap shows between them. Placed at x
 * 500 it reaches from -20 to 1020, which keeps both ends outside a picture 1000 wide.
 */
const glassCase = stack(
  cel(roundRect(-520, 0, 1040, 40, 10), '#FFFFFF'),
  cel(path`M-520,36H520V260H-520z`, '#E8809F', { inside: line('M-260,40V260M0,40V260M260,40V260', '#C95F80', 6) }),
);
/** The cake from one of its sides. */
const cakeWith = (text: string) =>
  stack(
    cel(ellipse(0, 4, 206, 30), '#FFFFFF'),
    cel('M-170,-150Q0,-110 170,-150V-10Q0,30 -170,-10z', '#FFB3C7'),
    cel(
      'M-174,-150Q-174,-196 0,-196Q174,-196 174,-150Q174,-112 150,-122Q132,-92 106,-112Q84,-80 54,-106Q26,-76 0,-104Q-30,-76 -56,-106Q-84,-82 -106,-112Q-132,-92 -150,-122Q-174,-112 -174,-150z',
      '#FFF9EE',
    ),
    [-120, -62, 0, 62, 120].map((x) => at(berry(1.25), x, -190 + Math.abs(x) * 0.1)),
    at(words('生日快乐', 25, { colour: '#D98A9A' }), -70, -74, { turn: 3 }),
    line('M-126,-78L-16,-70', '#B5413A', 6),
    at(words('对不起', 25, { colour: '#D98A9A' }), 76, -72, { turn: -3 }),
    line('M32,-70L122,-76', '#B5413A', 6),
    at(words(text, 48, { colour: '#B5413A' }), 0, -26),
  );
/**
 * Ink 13 wide lies under metal 6 wide, leaving 3.5 of outline. As the whole fork is one path, the
 * tines run into the handle without an ink line across the join.
 */
const fork = stack(
  line('M0,46V-14M-12,-46V-24Q-12,-12 0,-12Q12,-12 12,-24V-46M0,-46V-14', INK, 13),
  line('M0,46V-14M-12,-46V-24Q-12,-12 0,-12Q12,-12 12,-24V-46M0,-46V-14', '#DDE6F7', 6),
);
const fourForks = stack([-54, -18, 18, 54].map((x) => at(fork, x, 0)));
/**
 * Lifted by 58, as cough is, so that the note stands above the point where a hand holds it. The
 * same drawing serves as picture 24, where that shift stays in.
 */
const ticket = at(note(['排号', '099'], { width: 92, height: 96 }), 0, -58);
const lump = stack(cel(roundRect(-25, -22, 50, 44, 8), '#F0953A', { line: 4 }), line('M-25,-8H25', '#B5601C', 4));

/** From inside the washing machine. */
const DOOR = 'M190,372a310,310 0 1 0 620,0a310,310 0 1 0 -620,0z';
/**
 * The upright tile lines run just from x 250 to 750, because the drum in front leaves a round
 * opening from 190 to 810 (centre 500, radius 310).
 */
const laundry = ownScene(
  fill(path`M0,0H1000V780H0z`, '#CFEBF5'),
  line('M0,120H1000M0,240H1000M0,360H1000M0,480H1000M250,0V600M375,0V600M500,0V600M625,0V600M750,0V600', '#B4DCEA', 4),
  at(clothesLine(700, 130), 500, 150),
);
/**
 * A grey sheet over the whole picture with the door cut out of it, so that people placed behind it
 * are seen through the hole. The ink rim is 50 wide and hides the cut edge, reaching 25 to either
 * side; the opening that remains has a radius of 285. It is drawn in picture coordinates and has
 * to be placed at 0,0 to match the room behind.
 */
const drum = stack(
  cutOut(
    stack(
      fill(path`M0,0H1000V780H0z`, '#9AA6C4'),
      Array.from({ length: 96 }, (_, i) => {
        // The 96 dots make three rings of 32, one dot every sixteenth of pi. The middle ring is
        // turned by half a step so that the dots alternate: i = 40 gives ring 1 and turn 8.5 * pi
        // / 16.
        const [ring, turn] = [Math.floor(i / 32), ((i % 32) + (Math.floor(i / 32) % 2) / 2) * (Math.PI / 16)];
        // Radii 392, 454 and 516, so even the innermost ring stays clear of the door's rim, which
        // ends at 335.
        const far = 392 + ring * 62;
        // Dots grow outwards with a radius of 9, 11 and 13. Some of the outer ones fall beyond the
        // picture's edge, which does no harm.
        return fill(ellipse(500 + Math.cos(turn) * far, 372 + Math.sin(turn) * far, 9 + ring * 2), '#5D6788');
      }),
    ),
    DOOR,
  ),
  line(DOOR, INK, 50),
  line(DOOR, '#E9EEF8', 38),
  line('M256,250Q300,150 400,108', '#FFFFFF', 16, { opacity: 0.8 }),
  line('M236,330Q238,310 244,292', '#FFFFFF', 16, { opacity: 0.8 }),
);
/**
 * The rows are bubbles as x, y and radius. The shine is derived from the radius: for r = 20 it
 * sits 6 to the left and 6 up, with a radius of 5. All five rows are complete, so the defaults of
 * 0 do not come into play.
 */
const skirt = stack(
  cel(
    'M-46,-70Q0,-54 50,-74L66,-40Q150,-10 190,66Q150,60 130,92Q90,60 60,96Q30,62 -6,94Q-40,62 -70,92Q-96,56 -140,70Q-110,-10 -60,-38z',
    '#E8557F',
    {
      inside: line('M-30,-34Q-60,10 -72,80M6,-34Q6,20 -4,84M40,-36Q70,10 66,86', '#B93B62', 6),
    },
  ),
  [
    [-150, -40, 24],
    [-110, -78, 15],
    [120, -70, 20],
    [168, -24, 13],
    [-176, 20, 14],
  ].map(([x = 0, y = 0, r = 0]) =>
    stack(cel(ellipse(x, y, r), '#E9FAFF', { line: 4 }), fill(ellipse(x - r * 0.3, y - r * 0.3, r * 0.25), '#FFFFFF')),
  ),
);
/**
 * Lettering of size 15 fits on a hand but is hard to read, so picture 19 writes the same words at
 * 34 on a patch of skin. Change the wording in both places.
 */
const crib = stack(at(words('别哭', 15, { colour: '#3F6FC8' }), 0, -4));
/**
 * Worn by both people in the third scene, so their watches show the same time: long hand up, short
 * hand to the right, three o'clock. Picture 47 is this drawing at double size.
 */
const watch = stack(cel(ellipse(0, 0, 17), '#FFFFFF', { line: 4 }), line('M0,0V-10M0,0H7', C.red, 4));
const cough = at(note(['咳1声', '关灯'], { width: 100, height: 92 }), 0, -58);

/** The light is out, the table is bare but for a ring, and someone is on his way. */
const upstairs = scene(
  place('livingRoom', {
    time: 'night',
    things: 'none',
    without: ['bookshelf', 'television', 'lamp', 'sofa', 'cabinet', 'pendant'],
  }),
  put(flatDoor({ colour: '#5F8F5A', number: '301', leaf: 'ajar' }), 770, 520),
);
const board = table({ width: 520, height: 150, cloth: '#FFF6E3' });
/**
 * The cream ring on the empty plate marks where the cake stood. It is both the clue on the table
 * and picture 22, so a change shows in both.
 */
const bare = stack(
  cel(ellipse(0, 0, 104, 20), C.yellow),
  line(ellipse(0, -3, 74, 10), '#FFF9EE', 9),
  [-66, 70].map((x) => cream(x, -8, 0.5)),
  at(berry(0.8), 20, -16),
);
/**
 * No flame: the smoke begins at -40, just above the tip of the wick at -38, so the candle has only
 * just gone out.
 */
const candle = stack(
  line('M0,-40q-20,-26 0,-52t0,-54t6,-60', '#DDE3F4', 10, { opacity: 0.85 }),
  cel(roundRect(-10, -26, 20, 66, 5), '#FF9FB8', { line: 4 }),
  line('M0,-26V-38', INK, 5),
);
/**
 * Picture 13 builds this cat again at 0.72 instead of scaling this stack, so its cream has to
 * follow by hand: -74 * 0.72 is about -53, and 0.8 * 0.72 about 0.58, hence -54 and 0.6 there.
 */
const thief = stack(stillCat('sit', { mood: 'smug' }), cream(0, -74, 0.8));

/** As high as a cherry lies. */
const landing = scene(
  place('stairs.landing', { time: 'evening', things: 'furniture', count: 2, signs: ['101', '102'] }),
  put(words('正正丅', 62, { colour: '#9A6A5A' }), 500, 214),
);
/**
 * Only a sparkle hints at something in the cream. The ring itself is drawn in big, the close-up,
 * where the cherry grows from 2.7 to 7.
 */
const heap = stack(
  cel('M-190,60Q-200,10 -130,8Q-120,-50 -40,-40Q10,-84 70,-38Q130,-46 140,10Q204,14 190,60z', '#FFF9EE', {
    shade: '#EBD9CC',
  }),
  at(berry(2.7), -16, -62),
  at(prop('sparkles', 50), 62, -54),
);
/**
 * The ellipse helper gives path data, so two of them joined with + are filled as one shape. The
 * short strokes on both sides are light, to stand out on the floor.
 */
const dents = stack(
  fill(ellipse(-34, 0, 26, 11) + ellipse(34, 0, 26, 11), '#8D7C98'),
  line('M-70,-14l-14,-8M70,-14l14,-8M-74,10l-14,4M74,10l14,4', '#FFF6E3', 5),
);
/**
 * The lid is drawn first so that it stands open behind the box. The lining is left without a ring;
 * that one is in the cream.
 */
const ringBox = stack(
  cel('M-32,-8L-26,-46H26L32,-8z', '#D8506A', { line: 5 }),
  cel(roundRect(-34, -10, 68, 36, 6), '#B8324A', { line: 5 }),
  fill(roundRect(-23, -3, 46, 12, 4), '#FFE3EC'),
);
const big = stack(
  cel(
    'M-290,190Q-330,90 -220,60Q-200,-40 -90,-20Q0,-90 90,-20Q210,-40 220,70Q330,90 290,190Q0,250 -290,190z',
    '#FFF9EE',
    {
      shade: '#EBD9CC',
    },
  ),
  at(berry(7), -130, -70),
  at(prop('ring', 220), 90, 40, { turn: 14 }),
  at(prop('sparkles', 90), 200, -70),
);
/** Three floors lower it is flat, and still the largest of the party. */
const flat = stack(
  cel(
    'M-262,20Q-300,-14 -214,-22Q-150,-44 0,-36Q150,-44 220,-20Q300,-10 258,22Q190,48 60,38Q-140,54 -262,20z',
    '#FFF9EE',
    {
      shade: '#EBD9CC',
    },
  ),
  cel(
    'M-168,18Q-184,-34 -128,-50Q-84,-92 -16,-86Q84,-96 116,-58Q182,-44 170,14Q100,42 0,38Q-110,42 -168,18z',
    '#FFB3C7',
    {
      inside: fill(
        'M-190,-110H190V-26Q150,18 112,-14Q76,20 34,-12Q-6,24 -44,-12Q-84,18 -118,-14Q-152,12 -190,-20z',
        '#FFF9EE',
      ),
    },
  ),
);
/** It has only looked at the cake. */
const whiskers = cel(
  'M0,-5Q-12,-18 -32,-12Q-42,-4 -46,8Q-30,2 -22,8Q-10,12 0,4Q10,12 22,8Q30,2 46,8Q42,-4 32,-12Q12,-18 0,-5z',
  '#FFF9EE',
  { line: 4 },
);
/**
 * Multiplying and taking the remainder scatters the confetti without chance, so the picture comes
 * out the same on each run. Piece 4 lies at 788 % 660 = 128 and 524 % 300 = 224, turned by 200, in
 * pink. The remainder of 4 stays within the list, so the fallback colour is not reached.
 */
const snow = stack(
  Array.from({ length: 34 }, (_, i) =>
    at(
      fill(roundRect(-8, -5, 16, 10, 2), [C.pink, C.yellow, C.teal, '#FFFFFF'][i % 4] ?? C.pink),
      (i * 197) % 660,
      (i * 131) % 300,
      {
        turn: i * 50,
      },
    ),
  ),
);
/** A cake that sees the next step coming. */
const runaway = stack(
  cake(''),
  [-34, 34].map((x) =>
    stack(cel(ellipse(x, 8, 18, 19), '#FFFFFF', { line: 4.5 }), fill(ellipse(x + 5, 13, 7, 8), INK)),
  ),
  cel(ellipse(0, 32, 10, 10), '#8A2A4A', { line: 4 }),
);
/** By their heads alone they cannot be told apart: what they do has to tell. */
const alike = (name: string, look: PersonOptions) => {
  // Must be spelt as awaited spells its key for the shadow, since the entry is both read and
  // returned under this name.
  const shadow = `${name}Shadow`;
  // Everyone gets the looks of chengNuo here, whoever they are, with the pose from look. Just the
  // shadow is kept of what awaited returns, so the result replaces that one entry and leaves the
  // person's other pictures alone.
  return { [shadow]: awaited(name, '', { ...LOOKS.chengNuo, ...look })[shadow] };
};
/** The cake has left it. */
const TRAY = at(cel(ellipse(0, 0, 66, 13), '#DCE6F2', { line: 4.5 }), 16, -16, { turn: 12 });
/**
 * The name becomes the start of the keys that awaited returns, so it has to be unique in the
 * table. More is spread last and wins over the usual looks, which is how a costume can change the
 * hair.
 */
const nuo = (name: string, more: PersonOptions) => awaited(name, '程诺', { ...LOOKS.chengNuo, ...more });
const ke = (name: string, more: PersonOptions) => awaited(name, '许可', { ...LOOKS.xuKe, ...more });
const li = (name: string, more: PersonOptions) => awaited(name, '钟立', { ...LOOKS.zhongLi, ...more });

/** Their hair misleads: the portrait that is carried looks as ever. */
const disguised = (who: typeof ke, name: string, look: PersonOptions, costume: PersonOptions) => {
  // As with the shadow, this has to match the key that awaited gives to the portrait.
  const icon = `${name}Icon`;
  // The person is drawn twice: once in costume for everything, once without it for the portrait,
  // which then overwrites the first one. So her2 has a bun among the others but her usual hair on
  // the portrait. Turned round, the costume would win there as well.
  return { ...who(name, { ...look, ...costume }), [icon]: who(name, look)[icon] };
};

/**
 * The numbered keys are the traces that the level's clues name, such as 16 for touch_1_1, so
 * renaming one breaks its clue. Order matters for the spreads: alike has to follow the person
 * whose shadow it replaces, otherwise the person's own shadow would win. For the drips the numbers
 * are steps of the stairs: step 3 gives x 160 + 228 = 388 and y 602 - 132 = 470.
 */
export default pictures('f21999', {
  bg1: scene(place('stairs.flight', { time: 'evening', things: 'furniture' })),
  drips: stack([1, 2, 3, 8].map((n, i) => drip(160 + 76 * n, 602 - 44 * n, i))),
  bg2: bakery,
  bg3: laundry,
  bg4: upstairs,
  bg5: landing,
  victim,
  tag1: tag('1'),
  tag2: tag('2'),
  box,
  soles,
  mat: mat('欢迎', C.teal),
  extinguisher: prop('fire-extinguisher', 110),
  glassCase,
  bill: note(['298元'], { width: 104, height: 76, turn: -4 }),
  wish: cakeWith('看背面'),
  wishBehind: cakeWith('看正面'),
  fourForks,
  drum,
  skirt,
  board,
  bare,
  candle,
  thief,
  heap,
  dents,
  ringBox,
  big,
  snow,
  flat,
  cherries: stack(at(berry(1.3), -128, -62), at(berry(1.3), 132, -66)),
  ...nuo('him1', { mood: 'scared', pose: 'shrug', holds: [undefined, TRAY] }),
  ...ke('her1', { mood: 'angry', pose: 'point', look: 1 }),
  ...li('pal1', { mood: 'smug', pose: 'think' }),
  // Who let go still holds the tray.
  ...alike('him1', { pose: 'shrug', holds: [undefined, TRAY] }),
  ...alike('pal1', { pose: 'think' }),
  ...nuo('him2', {
    mood: 'shy',
    look: 1,
    armsDo: [undefined, 'up'],
    holds: [undefined, ticket],
    bears: { belly: lump },
  }),
  ...disguised(ke, 'her2', { mood: 'doubt', pose: 'think' }, { hair: 'bun' }),
  ...disguised(
    li,
    'pal2',
    { mood: 'smug', pose: 'phone', look: -1 },
    { hair: 'long', hairColour: 'brown', wears: ['sunglasses', 'moustache'] },
  ),
  wigTag: stack(line('M-20,-34Q-14,-20 -34,0', INK, 4), priceTag('39元', { width: 96 })),
  ...ke('her3', {
    mood: 'shy',
    look: 1,
    armsDo: ['up', { to: [76, 214] }],
    bears: { leftHand: crib, rightHand: watch },
  }),
  ...li('pal3', {
    mood: 'laugh',
    look: -1,
    armsDo: [{ to: [-76, 214] }, { to: [108, 214] }],
    holds: [undefined, cough],
    bears: { leftHand: watch },
  }),
  ...nuo('him4', {
    mood: 'scared',
    side: 'right',
    pose: 'run',
    wears: ['partyHat'],
    holds: [undefined, at(cake(''), 20, -24, { scale: 0.6 })],
  }),
  ...ke('her4', { mood: 'shock', pose: 'up', wears: ['partyHat'] }),
  ...li('pal4', { mood: 'doubt', pose: 'think', wears: ['partyHat'] }),
  // In the dark everybody has the same head.
  ...alike('him4', {
    side: 'right',
    pose: 'run',
    wears: ['partyHat'],
    holds: [undefined, at(cake(''), 20, -24, { scale: 0.6 })],
  }),
  ...alike('her4', { pose: 'up', wears: ['partyHat'] }),
  ...alike('pal4', { pose: 'think', wears: ['partyHat'] }),
  ...ke('her5', { mood: 'shock', pose: 'propose', side: 'right' }),
  ...nuo('him5', { mood: 'shy', pose: 'propose', side: 'left' }),
  // Two kneel. Who has practised it has left dents.
  ...alike('her5', { pose: 'propose', side: 'right' }),
  bride: live('xuKe', {
    mood: 'happy',
    pose: 'propose',
    side: 'right',
    holds: [undefined, stack(prop('ring', 92, { y: -26 }), cream(20, -56, 0.62))],
  }),
  groom: live('chengNuo', { mood: 'love', pose: 'propose', side: 'left' }),
  // Whoever sits on a cake is the registrar.
  cat: creature('经理', stack(at(stillCat(), 0, 0), at(whiskers, 0, -92, { scale: 0.62 }))),
  13: stack(at(stillCat(), 0, 0, { scale: 0.72 }), cream(0, -54, 0.6)),
  14: at(head({ ...LOOKS.zhongLi, mood: 'laugh' }), 0, 0, { scale: 0.52 }),
  15: fourForks,
  16: box,
  17: dents,
  18: candle,
  19: stack(cel(ellipse(0, 0, 40, 44), '#FBCBA6'), words('别哭', 34, { colour: '#3F6FC8' })),
  20: soles,
  21: ringBox,
  22: bare,
  24: ticket,
  25: berry(2),
  26: flatDoor({ colour: '#5F8F5A', number: '301', leaf: 'ajar' }),
  27: cough,
  28: cake('看背面'),
  45: lump,
  46: skirt,
  47: at(watch, 0, 0, { scale: 2 }),
  banner: card.plain(
    '#B9A6D9',
    [line('M-20,40H70V80H150V120H230V160H330V220H-20z', '#3D2436', 10), 0, 0],
    [fill('M-20,40H70V80H150V120H230V160H330V220H-20z', '#E5E0F2'), 0, 0],
    [runaway, 176, 66, { turn: 14, scale: 0.92 }],
    [berry(1.1), 40, 84, { turn: -30 }],
    [cream(30, 34, 0.9), 0, 0],
    [cream(62, 38, 0.6), 0, 0],
  ),
});
