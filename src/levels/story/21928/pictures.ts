/** Three kilns in the old street, all of them three hundred years old, one since March. */
import {
  at,
  C,
  card,
  cast,
  cel,
  ellipse,
  fill,
  gradient,
  guest,
  halfHidden,
  head,
  INK,
  LOOKS,
  line,
  live,
  note,
  onFeet,
  ownScene,
  type PersonOptions,
  path,
  person,
  phone,
  pictures,
  pile,
  place,
  plaque,
  polygon,
  priceTag,
  prop,
  put,
  roundRect,
  scene,
  shelf,
  shine,
  stack,
  table,
  vapour,
  words,
  workbench,
} from '../../../../kit/index.ts';

/**
 * Drawn around its own middle: the rim lies at -26 and the foot at 30, and size scales handle and
 * outlines along with the rest. A cracked cup trades the blue spot for a golden line. Whoever
 * holds one has to shift it by hand: at size 2.1 the foot is at 63, and man3 lifts it by 50, which
 * leaves it 13 below the point where he holds it.
 */
const cup = (colour: string, size = 1, cracked = false) =>
  at(
    stack(
      cel('M-30,-26H30Q28,28 0,30Q-28,28 -30,-26z', colour, {
        inside: cracked
          ? line('M-8,-24L4,-8L-10,4L6,26', '#F2C14E', 5)
          : fill(ellipse(0, 2, 12, 9), '#3F6FC8', { opacity: 0.55 }),
      }),
      cel(ellipse(0, -26, 30, 8), '#FFF6E3', { line: 4 }),
      line('M30,-14Q52,-10 44,8Q36,16 24,12', '#3D2436', 6),
    ),
    0,
    0,
    { scale: size },
  );
/** A golden line like all the others, and a piece is missing: as large as the one that she has brought. */
const chipped = (size: number) =>
  at(
    stack(
      line('M30,-14Q52,-10 44,8Q36,16 24,12', '#3D2436', 6),
      cel('M-30,-28L-22,-6L-11,-15L-2,4L9,-12L13,-30L30,-28Q28,28 0,30Q-28,28 -30,-28z', '#F7F5FF', {
        line: 3.5,
        inside: line('M-30,-28L-22,-6L-11,-15L-2,4L9,-12L13,-30M-2,4L4,26', '#E8A92C', 8),
      }),
    ),
    0,
    0,
    { scale: size },
  );
/**
 * A cup's origin is its middle, with the foot 27 below it at this size, so each goes through
 * onFeet before it is put on the shelf. The colour is passed on alone, because a bare map over cup
 * would hand it the index as its size.
 */
const wares = (colours: string[]) => colours.map((colour) => onFeet(cup(colour, 0.9)));
/**
 * Its foot is at 0 and its top at -216, so it is placed by the ground it stands on: at 540 and
 * scaled by 1.12 it reaches up to about 298. The fire comes last, or the dark mouth would cover
 * it.
 */
const kiln = stack(
  cel('M-110,0V-120Q-100,-210 0,-216Q100,-210 110,-120V0z', '#B5603F', {
    inside: line('M-106,-60H106M-104,-120H104M-70,-176H70M-50,-60V0M40,-120V-60M-30,-176V-120', '#8A4028', 4),
  }),
  fill('M-44,0V-60Q-40,-96 0,-98Q40,-96 44,-60V0z', '#3D2430'),
  prop('fire', 76, { y: -38 }),
);
/**
 * The view behind the shutters, painted into the back wall at full size and shown again at 0.6 as
 * picture 38. The white cup on the stone is the cracked one, at half size.
 */
const grave = stack(
  fill(roundRect(-92, -76, 184, 152, 4), '#BFE0D8'),
  fill('M-92,20Q-20,-10 92,24V76H-92z', '#8CC85A'),
  cel('M-26,40V-10Q-24,-38 0,-40Q24,-38 26,-10V40z', '#C3BCD2'),
  at(cup('#FFFFFF', 0.5, true), 0, 4),
  prop('bouquet', 36, { x: 44, y: 36 }),
);
/**
 * Larger than the grave by 8 on every side, 100 against 92 across and 84 against 76 down, so that
 * nothing of it shows while they are closed. Whoever enlarges one must enlarge the other.
 */
const shutters = stack(
  cel(roundRect(-100, -84, 200, 168, 5), '#B9794A', {
    inside: line(
      'M0,-80V80M-84,-60H-16M-84,-36H-16M-84,-12H-16M-84,12H-16M-84,36H-16M-84,60H-16M16,-60H84M16,-36H84M16,-12H84M16,12H84M16,36H84M16,60H84',
      '#8A5236',
      5,
    ),
  }),
);
/**
 * One drawing for three uses: clue 39 under the pig, what comes out of the first kiln, and what is
 * hugged in the picture of that ending. A change here is seen in all of them.
 */
const trough = stack(
  cel('M-80,-20H80L60,34H-60z', '#D98A5C', { inside: line('M-70,24H70', '#B8683E', 5) }),
  cel(roundRect(-88, -34, 176, 20, 8), '#EBA878'),
  at(words('冯制', 26, { colour: '#FFF1D6', ink: '#8A4A2A', line: 3 }), 0, 6),
);
/** The customer for whom it was made, at dinner. */
const pig = stack(
  cel('M-160,30Q-150,-12 -110,-8Q-90,-34 -54,-14Q-20,-40 16,-14Q56,-34 84,-8Q140,-20 160,30z', '#E8C860'),
  prop('carrot', 50, { x: 60, y: -14, turn: 30 }),
  prop('leafy-green', 52, { x: 116, y: -6 }),
  prop('pig-face', 128, { x: -84, y: -48, turn: 10 }),
  cel('M-150,26Q-146,-4 -112,-2Q-84,-18 -54,0Q-30,-8 -16,26z', '#E8C860'),
);
/**
 * The text is split into two lines, 82 apart for letters of 66. It hangs in front of the notes
 * that say sorry, which reach 91 to the side while the paper ends at 84, so it cannot hide them by
 * size alone: their clue stays inactive until the scroll is gone.
 */
const scroll = stack(
  cel(roundRect(-84, -120, 168, 240, 4), '#FFF6E3'),
  cel(roundRect(-94, -130, 188, 18, 8), '#8A5236', { line: 4 }),
  cel(roundRect(-94, 114, 188, 18, 8), '#8A5236', { line: 4 }),
  at(words('三百', 66, { colour: '#3D2436' }), 0, -44),
  at(words('年整', 66, { colour: '#3D2436' }), 0, 38),
);
/**
 * Nine notes in three columns and three rows. The turn is worked out from column and row, so it
 * looks careless but comes out the same every time: the first note gets 0 - 5 = -5 degrees, the
 * middle one 12 % 11 - 5 = -4, and none leaves the range from -5 to 5. Columns are 56 apart and
 * notes 70 wide, so neighbours overlap a little.
 */
const sorry = stack(
  [-56, 0, 56].flatMap((x, i) =>
    [-80, -4, 72].map((y, j) =>
      at(note(['对不起'], { width: 70, height: 46, turn: ((i * 7 + j * 5) % 11) - 5 }), x, y),
    ),
  ),
);
/**
 * The light goes in first and the hole over its upper end, which hides where the beam begins. The
 * beam widens from 60 to 180 on its way down and is half transparent, so what stands behind it can
 * still be seen.
 */
const leak = stack(
  fill('M-30,0L30,0L110,330L-70,330z', '#FFF6C8', { opacity: 0.45 }),
  cel(polygon([-56, -16], [-20, -34], [16, -22], [52, -30], [40, 10], [6, 22], [-34, 14]), '#9FDCF2', { line: 5 }),
);
/**
 * The board keeps its size whatever the text: at 38 a letter, six characters take 228 of the 248
 * inside the golden frame, and a seventh would run over it. Both signs of the third shop are made
 * here and hang at the same spot, so the painted one covers the real one exactly until it is wiped
 * off.
 */
const sign = (text: string, colour: string) =>
  stack(
    cel(roundRect(-136, -40, 272, 80, 8), colour, { inside: line(roundRect(-124, -29, 248, 58, 5), '#F2C14E', 4) }),
    at(words(text, 38, { colour: '#FFE08A' }), 0, 2),
  );
/**
 * The same curve is drawn twice, 12 wide and then 5 wide, which leaves a dark edge of 3.5 on
 * either side; both paths have to change together. The plug is drawn over the end of the cable at
 * 70, 34.
 */
const wire = stack(
  line('M-70,-40Q-30,30 10,-6T70,34', '#3D2436', 12),
  line('M-70,-40Q-30,30 10,-6T70,34', '#F08A3C', 5),
  cel(roundRect(56, 20, 40, 34, 6), '#43365C', { line: 4 }),
  line('M96,30h14M96,44h14', '#C9D3E2', 6),
);
/**
 * The cup comes last and lies tipped over on top of the rubbish, since anything drawn after it
 * could hide the one thing that matters here.
 */
const litter = stack(
  prop('takeaway', 54, { x: -44, y: 6 }),
  prop('banana', 44, { x: 4, y: 18 }),
  prop('newspaper', 54, { x: 44, y: -4 }),
  at(cup('#FFFFFF', 0.5, true), 0, -20, { turn: 70 }),
);
/**
 * Shown large in the close-up, and shrunk to 0.3 as picture 44. There the smaller line of text is
 * only about 8 high, so it is meant to be read in the close-up.
 */
const screen = stack(
  phone([], { height: 560 }),
  at(cup('#F7F5FF', 1.8, true), 0, -70),
  at(words('月销1000+', 40, { colour: '#E0453A' }), 0, 60),
  at(words('祖传孤品 现货', 28, { colour: '#3D2436' }), 0, 116),
);
/**
 * Shared by two cups of different size, and lifted by a fixed 40 that does not grow with them. The
 * middle of the rim is at about 29 for size 1.1 and at 36 for 1.4; from about 1.55 on, the vapour
 * would start below it.
 */
const smoke = at(vapour(70, 3), 0, -40);
/**
 * The grave is put at 260, 230, the very spot where the scene has its clue and the shutters, so
 * the three move together or not at all. The note has to come after the kiln, because it hangs on
 * it.
 */
const shop1 = () =>
  scene(
    place('countryHall.warm', { weather: 'rain', wall: '#F6DDB0', things: 'none', without: ['window', 'stove'] }),
    put(at(grave, 0, 0), 260, 230),
    put(kiln, 800, 540, { scale: 1.12 }),
    put(shelf(wares(['#7FB6D9', '#F2C14E', '#E8909C']), { width: 250 }), 560, 244),
    put(table({ width: 250, height: 104 }), 500, 560),
    put(note(['祖传', '勿碰'], { width: 96, height: 76, turn: -4 }), 784, 366),
  );
/**
 * The wall around 720, 250 is left bare: the scroll and the notes behind it are put there by the
 * scene. These cups are cracked, which is the third argument, so they are built one by one and not
 * through wares.
 */
const shop2 = () =>
  scene(
    place('workshop', { weather: 'rain', things: 'none', without: ['window', 'tools'], wall: '#D9C3A0' }),
    put(workbench({ width: 420 }), 330, 570),
    put(
      shelf([cup('#FFFFFF', 0.9, true), cup('#BFE0D8', 0.9, true), cup('#F2D8D0', 0.9, true)].map(onFeet), {
        width: 240,
      }),
      290,
      260,
    ),
  );
/**
 * The sign of the place is left out because the scene hangs its own two at the top, one over the
 * other.
 */
const shop3 = () =>
  scene(
    place('smallShop.shelves', {
      weather: 'rain',
      things: 'furniture',
      without: ['sign', 'lamp', 'curtain'],
      // All of them unique, and all alike.
      goods: Array.from({ length: 24 }, () => onFeet(cup('#F7F5FF', 0.72, true))),
    }),
  );
/**
 * Only what stays the same wherever he appears. Arms, pose and what he holds are added after the
 * spread by each picture, and a key given there wins over the one here.
 */
const potter1: PersonOptions = {
  age: 'old',
  hair: 'receding',
  outfit: 'tang',
  colour: '#8A5A3C',
  wears: ['longBeard'],
  mood: 'smug',
};
/** Soot, wiped across cheek and nose with three fingers. */
const SOOT = line('M-60,20L-36,12M-58,30L-32,22M-52,39L-32,32M-9,12L10,8M40,22L56,28', '#3D3048', 10, {
  opacity: 0.72,
});
/**
 * He is shy at his stall and shocked beside the mended cup, where the mood is overridden after the
 * spread. Soot and letter share one key, so a picture that sets its own bears would lose both.
 * SOOT is read as soon as this line runs and has to stay above it.
 */
const potter2: PersonOptions = {
  hair: 'curly',
  outfit: 'apron',
  colour: '#7FB38A',
  mood: 'shy',
  bears: { face: SOOT, belly: at(words('陶', 44, { colour: '#5A2A2A' }), 0, -4) },
};
/**
 * Used at his stall and again among the parcels, with the mood left as it is in both.
 */
const potter3: PersonOptions = {
  hair: 'spiky',
  hairColour: 'blonde',
  outfit: 'tang',
  colour: '#D8433F',
  mood: 'wink',
  wears: ['sunglasses'],
};
/** The mouth of the kiln, and the bricks around it. */
const MOUTH = 'M-126,140V-40Q-126,-150 0,-150Q126,-150 126,-40V140z';
/**
 * The mouth runs from -150 to 140, so lifting it by 140 sets its lower edge on the ground at 0.
 * With the oven at 700 its middle lands at 560, which is where the scene puts the door; the door
 * has the same outline and closes it without a gap.
 */
const oven = stack(
  cel('M-260,0V-250Q-250,-450 0,-450Q250,-450 260,-250V0z', '#C9714A', {
    inside: line(
      'M-260,-70H260M-260,-150H260M-260,-230H260M-240,-310H240M-200,-390H200M-180,-70V0M180,-70V0M-200,-150V-70M200,-150V-70M-170,-230V-150M170,-230V-150',
      '#A8553A',
      6,
    ),
  }),
  at(cel(MOUTH, '#2F2438', { line: 9 }), 0, -140),
);

/** The kiln from near, its mouth dark, embers below. */
const wideOpen = stack(
  cel('M130,800V330Q150,24 500,24Q850,24 870,330V800z', '#C9714A', {
    inside: line(
      [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]
        .map(
          (row) =>
            path`M100,${row * 64}H900${[0, 1, 2, 3, 4, 5, 6].map((i) => path`M${i * 130 + (row % 2) * 65},${row * 64}v64`).join('')}`,
        )
        .join(''),
      '#A8553A',
      6,
    ),
  }),
  cel('M262,800V400Q262,176 500,176Q738,176 738,400V800z', '#2F2438', { line: 10 }),
  at(shine(300, '#FF8A3D', 0.55), 500, 700),
  fill('M0,690Q240,664 500,676T1000,684V800H0z', '#B9AFC6'),
  line('M0,690Q240,664 500,676T1000,684', INK, 6),
  at(plaque('老陶的窑', 40, { colour: '#5A2A2A' }), 500, 112),
);
/**
 * Clue 40 on the bench, and later in the mender's hand at 1.3 times the size. The label is drawn
 * last, over the tube.
 */
const glue = stack(
  cel(roundRect(-14, -20, 28, 56, 7), C.yellow),
  cel('M-9,-20L-4,-44H4L9,-20z', '#E0453A'),
  words('胶', 20),
);

/**
 * The keys are what the rest of the level asks for. Numbers are the clue ids given in index.ts,
 * and bg with the name of a scene is its background; the scenes choice, kiln2 and kiln3 have none
 * here and borrow one through backs in scene.ts. Number-like keys are enumerated first and in
 * ascending order, wherever they are written, so the order of the entries must not carry any
 * meaning.
 */
export default pictures('f21928', {
  bgpage0: shop1(),
  bgpage1: shop2(),
  bgpage2: shop3(),
  bgkiln1: scene(
    place('oldStreet', {
      weather: 'rain',
      things: 'furniture',
      without: ['bench'],
      signs: ['祖传', '也祖传', '更祖传', '饺子'],
    }),
    put(oven, 500, 700),
  ),
  door: stack(
    cel(MOUTH, '#8A5236', { inside: line('M-50,-150V150M50,-150V150', '#6B3D27', 6) }),
    at(words('开窑', 54, { colour: '#FFF1D6' }), 0, 0),
  ),
  trough: at(trough, 0, 0),
  pig,
  fine: chipped(1.6),
  parcel: prop('package', 140),
  bgtrough: scene(
    place('oldStreet', { weather: 'rain', things: 'furniture', without: ['bench'] }),
    put(person({ ...LOOKS.heManyi, mood: 'shock', pose: 'hug', hugs: at(trough, 0, 0, { scale: 1.3 }) }), 430, 722, {
      scale: 0.94,
    }),
    put(person({ ...potter1, pose: 'wave' }), 690, 716, { scale: 0.84 }),
  ),
  bgparcels: scene(
    place('oldStreet', { weather: 'rain', things: 'furniture', without: ['bench'] }),
    put(
      pile(() => prop('package', 92), [8, 7, 6, 5, 4], 84, 70),
      500,
      560,
    ),
    put(cast('heManyi', { mood: 'angry', pose: 'hips' }), 320, 730, { scale: 0.86 }),
    put(person({ ...potter3, pose: 'give' }), 690, 730, { scale: 0.86 }),
  ),
  bgcup: ownScene(gradient(['#8FA9C9', '#D9D3E6']), wideOpen),
  /** She has held it again for as long as it takes to say so. */
  lady: halfHidden(live('ghost', { mood: 'shock', armsDo: [{ to: [-122, 262] }, { to: [122, 262] }] }), 96),
  buyer: live('heManyi', {
    mood: 'shock',
    look: 1,
    tilt: 10,
    pose: 'kneel',
    armsDo: ['up', { to: [136, 208] }],
  }),
  mender: guest('老陶', {
    ...potter2,
    mood: 'shock',
    look: -1,
    tilt: -10,
    pose: 'kneel',
    armsDo: [{ to: [-136, 208] }, { to: [66, 120] }],
    holds: [undefined, at(glue, 0, -20, { scale: 1.3 })],
  }),
  /** Three hundred years of glue, and in the air. */
  mended: at(
    stack(
      line('M29,-14Q52,-10 44,8Q36,16 22,12', INK, 8),
      line('M29,-14Q52,-10 44,8Q36,16 22,12', '#F7F5FF', 4),
      cel(ellipse(0, -26, 30, 8), '#8F84A8', { line: 2.4 }),
      cel('M-30,-26Q0,-16 30,-26Q30,14 15,30H-15Q-30,14 -30,-26z', '#F7F5FF', {
        line: 2.4,
        inside: line('M-30,-4L-12,2L-6,-20M-12,2L-6,32M-12,2L11,-2M11,-2L16,10L30,4M16,10L8,32', '#E8A92C', 2.6),
      }),
    ),
    0,
    -104,
    { scale: 3.5 },
  ),
  he: live('heManyi', { mood: 'doubt', side: 'right', armsDo: ['hips', 'think'] }),
  man1: guest('老冯', {
    ...potter1,
    armsDo: [{ to: [-120, 296] }, 'hips'],
    holds: [stack(cup('#FFFFFF', 1.4), smoke), undefined],
  }),
  man2: guest('老陶', {
    ...potter2,
    armsDo: [{ to: [-112, 228] }, { to: [116, 222] }],
    // By its foot: what is missing above is seen.
    holds: [at(chipped(2.1), 0, -50), undefined],
  }),
  man3: guest('小窑', {
    ...potter3,
    armsDo: [{ to: [-116, 250] }, 'point'],
    holds: [at(cup('#F7F5FF', 2.1, true), 0, -50), undefined],
  }),
  window1: shutters,
  paper: scroll,
  cloth: stack(
    cel('M-40,-24Q0,-34 40,-22Q50,10 36,28Q0,38 -38,26Q-50,0 -40,-24z', '#FF9FB8', {
      inside: line('M-24,-10Q0,0 26,-8M-24,10Q4,18 26,10', '#D9688A', 4),
    }),
  ),
  plaque2: sign('三百年老窑', '#5A2A2A'),
  mobile: prop('mobile-phone', 60),
  screen,
  36: stack(cup('#FFFFFF', 1.1), smoke),
  37: prop('rat', 74),
  38: at(grave, 0, 0, { scale: 0.6 }),
  39: trough,
  40: glue,
  41: leak,
  42: stack(
    prop('oil-drum', 110),
    at(words('化工', 25, { colour: '#FFFFFF' }), 0, -14),
    at(
      stack(cel(roundRect(-26, -14, 52, 28, 4), '#FFF6E3', { line: 3 }), words('萝卜', 20, { colour: '#C23A3A' })),
      4,
      20,
      { turn: -8 },
    ),
  ),
  // Kept in the family since the day it broke.
  shard: stack(
    cel('M-52,14Q-30,-2 0,4Q34,-4 54,16Q34,36 4,32Q-34,38 -52,14z', '#E0455E', {
      inside: line('M-36,14Q-10,20 34,14', '#F58A96', 4),
    }),
    cel('M-30,-34Q0,-24 32,-38Q34,-10 22,6L6,-2L-8,16L-22,2Q-30,-14 -30,-34z', '#F7F5FF', {
      inside: line('M22,6L6,-2L-8,16L-22,2', '#E8A92C', 8),
    }),
  ),
  43: sorry,
  44: at(screen, 0, 0, { scale: 0.3 }),
  45: wire,
  46: sign('老张饺子馆', '#2F7A5A'),
  47: litter,
  banner: card.plain(
    '#7C93C9',
    [head({ ...LOOKS.ghost, mood: 'scared', look: 1 }), 132, 62, { scale: 0.7 }],
    [cup('#FFFFFF', 2.3, true), 132, 178],
    [at(priceTag('祖传300年'), 0, 0, { scale: 1.25 }), 240, 146, { turn: -8 }],
  ),
});
